/*
 * Checks that settlement statements open only after a phone number is proved by code, that one
 * driver cannot read those of another, and that the payment agrees with weights, prices and fees.
 * Each driver holds a test account and a number; bind goes through the same two requests as the
 * screen.
 */
import type { SettlementStatement } from '../../src/pages/market/statements/statement';
import { openTestAccount } from '../users/accounts';
import type { Action } from '../action';
import { sentSmsCodes } from '../users/smsCodes';
import { statementActions } from './statements';

/**
 * Wide enough that the date filter drops no sample statement.
 */
const RANGE = { begin: '2000-01-01', end: '2100-01-01' };

/** Someone who has proved to own a number, as far as the server asks for that. */
function driver(sms: string) {
  const { id } = openTestAccount('member');
  const ask = (action: string, body: object = {}): any =>
    (statementActions[action] as Action)(body, { id: String(id), accountId: id });
  const bind = () => {
    ask('corp/sendValidateCode.do', { sms });
    // The code is read from the list of sent messages, so it has to be asked for first; without
    // one, find gives undefined and the destructuring throws.
    const { code } = sentSmsCodes().find((sent) => sent.sms === sms)!;
    ask('corp/saveOrUpdateCorpConfig.do', { sms, code });
  };
  return { ask, bind };
}

test('statements are for those who have proved to own their phone number', () => {
  const [one, other] = [driver('13700000001'), driver('13700000002')];
  expect(one.ask('corp/getCorpConfig.do')).toBeNull();
  expect(() => one.ask('corp/queryOrder.do', RANGE)).toThrow('请先绑定');
  // A wrong code must not bind the number; the proper binding follows below.
  expect(() => one.ask('corp/saveOrUpdateCorpConfig.do', { sms: '13700000002', code: '000000' })).toThrow('验证码');
  one.bind();
  other.bind();
  const [first]: SettlementStatement[] = one.ask('corp/queryOrder.do', RANGE);
  expect(one.ask('corp/getOrder.do', { id: first.id })).toEqual(first);
  // The id exists, yet to the other driver it must look like a missing one.
  expect(() => other.ask('corp/getOrder.do', { id: first.id })).toThrow('没有找到该结算单');
});

test('the payment is what the goods are worth, less what is deducted', () => {
  const { ask, bind } = driver('13700000003');
  bind();
  for (const row of ask('corp/queryOrder.do', RANGE)) {
    const weight = row.netweight - row.deductweight - row.deductwaterweight;
    // pass is a percentage: that share is paid at price1 and the rest at price2. With a pass of 90
    // and prices of 3000 and 2000 the mean price is (270000 + 20000) / 100 = 2900.
    const price = (row.pass * row.json.price1 + (100 - row.pass) * (row.json.price2 ?? 0)) / 100;
    const fees = row.processcost + row.fine + row.freight + row.otherfee + row.down + row.earnest;
    // One decimal of precision allows for rounding, with a difference below 0.05.
    expect(Number(row.json.paymentAmount)).toBeCloseTo(weight * price - fees, 1);
  }
});
