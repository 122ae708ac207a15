import { AppState } from 'react-native';

/**
 * Asks something again and again, one question at a time, and rests while the app is in the
 * background. `ask` tells by its argument that the answer has come, whatever it was. `onSkipped` learns
 * of each turn that passes because the answer is still to come.
 */
export class Polling {
  private timer?: ReturnType<typeof setInterval>;
  private stopWatching?: () => void;
  private lastAsked = 0;
  private isWaiting = false;

  constructor(
    private readonly ask: (answered: () => void) => void,
    private readonly everyMs: number,
    private readonly onSkipped?: () => void,
  ) {}

  /** Asks at once, unless an answer is still to come, and from then on regularly. */
  start(): void {
    if (this.stopWatching) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') this.run();
      else if (state === 'background') this.rest();
    });
    this.stopWatching = () => subscription.remove();
    this.run();
  }

  stop(): void {
    this.rest();
    this.stopWatching?.();
    this.stopWatching = undefined;
  }

  /** Asks at once, since the question has changed; an earlier answer counts no more. */
  askAnew(): void {
    const number = ++this.lastAsked;
    this.isWaiting = true;
    this.ask(() => {
      if (number === this.lastAsked) this.isWaiting = false;
    });
  }

  private run(): void {
    if (this.timer) return;
    this.timer = setInterval(this.askAgain, this.everyMs);
    this.askAgain();
  }

  private rest(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  private readonly askAgain = (): void => {
    if (this.isWaiting) this.onSkipped?.();
    else this.askAnew();
  };
}
