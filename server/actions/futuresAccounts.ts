/*
 * Serves the opening of futures accounts: the list of brokers, the booking of a call, and a short
 * questionnaire. Bookings and answers are both confirmed by a message in the user's inbox.
 */
import type { FuturesCompany, Questionnaire } from '../../src/pages/futures/account';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { brokers, findBroker } from '../data/futures/brokers';
import { exchanges } from '../data/futures/exchanges';
import { Marks } from '../users/marks';
import { tell } from '../users/messages';

/**
 * Marked by broker and account, so a user may book several brokers, but each one once.
 */
const booked = new Marks();

const EXPERIENCE = ['没有', '有，一年以内', '有，一年以上'].map((attributeName, index) => ({ id: 694_001 + index, attributeName }));
const products = exchanges.flatMap(({ varieties }) => varieties.slice(0, 3).map(({ name }) => name));

export const futuresAccountActions: Actions = {
  'futures/getCompanies.do': (): readonly FuturesCompany[] => brokers,

  'futures/futuresAccount2.do': loggedIn(({ id, sms }, session) => {
    const broker = findBroker(id);
    if (!broker) throw new Failure('没有这家期货公司');
    // A 1 and ten more digits. This is checked before the booking is marked, so a mistyped number
    // does not use it up.
    if (!/^1\d{10}$/.test(String(sms))) throw new Failure('手机号码不正确');
    const account = accountOf(session)!;
    if (booked.has(broker.id, account.id)) throw new Failure(`您已经预约过${broker.company}，请等待回电`);
    booked.set(broker.id, account.id, true);
    tell(account.id, `您预约了${broker.company}的开户咨询，客户经理将拨打 ${sms} 与您联系。`);
    return true;
  }),

  'futures/getCorpFuture.do': loggedIn((_body, session): Questionnaire => {
    const { name, sms } = accountOf(session)!;
    return { name, sms, listAttr: EXPERIENCE, list: products };
  }),

  'futures/saveFutureAttr.do': loggedIn(({ attrID, record }, session) => {
    // Only what getCorpFuture offers is accepted; ids are compared as text, so "694002" matches
    // the second answer.
    const isKnown = EXPERIENCE.some(({ id }) => String(id) === String(attrID)) && products.includes(String(record));
    if (!isKnown) throw new Failure('请将信息填写完整后提交！');
    tell(accountOf(session)!.id, `您提交了期货开户信息，关注品种：${record}。`);
    return '提交成功，客户经理将尽快与您联系。';
  }),
};
