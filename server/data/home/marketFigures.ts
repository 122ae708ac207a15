/*
 * Works out the figures beside a channel's news: quotes of the futures it watches and a count of
 * today's price changes by mills. Both are calculated anew on each call.
 */
import type { FuturesBox, Sentiment } from '../../../src/pages/home/product/channelParts';
import type { FuturesQuote } from '../../../src/services/futures/quote';
import { mainContract } from '../futures/contracts';
import { quoteNow } from '../futures/market';
import { adjustmentsOn } from '../millNotices';

/** The main contracts that a channel watches, as its trade calls them. */
const WATCHED: Record<number, Record<string, string>> = {
  21: { 螺纹主力: 'rb', 热卷主力: 'hc', 铁矿主力: 'i' },
  11: { 螺纹主力: 'rb', 线材主力: 'wr', 热卷主力: 'hc' },
  22: { 螺纹主力: 'rb', 热卷主力: 'hc', 铁矿主力: 'i' },
  36: { 铁矿主力: 'i', 螺纹主力: 'rb', 焦炭主力: 'j' },
  38: { 焦炭主力: 'j', 焦煤主力: 'jm', 螺纹主力: 'rb' },
  52: { 硅锰主力: 'SM', 硅铁主力: 'SF', 螺纹主力: 'rb' },
  7: { 沪铜主力: 'cu', 沪铝主力: 'al', 沪锌主力: 'zn' },
};

/**
 * The trade's name replaces the one in the quote, as it comes after the spread. A channel without
 * an entry gets an empty list.
 */
export const watchedContracts = (channel: number): FuturesQuote[] =>
  Object.entries(WATCHED[channel] ?? {}).map(([name, variety]) => ({ ...quoteNow(mainContract(variety)), name }));

export const futuresOf = (channel: number): FuturesBox[] =>
  watchedContracts(channel).map(({ name, trade, prevsettlement }) => {
    // Rounding removes the noise of binary fractions: 0.3 - 0.1 becomes 0.2, not
    // 0.19999999999999998.
    const change = Number((Number(trade) - Number(prevsettlement)).toFixed(4));
    return { name, new_: Number(trade), uad: change > 0 ? `+${change}` : change };
  });

const STEP = 10;
const LABELS = ['跌50以上', '跌40元', '跌30元', '跌20元', '跌10元', '持稳', '涨10元', '涨20元', '涨30元', '涨40元', '涨50以上'];
const MIDDLE = 5;

/** What the mills did with their price of heavy scrap today. */
export function millSentiment(): Sentiment {
  const adjustments = adjustmentsOn(0);
  // Notices without a change drop out here and are counted below as 停收.
  const changes = adjustments.flatMap(({ change }) => change ?? []);
  const xData = LABELS.map(() => 0);
  // A rise of 30 goes to 5 + 3, "涨30元"; one of 80 is held at 5 + 5, "涨50以上".
  for (const change of changes) {
    xData[MIDDLE + Math.max(-MIDDLE, Math.min(MIDDLE, Math.round(change / STEP)))]++;
  }
  return {
    xData,
    xList: LABELS,
    下跌: changes.filter((change) => change < 0).length,
    上涨: changes.filter((change) => change > 0).length,
    持稳: changes.filter((change) => change === 0).length,
    停收: adjustments.length - changes.length,
  };
}
