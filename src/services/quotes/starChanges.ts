import { Observed } from '@/services/state/Observed';
import { userChanges } from '@/services/account/userChanges';
import { globals } from '@/base/globals';

import type { QuoteFlags } from './quote';

type Change = {
  flags: QuoteFlags;
  user: number;
  /** Rows that came before then may not know of the change. */
  until: number;
};

/** As long as a request may take: a list that was asked for before a change can come after it. */
const LATEST_REPLY_MS = 20_000;

const arrivals = new WeakMap<object, number>();

function arrivalOf(row: object): number {
  const known = arrivals.get(row);
  if (known !== undefined) return known;
  const now = Date.now();
  arrivals.set(row, now);
  return now;
}

/** What the user has lately changed about the prices that they follow, by product. */
class StarChanges extends Observed<Record<string, Change | undefined>> {
  /** The row with its present flags; one that came after the change brings its own. */
  readonly applyTo = <Row extends QuoteFlags & object>(product: number | string, row: Row): Row => {
    const arrival = arrivalOf(row);
    const change = this.state[product];
    return change && change.user === userChanges.count() && arrival < change.until ? { ...row, ...change.flags } : row;
  };

  /** Shows the flags at once. The result tells whether the server has agreed; if not, they are taken back. */
  begin(product: number | string, flags: QuoteFlags): (isAgreed: boolean) => void {
    const before = this.state[product];
    const user = userChanges.count();
    const account = globals.userInfo?.corpID;
    this.change({ [product]: { flags, user, until: Infinity } });
    return (isAgreed) => {
      // He may have been logged in again on the way.
      const owner = account === globals.userInfo?.corpID ? userChanges.count() : user;
      this.change({ [product]: isAgreed ? { flags, user: owner, until: Date.now() + LATEST_REPLY_MS } : before });
    };
  }
}

export const starChanges = new StarChanges({});
