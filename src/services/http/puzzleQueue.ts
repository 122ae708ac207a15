import { events } from '@/base/events';

const waiting: (() => void)[] = [];

/**
 * Asks for the slide puzzle after the server refused a request for being one too many. Requests
 * refused while it is open wait for the same puzzle.
 */
export function waitForPuzzle(onEnd: () => void): void {
  waiting.push(onEnd);
  if (waiting.length === 1) events.emit('SlideVerify', { notNum: 0 });
}

/** Tells everyone who waited that the puzzle has ended, passed or not. */
export function endPuzzle(): void {
  for (const onEnd of waiting.splice(0)) onEnd();
}
