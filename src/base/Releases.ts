/** What must end with its owner: release functions of listeners, and timers. */
export class Releases {
  private readonly owned = new Set<() => void>();

  /** Keeps a release function, such as the one a listener returns; the answer releases it early. */
  readonly own = (release: () => void): (() => void) => {
    this.owned.add(release);
    return () => {
      if (this.owned.delete(release)) release();
    };
  };

  /** Runs the action once after that time; returns its canceller. */
  readonly after = (ms: number, action: () => void): (() => void) => {
    const timer = setTimeout(() => {
      this.owned.delete(release);
      action();
    }, ms);
    const release = () => clearTimeout(timer);
    return this.own(release);
  };

  /** Repeats the action; returns its canceller. */
  readonly every = (ms: number, action: () => void): (() => void) => {
    const timer = setInterval(action, ms);
    return this.own(() => clearInterval(timer));
  };

  releaseAll(): void {
    for (const release of this.owned) release();
    this.owned.clear();
  }
}
