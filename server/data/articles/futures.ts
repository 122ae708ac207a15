import { monthAndDay } from '../calendar';
import { mainContract } from '../futures/contracts';
import { quoteOf } from '../prices';
import { type ArticleText, heading, table, text } from './article';

type Contract = { id: number; name: string; price: number; step: number };

let lastContract = 90_000;
const contract = (name: string, price: number, step = 1): Contract => ({ id: ++lastContract, name, price, step });
/** One whose quotes the futures screens show, too. */
const quoted = (name: string, variety: string): Contract => ({ step: 1, ...mainContract(variety).priced, name });

/** The categories of the futures market, with the contracts that their analysts follow. */
export const FUTURES: { id: number; title: string; contracts: Contract[]; days: number }[] = [
  { id: 901, title: '黑色系', contracts: [quoted('螺纹钢', 'rb'), quoted('铁矿石', 'i'), quoted('热卷', 'hc')], days: 12 },
  { id: 902, title: '煤焦', contracts: [quoted('焦炭', 'j'), quoted('焦煤', 'jm'), contract('动力煤', 801)], days: 7 },
  { id: 903, title: '有色金属', contracts: [quoted('铜', 'cu'), quoted('铝', 'al'), quoted('铅', 'pb'), quoted('锌', 'zn'), quoted('镍', 'ni')], days: 9 },
  { id: 904, title: '贵金属', contracts: [quoted('黄金', 'au'), quoted('白银', 'ag')], days: 4 },
  { id: 905, title: '能源化工', contracts: [contract('橡胶', 14_300, 5), contract('塑料', 7_180), contract('PTA', 4_720, 2), contract('PP', 6_980), contract('PVC', 4_890), contract('甲醇', 2_260)], days: 5 },
  { id: 906, title: '农产品', contracts: [contract('豆粕', 2_960), contract('菜粕', 2_480), contract('棉花', 13_500, 5), contract('白糖', 5_780), contract('玉米', 2_330), contract('豆油', 7_840, 2), contract('棕榈油', 8_520, 2)], days: 3 },
];

const FIRST_ID = 330_001;
const MOVES = { up: ['震荡走高', '多头增仓，下方支撑较强'], down: ['承压回落', '空头占优，上方压力明显'], flat: ['窄幅整理', '多空分歧不大，等待方向选择'] };

function analysis(item: Contract, category: string, day: number, id: number): ArticleText {
  const { name } = item;
  const quote = quoteOf(item, day);
  const [move, reason] = MOVES[quote.change > 0 ? 'up' : quote.change < 0 ? 'down' : 'flat'];
  const level = (share: number) => Math.round(quote.price * share);
  return {
    id,
    title: `${name}${move}：${monthAndDay(day)}期货点评`,
    channel: `${category}期货`,
    day,
    clock: `${15 + (id % 2)}:${10 + (id % 45)}`,
    summary: `${name}主力合约${move}，${reason}。`,
    body:
      text(`${name}主力合约今日${move}，收于${quote.price}，较上一交易日${quote.uad}。${reason}。`) +
      table(['支撑位', '收盘价', '压力位'], [[level(0.985), quote.price, level(1.015)]]) +
      heading('操作思路') +
      text('短线区间操作为主，注意控制仓位。', '<span style="color:#808080">以上观点仅供参考，不构成投资建议。</span>'),
  };
}

let lastId = FIRST_ID;

export const futuresAnalyses: ArticleText[] = FUTURES.flatMap(({ title, contracts, days }) =>
  Array.from({ length: days }, (_, day) => day).flatMap((day) =>
    contracts.map((one) => analysis(one, title, day, lastId++)),
  ),
);
