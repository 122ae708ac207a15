/** What later screens share comes in a script after this one; both ran once the page is parsed. */
const ready = new Promise<void>((resolve) => {
  if (document.readyState === 'complete') resolve();
  document.addEventListener('DOMContentLoaded', () => resolve(), { once: true });
});

export function pageReady(): Promise<void> {
  return ready;
}
