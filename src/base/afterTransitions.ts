/** No screen moves for longer than this, even when its end is not reported. */
const LONGEST_MS = 700;

let moving: ReturnType<typeof setTimeout> | undefined;
const waiting: (() => void)[] = [];

export function transitionStarted(): void {
  clearTimeout(moving);
  moving = setTimeout(transitionEnded, LONGEST_MS);
}

export function transitionEnded(): void {
  clearTimeout(moving);
  moving = undefined;
  for (const action of waiting.splice(0)) action();
}

/** Runs the action once no screen is sliding in or out; soon when none is. */
export function afterTransitions(action: () => void): void {
  // A screen that is just being drawn starts to move after this turn.
  setTimeout(() => (moving ? waiting.push(action) : action()), 0);
}
