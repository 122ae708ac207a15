/*
 * Tests the way from a price to an opened right by calling the actions directly with a session of
 * their own. Most tests open an account with asks, order at the price that was just queried, and
 * hand the prepayid to payOrder. Rights are then read either with hasRight or from what another
 * action shows.
 */
import { openTestAccount, type SampleAccount } from '../users/accounts';
import { Failure } from '../action';
import { channels } from '../data/commodities';
import { appPay, describeOrder, payOrder } from '../memberships/orders';
import { hasRight } from '../memberships/rights';
import type { Session } from '../http/session';
import { catalystActions } from './catalysts';
import { membershipActions } from './memberships';
import { millActions } from './mills';

const asks = (like: SampleAccount) => {
  // The session holds just the account's id. The account is returned beside it because hasRight
  // takes the account and not the session.
  const account = openTestAccount(like);
  const session: Session = { id: 'test', accountId: account.id };
  return { account, session };
};

/**
 * Handlers are called without a server around them, so a Failure arrives as a thrown error that
 * toThrow can catch.
 */
const call = (action: string, body: object, session: Session): any =>
  ({ ...membershipActions, ...catalystActions, ...millActions })[action](body, session);

/** A year of a right, paid for. */
function buy(rightID: number, session: Session): void {
  // Takes the first price, the one for a year, which must go with longTime "1" below. An order
  // whose money differs from the table is refused.
  const [{ specialPrice: money }] = call('corp/queryZelvoPayMoney.do', { rightID }, session);
  const order: any = appPay(new URLSearchParams({ money: String(money), longTime: '1', rightID: String(rightID) }), session);
  payOrder(order.prepayid);
}

test('a channel is ordered at the price of its table, and opens when it is paid for', () => {
  const { account, session } = asks('trial');
  const [, twoYears] = call('corp/queryZelvoPayMoney.do', { rightID: '21,7' }, session);
  // The sale price is nine tenths of the full one: 4520 × 0.9 = 4068.
  expect(twoYears).toEqual({ longTime: 2, costPrice: 4520, specialPrice: 4068 });

  const order = (money: unknown): any =>
    appPay(new URLSearchParams({ id: '0', money: String(money), longTime: '2', rightID: '21,7' }), session);
  // appPay answers a wrong price with a message, whereas the pay actions tested further down
  // throw.
  expect(order(1)).toEqual({ message: '价格已更新，请重新选择' });
  const { prepayid } = order(twoYears.specialPrice);
  expect(describeOrder(prepayid)).toEqual({ title: '废钢全部、基本金属 会员2年', money: 4068 });
  // Ordering alone must open nothing. Without this step the test couldn't tell paying from
  // ordering.
  expect(hasRight(account, 'channel', 7)).toBe(false);
  expect(payOrder(prepayid)).toBe(true);
  // Channel 9 wasn't ordered and shows that the payment doesn't open everything.
  expect([7, 21, 9].map((id) => hasRight(account, 'channel', id))).toEqual([true, true, false]);
  expect(payOrder('unknown')).toBe(false);
});

test('a part costs nothing beside its whole, and unknown rights have no price', () => {
  const prices = (rightID: string) =>
    call('corp/queryZelvoPayMoney.do', { rightID }, asks('trial').session).map((price: any) => price.costPrice);
  // 2101 is a part of 21, so both together cost the 980 of 21 alone, while 2101 by itself costs
  // 480. A single unknown id leaves no prices at all, even beside a known one. The three numbers
  // are for one, two and three years.
  expect([prices('21,2101'), prices('2101'), prices('21,4711')]).toEqual([
    [980, 1960, 2940],
    [480, 960, 1440],
    [],
  ]);
});

test('a level of the disposal membership opens the whole board', () => {
  const { account, session } = asks('trial');
  const level = () => call('corp/queryZelvoDisPayMoney2.do', {}, session);
  const { list, roleName } = level();
  const { vid, title, price } = list[2];
  // price[1] is the entry for two years, so longTime has to be "2".
  const query = { id: '0', money: String(price[1].specialPrice), longTime: '2', rightID: String(vid) };
  const order: any = appPay(new URLSearchParams(query), session);
  payOrder(order.prepayid);
  // level() is asked again after the payment, while roleName still holds the answer from before
  // it.
  expect([roleName, hasRight(account, 'disposal'), level().roleName]).toEqual(['未开通会员', true, title]);
  expect(hasRight(account, 'metals')).toBe(false);
});

test('what everyone but full members can buy is chosen for them in advance', () => {
  const chosen = (like: SampleAccount) => {
    const { nav, roleName } = call('mobile/zelvoPayNav.do', {}, asks(like).session);
    // Counts the grouped rights only; those in otherNav aren't looked at.
    const items = nav.flatMap(({ children }: any) => children).filter((item: any) => item.selected);
    return [roleName, items.length];
  };
  expect([chosen('trial'), chosen('newcomer'), chosen('member')]).toEqual([
    ['试用会员', 1],
    ['试用会员', 1],
    ['已购买', channels.length],
  ]);
});

test.each(['trial', 'newcomer'] as const)('what a %s account has bought is neither chosen again nor sold as its parts', (like) => {
  const { session } = asks(like);
  buy(21, session);
  const { nav } = call('mobile/zelvoPayNav.do', {}, session);
  const chosen = nav.flatMap(({ children }: any) => children).filter(({ selected }: any) => selected);
  // Channel 21 is owned now, and its parts with it, so the choice moves on to the next right that
  // is lacking, 36.
  expect(chosen.map(({ id }: any) => id)).toEqual([36]);
});

test('what was bought opens whatever offered it, and nothing else', () => {
  const { account, session } = asks('trial');
  const closed = () => call('index/queryFactory.do', { id: 5 }, session).filter(({ role }: any) => !role);
  // Makes sure that something was closed before; otherwise the empty list after buying would prove
  // nothing.
  expect(closed()).not.toEqual([]);
  buy(22, session);
  expect(closed()).toEqual([]);
  expect(hasRight(account, 'channel', 37)).toBe(false);
});

test('orders need a login and goods that there are', () => {
  const { session } = asks('trial');
  // Returns a function because toThrow has to make the call itself. The last expectation calls it
  // at once, as it wants the result.
  const order = (action: string, body: object, by: Session = session) => () => call(action, body, by);
  // A session without an accountId is a visitor.
  expect(order('pay/miaVIP.do', { money: 299, month: 12 }, { id: 'visitor' })).toThrow(Failure);
  expect(order('pay/miaVIP.do', { money: 1, month: 12 })).toThrow('价格已更新');
  expect(order('pay/appFansSetMeal.do', { money: 199, rightID: '7,8,9' })).toThrow(Failure);
  expect(order('pay/pprOrder.do', { money: 600, rightID: '5101', year: 1 })()).toHaveProperty('appid');
});

test('the catalogue is searched by brand and words, and shows its products to buyers', () => {
  const { session } = asks('member');
  const list = (body: object): any[] => call('mia/getProductList.do', body, session);
  expect(list({ page: 1 })).toHaveLength(20);
  const [brand] = call('mia/getBrandList.do', {}, session).D;
  // The rest must be empty: brand and words together leave a single product.
  const [found, ...others] = list({ brandId: brand.id, search: '途观' });
  expect([found.productName, others]).toEqual([expect.stringContaining('大众途观'), []]);

  const open = () => call('mia/getProductInfo.do', { id: found.id }, session);
  // Refused before the purchase, so that the same call succeeding below is due to the payment.
  expect(open).toThrow('开通三元催化会员后可查看产品详情');
  const { price } = call('mia/isVip.do', {}, session);
  // Money and months are taken from the same entry, since the order is checked against the pair.
  const order = call('pay/miaVIP.do', { money: price[2].specialPrice, month: price[2].longTime }, session);
  payOrder(order.prepayid);
  expect(call('mia/isVip.do', {}, session).isVIP).toBe(true);
  expect(open().productName).toBe(found.productName);
});
