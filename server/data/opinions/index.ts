import { chance } from '../chance';
import { inTrade, type Product, productsBy } from '../commodities';
import { marketChange } from '../marketMoves';
import { type Exchange, topicOf } from './topics';

/** What somebody writes under a text, and what another answers. */
export type Opinion = readonly [comment: string, answer?: string];

/** What people comment on, with the day whose prices were known when they did. */
type Subject = { title: string; channel?: string | null; day: number };

/** Fits any text. */
const REMARKS = ['转给合伙人看看。', '先收藏，回头细看。'];
/** Fits what is written of a market. */
const PRAISE = ['讲得实在，已经关注了。', '每天都来看一眼，更新很及时。'];

/** What is said of a market that has risen, fallen or stood still. */
const MOODS: Record<number, readonly string[]> = {
  1: ['低价货收不到了，后面估计还得涨。', '涨得有点快，我先出一半。', '到货明显少了，场地都在惜售。'],
  [-1]: ['下家压价压得厉害，场地都不愿意出货。', '先按单收货，不囤。', '再跌下去就没人送货了。'],
  0: ['价格没动静，做量不做价。', '稳着也好，账好算。', '买卖都在观望，等消息吧。'],
};
/** What is asked then. */
const QUESTIONS: Record<number, readonly Exchange[]> = {
  1: [['你们那边报价跟着涨了吗？', '还没有，看看再说。'], ['现在出手还是再等等？', '有利润就先走一部分。']],
  [-1]: [['你们那边报价跟着降了吗？', '降了一点，成交还是不多。'], ['现在能补货吗？', '够用就行，别急着抄底。']],
  0: [['这两天会动吗？', '没听到消息，先按老价做。'], ['这么稳，量走得动吗？', '老客户的单照常走，新单不多。']],
};
const OUTLOOK: Exchange = ['后面怎么看？', '看下游接不接货，别赌方向。'];

/** Each is said of one city at most. */
const SAID_OF_CITIES: Record<number, readonly ((market: string, change: number) => string)[]> = {
  1: [
    (market, change) => `${market}涨了${change}，我们这边还没跟。`,
    (market, change) => `${market}涨${change}，询价的比前两天多。`,
    (market, change) => `看到${market}涨${change}，手里的货不急着出了。`,
  ],
  [-1]: [
    (market, change) => `${market}跌了${change}，收货都谨慎了。`,
    (market, change) => `${market}跌${change}，手里的货先走掉。`,
    (market, change) => `看到${market}跌${change}，我们跟不跟？`,
  ],
  0: [
    (market) => `${market}没动，买卖都在等。`,
    (market) => `${market}还是老价，成交不多。`,
    (market) => `${market}稳住了，先把手里的单做完。`,
  ],
};

/** The market that a text names, or else the first of its topic: one grade in all its cities. */
function marketOf(title: string, sections: readonly number[]): Product[] {
  const all = sections.flatMap((channelId) => productsBy({ channelId }));
  const named = all.find(({ grade }) => title.includes(grade)) ?? all.find(({ variety }) => title.includes(variety.name)) ?? all[0];
  return all.filter(({ variety, grade }) => variety === named.variety && grade === named.grade);
}

const CLAIMS: readonly (readonly [words: RegExp, direction: number])[] = [
  [/涨|偏强|上调/, 1],
  [/跌|弱势|下调/, -1],
  [/平稳|持[平稳]/, 0],
];

/** Whether prices rise (1), fall (-1) or stand still: as the text says that people have read, or else as the market did. */
function directionOf(title: string, market: readonly Product[], day: number): number {
  const [claim, ...others] = CLAIMS.filter(([words]) => words.test(title));
  return claim && !others.length ? claim[1] : Math.sign(marketChange(market, day));
}

/** What traders say of the day's prices. The prices themselves are for those who may see them. */
function saidOfCities(market: readonly Product[], day: number, next: () => number): string[] {
  return shuffled(market, next).slice(0, SAID_OF_CITIES[0].length).map((product, index) => {
    const change = marketChange([product], day);
    return SAID_OF_CITIES[Math.sign(change)][index](product.city + inTrade(product), Math.abs(change));
  });
}

function shuffled<Item>(items: readonly Item[], next: () => number): Item[] {
  return items.map((item) => ({ item, place: next() })).sort((one, other) => one.place - other.place).map(({ item }) => item);
}

/** Every so many comments, one is answered. */
const ANSWERED = 4;

/** So many opinions on a subject, or fewer where there is no more to say; the same seed gives the same ones. */
export function opinionsOn({ title, channel, day }: Subject, count: number, seed: number): Opinion[] {
  const next = chance(seed);
  const { sections, remarks, exchanges } = topicOf(title, channel);
  const market = sections && marketOf(title, sections);
  const direction = market ? directionOf(title, market, day) : 0;
  const ofMarket = market ? [...MOODS[direction], ...saidOfCities(market, day, next), ...PRAISE] : [];
  const said = shuffled([...remarks, ...ofMarket, ...REMARKS], next);
  const asked = shuffled([...exchanges, ...(market ? [...QUESTIONS[direction], OUTLOOK] : [])], next);
  return Array.from({ length: count }, (_, at): Opinion | undefined => {
    if (at % ANSWERED === 1) return asked.pop();
    const remark = said.pop();
    return remark === undefined ? undefined : [remark];
  }).filter((opinion) => opinion !== undefined);
}
