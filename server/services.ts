import { openTestAccount, type SampleAccount, sampleAccounts } from './users/accounts';
import { present } from './clock';
import { vouchForNumber } from './users/mobileOperator';
import { appPay, describeOrder, payOrder } from './memberships/orders';
import { pageViewsOf, storePageView } from './users/pageViews';
import { gapOf } from './puzzles/slidePuzzles';
import type { Session } from './http/session';
import { sentSmsCodes } from './users/smsCodes';
import { setNext, type Switch } from './http/testSwitches';

type Fields = Record<string, any>;

/** An address beside the actions of the data server; its JSON goes out as it is. */
type Service = (session: Session, fields: Fields, query: URLSearchParams) => unknown;

/** The log service, the pay server, and what developers look up. */
export const services: Record<string, Service> = {
  'POST /api/store': (session, record) => {
    storePageView(record, session);
    return { ok: true };
  },
  'GET /pay/weixin/apppay': (session, _fields, query) => appPay(query, session),
  'GET /__dev/sms': () => sentSmsCodes(),
  // What WeChat and Alipay ask for, and tell, about an order.
  'POST /__dev/order': (_session, { id }) => describeOrder(id),
  'POST /__dev/payment': (_session, { id }) => payOrder(id),
  'POST /__dev/simToken': (_session, { sms }) => ({ token: vouchForNumber(String(sms)) }),
};

/** What tests ask for. */
export const testServices: Record<string, Service> = {
  'POST /__test/next': (session, wanted) => {
    setNext(wanted as Switch, session);
    return { ok: true };
  },
  'POST /__test/account': (_session, { like = 'member' }) => {
    const { sms, password } = openTestAccount(
      Object.hasOwn(sampleAccounts, like) ? (like as SampleAccount) : 'member',
    );
    return { sms, password };
  },
  'GET /__test/clock': () => ({ present: present() }),
  'GET /__test/puzzle': (session) => ({ posX: gapOf(session) }),
  'GET /__test/pageViews': (session) => pageViewsOf(session),
};
