import { onNetworkChange } from '@/native/device/network';

import { ToastUtils } from '@/services/alerts/ToastUtils';
import { userChanges } from '@/services/account/userChanges';
import { UNREACHABLE } from '@/services/http/dataServer';
import { serverState } from '@/services/http/serverState';
import { doubtSession, onSessionAsked } from '@/services/http/session';
import { unasked } from '@/services/http/unasked';
import { getCurrentDate } from '@/services/values/dates';
import {
  __DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__,
  __INDEX_MODULES_RELOAD_NOTIFICATION__,
  events,
} from '@/base/events';

/** A phone that wakes up may take some seconds to find its network. */
const MOST_FAILURES = 4;

/**
 * Loads anew all that is on show after a while away, since old prices must not pass for new ones. It waits until
 * the server takes the app for its user: a member who was forgotten would see his prices closed.
 */
export class Renewal {
  private isDue = false;
  /** When all was last loaded. */
  private day = getCurrentDate();
  private failures = 0;
  private changes = 0;

  private readonly releases = [
    onSessionAsked((isAnswered) => this.isDue && (isAnswered ? this.end() : this.fail())),
    onNetworkChange(() => this.isDue && doubtSession()),
  ];

  begin(): void {
    this.isDue = true;
    this.failures = 0;
    this.changes = userChanges.count();
    doubtSession();
  }

  stop(): void {
    for (const release of this.releases) release();
  }

  private end(): void {
    this.isDue = false;
    this.reload();
    this.day = getCurrentDate();
  }

  /** The server is soon asked again. */
  private fail(): void {
    this.failures++;
    if (!serverState.isConnected && this.failures === 1) ToastUtils.show(UNREACHABLE);
    // Now the screens say themselves that they can't load, in place of showing yesterday's prices.
    if (this.day !== getCurrentDate() && this.failures === MOST_FAILURES) this.reload();
  }

  private reload(): void {
    const load = () => {
      events.emit(__INDEX_MODULES_RELOAD_NOTIFICATION__);
      events.emit(__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__);
    };
    unasked.during(true, load);
    // A login that was due has told everyone already.
    if (userChanges.count() === this.changes) userChanges.tell();
    this.changes = userChanges.count();
  }
}
