import { randomUUID } from 'node:crypto';

import { accountOf } from './accounts';
import type { Session } from './session';

/** What the pay server answers: an order for WeChat, or the reason why there is none. */
export function createOrder(query: URLSearchParams, session: Session): Record<string, unknown> {
  const account = accountOf(session);
  if (!account) return { message: '请先登录' };
  const money = Number(query.get('money'));
  if (!(money > 0)) return { message: '金额有误' };
  return {
    appid: 'wx0000000000000000',
    partnerid: '1900000000',
    prepayid: `wx${randomUUID().replaceAll('-', '')}`,
    package: 'Sign=WXPay',
    noncestr: randomUUID().replaceAll('-', ''),
    timestamp: String(Math.floor(Date.now() / 1000)),
    sign: randomUUID().replaceAll('-', '').toUpperCase(),
  };
}
