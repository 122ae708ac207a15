/*
 * Answers the requests around buying rights: what can be bought, what is chosen in advance, what
 * it costs, and the orders for it. Goods lie on shelves, and the same few functions work on any of
 * them, so many entries of the action table just join a request to a shelf. An order is built from
 * the offer on the server's shelf, with the client's money handed over beside it.
 */
import { type Account, accountOf } from '../users/accounts';
import { type Action, type Actions, loggedIn } from '../action';
import { commodityChannels, saveOrder } from '../users/channelOrder';
import {
  channelShelf,
  disposalShelf,
  forecastShelf,
  metalsShelf,
  offerOn,
  pricesOn,
  promotion,
  promotionOffer,
  type Right,
  rightsOf,
  type Shelf,
  tiersOn,
} from '../data/memberships';
import { offerText, packageOffer, packages } from '../data/packages';
import { alipayOrder, wxOrder } from '../memberships/orders';
import { hasRight, owns, purchasesOf, roleName } from '../memberships/rights';
import type { Session } from '../http/session';
import type { ChannelNavigation } from '../../src/services/channels/ChannelOrderUtils';
import type { PayMealInfo } from '../../src/pages/purchase/packages';
import type { DisposalTierReply } from '../../src/pages/disposal/disposalTiers';
import type { RightsNavigation } from '../../src/pages/purchase/rights/RightsChoice';
import type { PayPriceOption } from '../../src/services/payment/prices';

/** A part comes with its whole. */
const isOwn = (account: Account | undefined, { kind }: Shelf, { id, partOf }: Pick<Right, 'id' | 'partOf'>) =>
  owns(account, kind, partOf ?? id);

/** Those who have everything can only renew; whoever lacks something can still buy it. */
function buyerRole(account: Account | undefined, shelf: Shelf): string {
  // One lacking right is enough for the trial name, so even a member whose shelf isn't complete
  // can still buy.
  const hasAll = rightsOf(shelf).every((right) => isOwn(account, shelf, right));
  return hasAll ? roleName(account) : '试用会员';
}

/** Chooses in advance what members renew, and for everyone else the first right that they lack. */
function rightsNavigation(shelf: Shelf, session: Session): RightsNavigation {
  const account = accountOf(session);
  // Undefined when everything is owned, which switches the choice below from buying to renewing.
  const lacking = rightsOf(shelf).find((right) => !isOwn(account, shelf, right));
  // With something lacking, just that right is selected. Otherwise all whole rights are, without
  // their parts, because a part is already included in its whole.
  const onSale = ({ id, name, price, partOf }: (typeof shelf.others)[number]) => ({
    id,
    name,
    price,
    selected: lacking ? id === lacking.id : !partOf,
  });
  // otherNav is left out altogether for a shelf without other rights, since spreading false adds
  // nothing.
  return {
    nav: shelf.groups.map((group) => ({ ...group, children: group.children.map(onSale) })),
    ...(shelf.others.length > 0 && { otherNav: shelf.others.map(onSale) }),
    roleName: buyerRole(account, shelf),
  };
}

/** The level that someone has bought last; members have the usual one without that. */
function disposalLevel(account: Account | undefined): string {
  // Takes the first purchase, so this relies on purchasesOf listing the newest first. Visitors and
  // accounts without a purchase get undefined.
  const [latest] = account ? purchasesOf(account, 'disposal') : [];
  // Purchases hold the id as a text, hence the String; an undefined one matches no right.
  const bought = rightsOf(disposalShelf).find(({ id }) => String(id) === latest);
  // The bought level wins. A right to the board without such a purchase gives the usual name, and
  // neither gives the name for no membership.
  return bought?.name ?? (hasRight(account, 'disposal') ? '标准会员' : '未开通会员');
}

/**
 * Makes the order action of a shelf. The offer is worked out from rightID and year, not from what
 * the client says it costs.
 */
const orderOn = (shelf: Shelf): Action =>
  loggedIn(({ rightID, money, year }, session) => wxOrder(session, offerOn(shelf, rightID, year), money));

/**
 * The kind is limited to the keys of packages, so a misspelt one fails at compile time.
 */
const packagesFor = (kind: keyof typeof packages): Action =>
  loggedIn((_body, session): PayMealInfo => {
    const { id, comment } = packages[kind];
    return { id, corpID: accountOf(session)!.id, iterm: offerText(packages[kind]), comment };
  });

/**
 * Navigation and prices are open to visitors; orders, the saved channel order and the package
 * pages need a login.
 */
export const membershipActions: Actions = {
  'index/navigation.do': (_body, session): ChannelNavigation => commodityChannels(accountOf(session)),
  'corp/updateMobile.do': loggedIn(({ pid }, session) => {
    saveOrder(accountOf(session)!, pid);
    return true;
  }),

  // Without a choice it tells what the promotion saves.
  'corp/queryZelvoPayMoney.do': ({ rightID }): PayPriceOption[] =>
    rightID ? pricesOn(channelShelf, rightID) : [promotion],
  'pay/appFansSetMeal.do': loggedIn(({ money, rightID }, session) => wxOrder(session, promotionOffer(rightID), money)),

  'mobile/zelvoPayNav.do': (_body, session) => rightsNavigation(channelShelf, session),
  'pay/appMealOrder.do': orderOn(channelShelf),

  'mobile/zelvoPayPPRNav.do': (_body, session) => rightsNavigation(forecastShelf, session),
  'corp/queryPPRPayMoney.do': ({ rightID }): PayPriceOption[] => pricesOn(forecastShelf, rightID),
  'pay/pprOrder.do': orderOn(forecastShelf),

  'mobile/getPayInfo.do': packagesFor('usual'),
  'mobile/getPayInfo2.do': packagesFor('renewal'),
  'alipay/pay.do': loggedIn(({ id, money }, session) => alipayOrder(session, packageOffer(id, money), money)),

  'corp/queryZelvoDisPayMoney2.do': (_body, session): DisposalTierReply => ({
    list: tiersOn(disposalShelf),
    roleName: disposalLevel(accountOf(session)),
  }),
  'corp/queryZelvoDisPayMoney.do': () => tiersOn(disposalShelf),
  'corp/queryFysMoney.do': () => tiersOn(metalsShelf),
};
