/*
 * Writes an analysis for each followed contract on each of its category's recent trading days. A
 * contract is reduced to a name and a function that gives its close on a day, so analysis() treats
 * listed contracts and made-up ones alike. The texts are produced once, at load, and a running
 * counter numbers them.
 */
import { daysOfTrade, monthAndDay } from '../calendar';
import { mainContract } from '../futures/contracts';
import { closeOf } from '../futures/market';
import { changeInPercent, type Priced, quoteOf } from '../prices';
import { type ArticleText, heading, table, text } from './article';

type Close = { price: number; change: number };
type Contract = { name: string; closeOn(day: number): Close };

/**
 * Numbers are given in the order in which FUTURES is written: PTA gets 90,001 and 甲醇 90,002.
 * Moving an entry changes its id.
 */
let lastContract = 90_000;
/** One that no futures screen shows. */
function contract(name: string, price: number, step = 1): Contract {
  const priced: Priced = { id: ++lastContract, price, step };
  return { name, closeOn: (day) => quoteOf(priced, day) };
}
/**
 * The main contract is looked up at each call of closeOn, not when the table is built.
 */
const quoted = (name: string, variety: string): Contract => ({ name, closeOn: (day) => closeOf(mainContract(variety), day) });

/** The categories of the futures market, with the contracts that their analysts follow. */
export const FUTURES: { id: number; title: string; contracts: Contract[]; days: number }[] = [
  { id: 901, title: '黑色系', contracts: [quoted('螺纹钢', 'rb'), quoted('铁矿石', 'i'), quoted('热卷', 'hc')], days: 12 },
  { id: 902, title: '煤焦', contracts: [quoted('焦炭', 'j'), quoted('焦煤', 'jm')], days: 11 },
  { id: 903, title: '有色金属', contracts: [quoted('铜', 'cu'), quoted('铝', 'al'), quoted('铅', 'pb'), quoted('锌', 'zn'), quoted('镍', 'ni')], days: 9 },
  { id: 904, title: '贵金属', contracts: [quoted('黄金', 'au'), quoted('白银', 'ag')], days: 4 },
  { id: 905, title: '能源化工', contracts: [quoted('20号胶', 'nr'), quoted('塑料', 'l'), contract('PTA', 4_720, 2), quoted('PP', 'pp'), quoted('PVC', 'v'), contract('甲醇', 2_260)], days: 5 },
  { id: 906, title: '农产品', contracts: [contract('豆粕', 2_960), contract('菜粕', 2_480), contract('棉花', 13_500, 5), contract('白糖', 5_780), contract('玉米', 2_330), contract('豆油', 7_840, 2), contract('棕榈油', 8_520, 2)], days: 3 },
];

const FIRST_ID = 330_001;
const MOVES = { up: ['震荡走高', '多头增仓，下方支撑较强'], down: ['承压回落', '空头占优，上方压力明显'], flat: ['窄幅整理', '多空分歧不大，等待方向选择'] };

/** How a day at the exchange ended: "收跌0.74%". */
export const closedBy = (close: Close): string =>
  close.change ? `收${close.change > 0 ? '涨' : '跌'}${changeInPercent(close).replace('-', '')}%` : '收平';

/**
 * The title must open with the contract's name, since the warehouse report finds a product's
 * comments by it. The id spreads the times between 15:10 and 16:54: 330,001 gives 16:26.
 */
function analysis({ name, closeOn }: Contract, category: string, day: number, id: number): ArticleText {
  const close = closeOn(day);
  const [move, reason] = MOVES[close.change > 0 ? 'up' : close.change < 0 ? 'down' : 'flat'];
  // A close of 4,000 gives a support of 3,940 and a resistance of 4,060.
  const level = (share: number) => Math.round(close.price * share);
  return {
    id,
    title: `${name}${move}：${monthAndDay(day)}期货点评`,
    channel: `${category}期货`,
    day,
    clock: `${15 + (id % 2)}:${10 + (id % 45)}`,
    summary: `${name}主力合约${closedBy(close)}，${reason}。`,
    body:
      text(`${name}主力合约今日${move}，收于${close.price}，${closedBy(close)}。${reason}。`) +
      table(['支撑位', '收盘价', '压力位'], [[level(0.985), close.price, level(1.015)]]) +
      heading('操作思路') +
      text('短线区间操作为主，注意控制仓位。', '<span style="color:#808080">以上观点仅供参考，不构成投资建议。</span>'),
  };
}

let lastId = FIRST_ID;

/**
 * 15:10 is the earliest time that analysis() can give. Ids run by category, then day, then
 * contract, so more days or contracts in one category shift the ids of all later ones.
 */
export const futuresAnalyses: ArticleText[] = FUTURES.flatMap(({ title, contracts, days }) =>
  daysOfTrade(days, '15:10').flatMap((day) => contracts.map((one) => analysis(one, title, day, lastId++))),
);
