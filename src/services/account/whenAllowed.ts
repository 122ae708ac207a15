import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

import { type MembershipOffer, offerMembership } from './membershipPrompt';
import { needUserLogin } from './needUserLogin';
import { offerToKnown } from './offerToKnown';
import type { UserWatch } from './UserWatch';

export type Gate = {
  /** Visitors log in first. Otherwise they are treated as users without the right. */
  needsLogin?: boolean;
  /** What those without the right are offered, or what happens in place of an offer. */
  offer?: MembershipOffer | (() => void);
} & (
  | {
      /**
       * The right as a row or a reply tells it: one that it doesn't hold is none. Without this property
       * no right is asked for. Who lacked it as a visitor taps again after the login.
       */
      right?: unknown;
    }
  | {
      /** Asked again after a login, once the screen has loaded anew what its `userDidChange` loads. */
      right: () => unknown;
      screen: { readonly userWatch: UserWatch };
    }
);

/**
 * The gate before what needs a right, with or without a login; where a login is enough, `needUserLogin` serves as well:
 *
 *     whenAllowed({ needsLogin: true }, () => this.openComments());
 *     whenAllowed({ right: row.role, offer: { channel: 21 } }, () => this.open(row));
 *     whenAllowed({ needsLogin: true, right: () => this.state.item?.role, screen: this }, () => this.call());
 *
 * With the last form a visitor who owns the right goes on after the login and is asked for nothing else.
 */
export function whenAllowed(gate: Gate, goOn: () => void): void {
  const { offer } = gate;
  const right = 'right' in gate ? gate.right : true;
  const sell = () => (typeof offer === 'function' ? offer() : offerMembership(offer));
  const decide = () => {
    if (typeof right === 'function' ? right() : right) goOn();
    else void offerToKnown(sell);
  };
  const decideAnew = 'screen' in gate ? () => gate.screen.userWatch.whenCurrent(decide) : decide;
  if (!gate.needsLogin || globals.userInfo) decideAnew();
  else needUserLogin(HttpUtils.navigation, right ? decideAnew : undefined);
}
