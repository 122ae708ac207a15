/** A page in the background draws nothing. */
const LONGEST_MS = 300;

/** Runs the action once what has just been drawn is on the screen; returns what calls it off. */
export function afterPicture(action: () => void): () => void {
  let waiting = true;
  const run = () => {
    if (waiting) action();
    waiting = false;
  };
  requestAnimationFrame(() => setTimeout(run));
  setTimeout(run, LONGEST_MS);
  return () => {
    waiting = false;
  };
}
