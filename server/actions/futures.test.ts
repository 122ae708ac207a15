/*
 * Calls the futures actions directly and holds their answers against each other instead of against
 * written-down prices. The clock is faked before each test and moves only when a test advances it,
 * so the calls made for one contract see the same moment.
 */
import { FuturesUtils } from '../../src/services/futures/FuturesUtils';
import type { MinuteRow, TradingSession } from '../../src/services/futures/minutes';
import type { FuturesQuote } from '../../src/services/futures/quote';
import { contracts } from '../data/futures/contracts';
import type { Bar } from '../data/futures/bars';
import { futuresActions } from './futures';

/**
 * An empty session will do, since the actions asked here need no account.
 */
const ask = <Result>(action: string, body: object = {}) => futuresActions[`futures/${action}.do`](body, {} as never) as Result;

beforeEach(() => jest.useFakeTimers({ now: Date.now() }));

test('list, header, minute line and latest bar of a contract agree, whatever it is', () => {
  // The comparison with 0 binds tighter than ===, so this splits the contracts into those with
  // turnover and those without.
  const [traded, still] = [true, false].map((wanted) => contracts.filter(({ variety }) => variety.turnover > 0 === wanted));
  expect([traded.length, still.length]).toEqual([59, 1]);
  for (const { code, exchange, variety } of traded) {
    const [quote] = ask<FuturesQuote[]>('getRealTimeData', { code });
    const listed = ask<FuturesQuote[]>('getData', { code: exchange.id + variety.group }).find((one) => one.code === code);
    const { time, data } = ask<{ time: TradingSession[]; data: MinuteRow[] }>('getMinLine', { code });
    const bars = ask<Bar[]>('getKLine', { code });
    const today = bars.at(-1)!;
    expect(listed).toEqual(quote);
    // The last minute and today's bar must end at the quoted price, and the bar before today's
    // must hold the settlement that the quote calls the previous one.
    expect([data.at(-1)![1], today.c, today.o, today.v, bars.at(-2)!.j]).toEqual(
      [quote.trade, quote.trade, quote.open, quote.volume, quote.prevsettlement],
    );
    expect(bars.every(({ o, h, l, c }) => l <= Math.min(o, c) && h >= Math.max(o, c))).toBe(true);
    // The chart finds a place for every minute.
    expect(FuturesUtils.standardDataByTime(FuturesUtils.getTimeChartArr(time)[0], data)).toEqual(data);
  }
  expect(ask<FuturesQuote[]>('getRealTimeData', { code: still[0].code })).toMatchObject([{ trade: 0, volume: 0 }]);
});

test('prices go on moving, and not beyond the ends of the day', () => {
  const prices = Array.from({ length: 20 }, () => {
    // Twenty steps of three seconds make one minute, in which at least three different prices must
    // appear.
    jest.advanceTimersByTime(3000);
    const [{ trade, high, low }] = ask<FuturesQuote[]>('getRealTimeData', { code: contracts[0].code });
    expect([Number(trade) <= Number(high), Number(trade) >= Number(low)]).toEqual([true, true]);
    return trade;
  });
  expect(new Set(prices).size).toBeGreaterThan(2);
});
