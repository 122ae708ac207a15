function load(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    // In the order in which they are added.
    script.async = false;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} could not be loaded.`));
    document.head.append(script);
  });
}

let scripts: Promise<unknown> | undefined;

/** The browser runs all scripts that the page names, and only then tells so; the first of them has to listen. */
export function watchPage(): void {
  scripts = new Promise((resolve) => addEventListener('DOMContentLoaded', resolve));
}

/** Resolves when the code beyond the first picture is there; another call asks anew for what could not be loaded. */
export async function pageReady(): Promise<void> {
  const named = document.querySelectorAll<HTMLScriptElement>('script[data-next]');
  const wanted = scripts ?? Promise.all([...named].map(({ src }) => load(src)));
  scripts = undefined;
  await wanted;
}
