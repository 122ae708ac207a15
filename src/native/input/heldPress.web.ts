let isHeld = false;

const note = (held: boolean) => () => {
  isHeld = held;
};
window.addEventListener('pointerdown', note(true), true);
window.addEventListener('pointerup', note(false), true);
window.addEventListener('pointercancel', note(false), true);

/** A browser gives the click of a lifted finger to whatever lies under it by then. */
export function ignoreHeldPress(): void {
  if (!isHeld) return;
  const ended = new AbortController();
  const options = { capture: true, signal: ended.signal };
  const ignore = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
    ended.abort();
  };
  window.addEventListener('click', ignore, options);
  // Not every long press ends in a click.
  window.addEventListener('pointerdown', () => ended.abort(), options);
}
