/** By then the first screen stands, with what the server has sent for it. */
const AFTER_MS = 300;

/** Has the browser keep the scripts of every start compiled, with the worker that the build names. */
export function storeScripts(): void {
  const worker = document.querySelector<HTMLMetaElement>('meta[name="script-store"]')?.content;
  // Browsers offer workers to secure pages only.
  if (!worker || !navigator.serviceWorker) return;
  const register = () => void navigator.serviceWorker.register(worker).catch(() => {});
  addEventListener('load', () => setTimeout(register, AFTER_MS));
}
