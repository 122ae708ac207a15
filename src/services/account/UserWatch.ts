import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';
import { unasked } from '@/services/http/unasked';

import { userChanges } from './userChanges';

/** Loads again what depends on the user, and calls `shown` once that stands on the screen. */
export type ReloadForUser = (shown: () => void) => void;

/** What is shown takes account of no change yet. */
const NOTHING = -1;

/**
 * Keeps what depends on the user and their rights up to date: it is loaded again after a login, a logout
 * or a purchase, at once on the screen in front and on those beneath it when they are shown again. Every
 * screen has one. Its lists are loaded again by themselves; for the rest it says what to load:
 *
 *     protected userDidChange(shown: () => void): void {
 *       this.load(shown);
 *     }
 *
 * Views that load something else for themselves use `useUserWatch`.
 */
export class UserWatch {
  private readonly parts = new Set<ReloadForUser>();
  /** The parts that are still loading. */
  private readonly loading = new Set<ReloadForUser>();
  /** The changes that a reload was begun for, and those that what is shown takes account of. */
  private asked = userChanges.count();
  private shown = this.asked;
  private next?: () => void;
  /** The user that all of the screen was last loaded for, and the present one. */
  private shownTo = globals.userInfo?.corpID;
  private user = this.shownTo;
  /** What had been bought by then. */
  private purchases = userChanges.purchases();

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'isFocused' | 'addListener'>,
    private readonly reload: ReloadForUser,
  ) {
    this.parts.add(reload);
  }

  /** Whether the screen itself is being drawn anew for the present user, which nobody on it has asked for. */
  isRenewing(): boolean {
    return this.loading.has(this.reload);
  }

  /**
   * While the screen loads again: whether for the user that it was shown to before, who has bought something or
   * whose session was renewed unseen. What they have chosen or opened there stays.
   */
  isForSameUser(): boolean {
    return this.user === this.shownTo;
  }

  /** Returns what stops it. */
  start(): () => void {
    const look = () => {
      if (this.asked !== userChanges.count() && this.navigation.isFocused()) this.renew();
    };
    const releases = [userChanges.listen(look), this.navigation.addListener('didFocus', look)];
    return () => {
      for (const release of releases) release();
      this.next = undefined;
    };
  }

  /**
   * The first load of a screen that begins with what was stored, perhaps for another user: until it has come,
   * nothing there tells what the present one may.
   */
  loadFirst(): void {
    this.shown = NOTHING;
    this.renew();
  }

  /** Adds what a view on the screen loads for itself; returns its remover. */
  include(part: ReloadForUser): () => void {
    this.parts.add(part);
    return () => {
      this.parts.delete(part);
      this.end(part);
    };
  }

  /**
   * Goes on once what is shown is that of the present user. After a reload that failed it tries again;
   * of several who wait the last one counts.
   */
  whenCurrent(next: () => void): void {
    if (this.shown === userChanges.count()) {
      next();
      return;
    }
    this.next = next;
    this.renew();
  }

  private renew(): void {
    const change = userChanges.count();
    this.asked = change;
    this.user = globals.userInfo?.corpID;
    const parts = [...this.parts];
    for (const part of parts) this.loading.add(part);
    const isRenewal = this.shown !== NOTHING && this.isForSameUser() && this.purchases === userChanges.purchases();
    unasked.during(isRenewal && !this.next, () => {
      for (const part of parts) part(() => change === this.asked && this.end(part));
    });
  }

  private end(part: ReloadForUser): void {
    if (!this.loading.delete(part) || this.loading.size > 0) return;
    this.shown = this.asked;
    this.shownTo = this.user;
    this.purchases = userChanges.purchases();
    const { next } = this;
    this.next = undefined;
    next?.();
  }
}
