/** A little longer than any screen takes to slide in or out. */
const TRANSITION_MS = 500;

let movedAt = -Infinity;

/** The navigator tells of every change that may set screens moving. */
export function screensMoved(): void {
  movedAt = Date.now();
}

/**
 * Runs the action once no screen is sliding any more; soon, when none is. A change that follows in
 * the same breath as the call, such as the caller's own closing, is waited for as well.
 */
export function afterTransitions(action: () => void): void {
  setTimeout(() => {
    const rest = movedAt + TRANSITION_MS - Date.now();
    if (rest > 0) setTimeout(() => afterTransitions(action), rest);
    else action();
  }, 0);
}
