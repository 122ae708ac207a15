import type { ScreenNavigation } from '@/base/navigationTypes';

import { userChanges } from './userChanges';

/** Loads again what depends on the user, and calls `shown` once that stands on the screen. */
export type ReloadForUser = (shown: () => void) => void;

/**
 * Keeps what depends on the user and their rights up to date: it is loaded again after a login, a logout
 * or a purchase, at once on the screen in front and on those beneath it when they are shown again.
 * Every screen has one and only says what to load:
 *
 *     protected userDidChange(shown: () => void): void {
 *       this.load(shown);
 *     }
 *
 * Function components have `useUserWatch`. Other views that load for themselves make one of their own,
 * start it when they are mounted, and stop it when they are removed.
 */
export class UserWatch {
  /** The changes that a reload was begun for, and those that what is shown takes account of. */
  private asked = userChanges.count;
  private shown = userChanges.count;
  private next?: () => void;

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'isFocused' | 'addListener'>,
    private readonly reload: ReloadForUser,
  ) {}

  /** Returns what stops it. */
  start(): () => void {
    const look = () => {
      if (this.asked !== userChanges.count && this.navigation.isFocused()) this.renew();
    };
    const releases = [userChanges.listen(look), this.navigation.addListener('didFocus', look)];
    return () => {
      for (const release of releases) release();
      this.next = undefined;
    };
  }

  /**
   * Goes on once what is shown is that of the present user. After a reload that failed it tries again;
   * of several who wait the last one counts.
   */
  whenCurrent(next: () => void): void {
    if (this.shown === userChanges.count) {
      next();
      return;
    }
    this.next = next;
    this.renew();
  }

  private renew(): void {
    const change = userChanges.count;
    this.asked = change;
    this.reload(() => {
      if (change !== userChanges.count) return;
      this.shown = change;
      const { next } = this;
      this.next = undefined;
      next?.();
    });
  }
}
