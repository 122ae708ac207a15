import type { DaySummary, SummaryDetail } from '../../src/pages/steel/adjustments/summary';
import { openTestAccount } from '../users/accounts';
import { daysAgo } from '../data/calendar';
import { millSentiment } from '../data/home/marketFigures';
import { markets } from '../data/markets';
import { millNotices, TOMORROW } from '../data/millNotices';
import { findReading } from '../data/readings';
import type { Session } from '../http/session';
import { inboxActions } from './inbox';
import { marketNewsActions } from './marketNews';
import { millAdjustmentActions } from './millAdjustments';
import { millActions } from './mills';
import { scrapBaseActions } from './scrapBases';
import { yardActions } from './yards';

const session: Session = { id: 'mills', accountId: openTestAccount('member').id };

test('who follows a mill is told of its next change', () => {
  const notice = millNotices.find(({ from }) => from === TOMORROW)!;
  const inbox = () => inboxActions['index/inboxQueryData.do']({}, session) as { id: number }[];
  const followed = () => millAdjustmentActions['index/priceByDuvavavSub.do']({ pid: 21 }, session) as { news: object[] };
  expect(followed().news).toEqual([]);
  millActions['index/saveOrdeleteFactory.do']({ id: notice.mill.id }, session);
  expect(inbox()[0].id).toBe(notice.id);
  expect(followed().news[0]).toMatchObject({ id: notice.id, pId: notice.mill.id, push: false });
});

test('the summary of a day counts what its details list, as the home channel does', () => {
  const { 上涨: rise, 下跌: down, 持稳: stable, 停收: stop } = millSentiment();
  const counts = { rise, down, stable, stop };
  const summary = millAdjustmentActions['index/priceSummaryByDuvavav2.do']({ dateTime: daysAgo(0) }, session) as DaySummary;
  expect(summary).toMatchObject({ ...counts, role: true });
  const detail = millAdjustmentActions['index/priceSummaryDetail.do']({ type: '下跌' }, session) as SummaryDetail;
  const listed = detail.factorySummaryDTOS!.flatMap(({ factoryData }) => factoryData!.split(','));
  expect(listed).toHaveLength(down!);
  expect(listed.every((text) => text.includes('-'))).toBe(true);

  const type = '明日调价';
  const risesOn = (dateTime: string) =>
    (millAdjustmentActions['index/priceSummaryDetail.do']({ type, dateTime }, session) as SummaryDetail).rise;
  expect(risesOn(daysAgo(TOMORROW))).toBe(summary.nextFactorySummary!.rise);
  expect(risesOn(daysAgo(0))).toBe(rise);
});

test('the adjustments of bases are those of their own prices, and can be read', () => {
  const rows = yardActions['index/jidiByDuvavav.do']({ type: 2, province: '江苏' }, session) as { id: number; text: string }[];
  expect(rows.length).toBeGreaterThan(0);
  for (const { id, text } of rows) {
    expect(text).toMatch(/收购价[上下]调\d+元/);
    expect(findReading(id)?.title).toBe(text);
  }
});

test('a yard that is followed stands among the followed ones, whatever it deals in', () => {
  const ids = [21, 11, 2706].map((pid) => (yardActions['index/queryNearYard.do']({ pid }, session) as { corpID: number }[])[0].corpID);
  for (const corpID of ids) scrapBaseActions['business/saveYardFollow.do']({ corpID }, session);
  const followed = scrapBaseActions['business/myFollowYard.do']({}, session) as { corpID: number }[];
  expect(followed.map(({ corpID }) => corpID).sort()).toEqual(ids.sort());
});

test('a market tells of the changes of its own province', () => {
  const market = markets.find(({ channel, province }) => channel.id === 21 && province === '江苏')!;
  const titles = (action: string) => (marketNewsActions[action]({ mvid: market.id }, session) as { title: string }[]).map(({ title }) => title);
  const changed = (province: string) => millNotices.filter(({ mill }) => mill.province === province).map(({ title }) => title);
  expect(changed('江苏')).toEqual(expect.arrayContaining(titles('news/queryNewsBySteel.do')));
  expect(titles('news/queryNewsBySteel.do')).not.toEqual([]);
  expect(titles('news/queryNewsByYard.do')).not.toEqual([]);
});
