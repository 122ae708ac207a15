/*
 * Runs the report actions as a client would, to check who may read a report and what may be
 * ordered. The helpers list rows for a session and fetch a row's details; the tests compare what
 * three kinds of reader get back.
 */
import type { ReportInfo, ReportRow } from '../../src/pages/news/reports/report';
import { accountOf, openTestAccount, type SampleAccount } from '../users/accounts';
import { grant } from '../memberships/rights';
import type { Session } from '../http/session';
import { reportActions } from './reports';

// Reports are drawn by a native module, which takes long to load and is not asked for here.
jest.mock('sharp', () => ({}));

const as = (like: SampleAccount): Session => ({ id: like, accountId: openTestAccount(like).id });
const list = (body: object, session: Session) => (reportActions['report/index.do'](body, session) as { list: ReportRow[] }).list;
const info = ({ articleID }: ReportRow, session: Session) => reportActions['report/info.do']({ articleID }, session) as ReportInfo;

test('daily reports belong to a membership, monthly ones are bought, and only readers get the document', () => {
  const visitor: Session = { id: 'visitor' };
  const [member, buyer] = [as('member'), as('trial')];
  const [daily] = list({ search: '废钢市场日报' }, member);
  const [monthly] = list({ search: '废钢市场月报' }, member);
  // The right is for the series, so it opens every issue of it, not just the row found here.
  grant(accountOf(buyer)!, 'report', monthly.reportID);

  // A reader is known by pdfUrl, which stays undefined for those who may not read.
  const opens = (row: ReportRow) => [visitor, member, buyer].map((session) => Boolean(info(row, session).pdfUrl));
  expect([opens(daily), opens(monthly)]).toEqual([
    [false, true, false],
    [false, false, true],
  ]);
  // The empty search excludes nothing, so what comes back depends on the purchases alone.
  const bought = list({ pid: -1, search: '' }, buyer);
  expect(new Set(bought.map(({ reportID }) => reportID))).toEqual(new Set([monthly.reportID]));
  expect(list({ pid: -1 }, visitor)).toEqual([]);
});

test('nobody pays another price, nor buys an annual report here', () => {
  const member = as('member');
  // Returns a function, so that expect can call it and catch what it throws.
  const order = (row: ReportRow, money: number) => () =>
    reportActions['pay/reportOrder.do']({ reportID: row.reportID, money }, member);
  const [monthly] = list({ search: '废铜月报' }, member);
  const [annual] = list({ search: '废钢年鉴年报' }, member);
  expect(order(monthly, 1)).toThrow('价格已更新');
  expect(order(annual, info(annual, member).price)).toThrow('价格已更新');
  expect(order(monthly, info(monthly, member).price)()).toHaveProperty('appid');
});
