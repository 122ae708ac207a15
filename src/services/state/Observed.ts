import { useSyncExternalStore } from 'react';

/** Something with a state that screens and views follow: by `subscribe`, or by `useObserved`. */
export class Observed<State extends object> {
  private readonly listeners = new Set<() => void>();

  constructor(public state: State) {}

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  protected change(next: Partial<State>): void {
    this.state = { ...this.state, ...next };
    for (const listener of [...this.listeners]) listener();
  }
}

export const useObserved = <State extends object>(observed: Observed<State>): State =>
  useSyncExternalStore(observed.subscribe, () => observed.state);
