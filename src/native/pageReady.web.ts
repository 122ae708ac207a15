/**
 * What later screens share comes in scripts of their own, which the page names but does not run:
 * they are fetched while the first picture is drawn, and wait until it is on the screen.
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

/** Has the browser fetch a script that will be asked for soon. */
function fetchAhead(address: string): void {
  const link = document.createElement('link');
  link.rel = 'preload';
  link.as = 'script';
  link.href = address;
  document.head.append(link);
}

const named = (name: string) =>
  [...document.querySelectorAll<HTMLMetaElement>(`meta[name="${name}"]`)].map((meta) => meta.content);

/** Fetches what will be run once the first picture stands. */
export function fetchNextScripts(): void {
  [...named('later-script'), ...named('next-script')].forEach(fetchAhead);
}

export async function pageReady(): Promise<void> {
  await firstPicture();
  await Promise.all(named('later-script').map(load));
}
