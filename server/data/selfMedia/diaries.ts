import { photoOf } from '../../pictures';
import { monthAndDay } from '../calendar';
import { findProduct, inTrade } from '../commodities';
import { quoteOf } from '../prices';
import type { DiaryAuthor } from './authors';
import type { Story } from './stories';

const ADVICE = [
  '今天问价的多，真正下单的少，小单为主。',
  '车不好找，运费每吨涨了五元，账要重新算。',
  '有两家厂提前停收，送货前一定先打电话。',
  '场地出货积极，过磅要排半个小时。',
  '老客户都在观望，新客户先谈付款再谈价格。',
  '仓库只留三天的货，涨了不贪，跌了不慌。',
  '同行说价格还要动，我的经验是先把手里的单子做完。',
];

/** The day on which an author writes, and the price that the entry is about. */
type Day = { date: string; city: string; grade: string; change: string; price: number; by: number; turn: number };

/** What makes the day's entry: its title, and its first words. The price itself is for those who may see it in the lists. */
type Kind = (day: Day) => [title: string, ...paragraphs: string[]];

/** What is left of a ton that is bought at the day's price and sold on. */
function sumOf({ price, by }: Day): { gain: number; costs: Record<string, number>; left: number } {
  const gain = Math.round(price / 1000 + 5) * 10;
  const costs = { 装卸: 8 + (by % 3) * 2, 运费: 18 + (by % 4) * 4, 损耗: Math.round(price * 0.003), 资金占用: Math.round(price * 0.001) };
  return { gain, costs, left: Object.values(costs).reduce((rest, cost) => rest - cost, gain) };
}

/** How authors begin when they do their sums. */
const SUMS: readonly (readonly [title: (goods: string) => string, opening: string])[] = [
  [(goods) => `算一笔账：收一吨${goods}，最后还剩多少`, '很多新人只看差价，不看损耗。'],
  [(goods) => `${goods}收进来再卖出去，能挣几块`, '有人留言问，现在这个价还有没有得赚。'],
  [(goods) => `把成本拆开看：一吨${goods}的账`, '差价看着不小，落到口袋里的不多。'],
  [(goods) => `${goods}现在还值不值得做`, '别光听报价，成本要自己算。'],
  [(goods) => `做${goods}，利润都去哪了`, '我习惯一单一单对账，拿一单给大家看。'],
];

const KINDS: readonly Kind[] = [
  ({ date, city, grade, change }) => [
    `${date}${city}${grade}市场笔记：${change}`,
    `${city}${grade}今天较上一个交易日${change}。`,
  ],
  ({ date, city, grade, change }) => [
    `${date}${city}走了一圈：${grade}${change}，到底有没有成交？`,
    `早上六点半出门，${city}几家场地看下来，${grade}${change}，能谈的空间不大。`,
  ],
  ({ date, grade, change }) => [
    `${grade}${change}，${date}你该出货还是再等等`,
    `${grade}的价格${change}，群里吵成两派。我说说自己的算法，“落袋”永远不错。`,
  ],
  (day) => {
    const { city, grade, turn } = day;
    const { gain, costs, left } = sumOf(day);
    const [titleOf, opening] = SUMS[turn % SUMS.length];
    return [
      titleOf(city + grade),
      `${opening}就拿${city}的${grade}来说，收进来再卖出去，一吨差价${gain}元。`,
      `${Object.entries(costs).map(([name, cost]) => `${name}${cost}元`).join('、')}，加起来${gain - left}元。差价减掉这些，一吨还剩${left}元。`,
    ];
  },
];

/** The sections of the trade by the channels that notes on them belong to; the rest is for those who run a business. */
const SECTIONS: readonly [channelID: number, sections: readonly number[]][] = [
  [601, [21]],
  [602, [484, 486]],
  [603, [7, 8, 9, 20]],
  [604, [11, 2, 3, 22, 36, 37, 38, 52, 501]],
];
const FUTURES = 605;
const BUSINESS = 606;

function channelOf(section: number, kind: number): number {
  if (kind === 3) return BUSINESS;
  const channel = SECTIONS.find(([, sections]) => sections.includes(section))?.[0] ?? BUSINESS;
  return kind === 2 && channel === 604 ? FUTURES : channel;
}

const PHOTOS = [1, 0, 3, 2, 4, 1, 6];

/** An author's notes on a day at the market. */
export function diary({ productId }: DiaryAuthor, by: number, day: number): Story {
  const product = findProduct(productId)!;
  const { price, uad } = quoteOf(product, day);
  const change = uad === '平' ? '持平' : uad;
  const turn = by + day;
  const kind = turn % KINDS.length;
  const [title, ...paragraphs] = KINDS[kind]({ date: monthAndDay(day), city: product.city, grade: inTrade(product), change, price, by, turn });
  const advice = turn % ADVICE.length;
  const count = PHOTOS[(by * 3 + day) % PHOTOS.length];
  const photos = Array.from({ length: count }, (_, at) => photoOf(product.variety.name + product.grade, by * 7 + day + at * 5));
  return {
    title,
    by,
    day,
    channelID: channelOf(product.channel.id, kind),
    clock: `${12 + (by % 6)}:${String(10 + ((day * 4 + by) % 50))}`,
    cover: photos[0],
    blocks: [
      ...paragraphs,
      ADVICE[advice],
      ...photos,
      ADVICE[(advice + 1 + (by % (ADVICE.length - 1))) % ADVICE.length],
      '以上是我个人的买卖记录，仅供同行参考。',
    ],
  };
}
