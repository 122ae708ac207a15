import { afterPicture } from './afterPicture';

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

const named = (name: string) =>
  [...document.querySelectorAll<HTMLMetaElement>(`meta[name="${name}"]`)].map((meta) => meta.content);

let scripts: Promise<unknown> | undefined;

/**
 * Loads what every start draws next. These scripts only define modules, so they may come before the
 * first picture, and the browser reads them aside from the page's own work.
 */
export function loadNextScripts(): void {
  scripts = Promise.all(named('next-script').map(load));
  scripts.catch(() => (scripts = undefined));
}

/** Resolves when the first picture is on the screen and the code for the next one is there. */
export async function pageReady(): Promise<void> {
  if (!scripts) loadNextScripts();
  await new Promise<void>(afterPicture);
  await scripts;
}
