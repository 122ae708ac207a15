import type { FuturesBox, Sentiment } from '../../../src/pages/home/product/channelParts';
import { adjustmentsOn } from '../millNotices';
import { type Priced, quoteOf } from '../prices';

/** What futures contracts stand at, by the channel that shows them. */
const CONTRACTS: Record<number, Record<string, number>> = {
  21: { 螺纹主力: 3125, 热卷主力: 3260, 铁矿主力: 742 },
  11: { 螺纹主力: 3125, 线材主力: 3390, 热卷主力: 3260 },
  22: { 螺纹主力: 3125, 热卷主力: 3260, 铁矿主力: 742 },
  36: { 铁矿主力: 742, 螺纹主力: 3125, 焦炭主力: 1486 },
  38: { 焦炭主力: 1486, 焦煤主力: 1012, 动力煤: 801 },
  52: { 硅锰主力: 5764, 硅铁主力: 5518, 螺纹主力: 3125 },
  7: { 沪铜主力: 78210, 沪铝主力: 20085, 沪锌主力: 22390 },
};

const FIRST_ID = 690_001;

/** A contract moves alike in every channel. */
const names = [...new Set(Object.values(CONTRACTS).flatMap((contracts) => Object.keys(contracts)))];

/** The contracts that a channel watches. */
export const contractsOf = (channel: number): (Priced & { name: string })[] =>
  Object.entries(CONTRACTS[channel] ?? {}).map(([name, price]) => ({
    id: FIRST_ID + names.indexOf(name),
    name,
    price,
    step: price > 10_000 ? 10 : 1,
  }));

export const futuresOf = (channel: number): FuturesBox[] =>
  contractsOf(channel).map((contract) => {
    const { price: last, change } = quoteOf(contract);
    return { name: contract.name, new_: last, uad: change > 0 ? `+${change}` : change };
  });

const STEP = 10;
const LABELS = ['跌50以上', '跌40元', '跌30元', '跌20元', '跌10元', '持稳', '涨10元', '涨20元', '涨30元', '涨40元', '涨50以上'];
const MIDDLE = 5;

/** What the mills did with their price of heavy scrap today. */
export function millSentiment(): Sentiment {
  const adjustments = adjustmentsOn(0);
  const changes = adjustments.flatMap(({ change }) => change ?? []);
  const xData = LABELS.map(() => 0);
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
