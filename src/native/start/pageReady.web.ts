import { loadScript } from './loadScript.web';

let scripts: Promise<unknown> | undefined;

/** The browser runs all scripts that the page names, and only then tells so; the first of them has to listen. */
export function watchPage(): void {
  scripts = new Promise((resolve) => addEventListener('DOMContentLoaded', resolve));
}

/** Resolves when the code beyond the first picture is there; another call asks anew for what could not be loaded. */
export async function pageReady(): Promise<void> {
  const named = document.querySelectorAll<HTMLScriptElement>('script[data-next]');
  // They run in the order in which they are added.
  const wanted = scripts ?? Promise.all([...named].map(({ src }) => loadScript(src, { async: false })));
  scripts = undefined;
  await wanted;
}
