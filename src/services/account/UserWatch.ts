import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';
import { unasked } from '@/services/http/unasked';
import { getCurrentDate } from '@/services/values/dates';

import { userChanges } from './userChanges';

/** Loads again what depends on the user, and calls `shown` once that stands on the screen. */
export type ReloadForUser = (shown: () => void) => void;

/** Whoever has waited for longer no longer expects anything of his tap. */
const PATIENCE_MS = 60_000;

/** What the content of a screen depends on. */
const present = () => ({
  changes: userChanges.count(),
  purchases: userChanges.purchases(),
  user: globals.userInfo?.corpID,
  day: getCurrentDate(),
});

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
  /** What the last reload was begun for, and what all of the screen was last loaded for. */
  private asked = present();
  private shown?: ReturnType<typeof present> = this.asked;
  /** Nobody else has come since then. */
  private isSame = true;
  private next?: () => void;
  private nextSince = 0;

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
    return this.isSame;
  }

  /** Returns what stops it. */
  start(): () => void {
    const look = () => {
      if (this.asked.changes !== userChanges.count() && this.navigation.isFocused()) this.renew();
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
    this.shown = undefined;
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
    if (this.shown?.changes === userChanges.count()) {
      next();
      return;
    }
    this.next = next;
    this.nextSince = Date.now();
    this.renew();
  }

  private renew(): void {
    const asked = present();
    this.isSame &&= asked.user === this.asked.user;
    this.asked = asked;
    const parts = [...this.parts];
    for (const part of parts) this.loading.add(part);
    const isRenewal = this.isForSameUser() && asked.purchases === this.shown?.purchases;
    const load = () => {
      for (const part of parts) part(() => asked.changes === this.asked.changes && this.end(part));
    };
    if (Date.now() - this.nextSince > PATIENCE_MS) this.next = undefined;
    unasked.during(isRenewal && !this.next, load, asked.day === this.shown?.day);
  }

  private end(part: ReloadForUser): void {
    if (!this.loading.delete(part) || this.loading.size > 0) return;
    this.shown = this.asked;
    this.isSame = true;
    const { next } = this;
    this.next = undefined;
    if (Date.now() - this.nextSince < PATIENCE_MS) next?.();
  }
}
