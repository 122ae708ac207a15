/**
 * What later screens share comes in scripts of their own, which the page names but does not load:
 * they wait until the first picture is on the screen.
 */
function firstPicture(): Promise<void> {
  return new Promise((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    // A page in the background draws nothing.
    setTimeout(resolve, 300);
  });
}

function load(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} could not be loaded.`));
    document.head.append(script);
  });
}

export async function pageReady(): Promise<void> {
  await firstPicture();
  const later = document.querySelectorAll<HTMLMetaElement>('meta[name="later-script"]');
  await Promise.all([...later].map((meta) => load(meta.content)));
}
