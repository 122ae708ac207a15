import { randomUUID } from 'node:crypto';

import { type Account, accountOf } from '../users/accounts';
import { Failure } from '../action';
import { findAppPayOffer } from './appPayOffers';
import { present } from '../clock';
import { grant, type RightKind } from './rights';
import type { Session } from '../http/session';

/** Something to be bought at this server's price, and the rights that it brings. */
export type Offer = { title: string; money: number; rights: readonly (readonly [kind: RightKind, id?: unknown])[] };

type Order = Offer & { buyer: Account; paid: boolean };

const orders = new Map<string, Order>();

/** Keeps an order until it is paid; the answer is its id. */
function keepOrder(session: Session, offer: Offer | undefined, money: unknown): string {
  const buyer = accountOf(session);
  if (!buyer) throw new Failure('请先登录');
  // Nobody pays another price than the one that was shown.
  if (!offer || Number(money) !== offer.money) throw new Failure('价格已更新，请重新选择');
  const id = `wx${randomUUID().replaceAll('-', '')}`;
  orders.set(id, { ...offer, buyer, paid: false });
  return id;
}

/**
 * Makes an order for WeChat from what the server sells and the price that the app has shown:
 *
 *     'pay/miaVIP.do': loggedIn(({ money, month }, session) => wxOrder(session, offerFor(month), money)),
 */
export function wxOrder(session: Session, offer: Offer | undefined, money: unknown): Record<string, string> {
  return {
    appid: 'wx0000000000000000',
    partnerid: '1900000000',
    prepayid: keepOrder(session, offer, money),
    package: 'Sign=WXPay',
    noncestr: randomUUID().replaceAll('-', ''),
    timestamp: String(Math.floor(present() / 1000)),
    sign: randomUUID().replaceAll('-', '').toUpperCase(),
  };
}

/** The same as the text that Alipay takes. */
export const alipayOrder = (session: Session, offer: Offer | undefined, money: unknown): string =>
  new URLSearchParams({ app_id: '2000000000000000', out_trade_no: keepOrder(session, offer, money) }).toString();

/** What the pay server's page answers: an order, or the reason why there is none. */
export function appPay(query: URLSearchParams, session: Session): object {
  try {
    return wxOrder(session, findAppPayOffer(Object.fromEntries(query)), query.get('money'));
  } catch (error) {
    if (error instanceof Failure) return { message: error.message };
    throw error;
  }
}

export function describeOrder(id: unknown): Pick<Offer, 'title' | 'money'> | null {
  const order = orders.get(String(id));
  return order ? { title: order.title, money: order.money } : null;
}

/** The buyer's next replies follow what was paid for. Answers whether there is such an order. */
export function payOrder(id: unknown): boolean {
  const order = orders.get(String(id));
  if (order && !order.paid) {
    order.paid = true;
    for (const [kind, item] of order.rights) grant(order.buyer, kind, item);
  }
  return Boolean(order);
}
