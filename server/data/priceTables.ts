import { productIn, products } from './commodities';
import { historyOf, type Priced } from './prices';

/** The fields that a table's columns can name. */
type Field = 'name' | 'place' | 'remarks' | 'specification' | 'priceType' | 'material' | 'steelMill' | 'diameter';

/** One price of a table, or a stock, an output or a profit. */
type TablePrice = Priced & { name: string; fields: Partial<Record<Field, string>> };

/** A price table of a channel; the app knows its columns by the name. */
type PriceTable = { id: number; channelId: number; name: string; prices: TablePrice[] };

type Details = { step?: number; swing?: number };

const FIRST_ID = 9601;
/** Their lines are prices like all others, and share no id with these. */
const FIRST_PRICE = 988_001;

/** The price that a line takes over from the market: that of its grade, in its city if it names one. */
const MARKET = null;

/** Each line holds the values of the fields, with blanks between them, and today's price. */
const TABLES: [channelId: number, name: string, fields: string, lines: Record<string, number | typeof MARKET>, details?: Details][] = [
  [22, '唐山钢坯', 'remarks', { 迁安普方坯: 2960, 丰润普方坯: 2960, 丰南普方坯: 2950, 滦州普方坯: 2950, 古冶普方坯: 2940, 玉田普方坯: 2940 }],
  [22, '下游表现', 'name remarks', { '355带钢 丰南': 3180, '145带钢 丰润': 3160, '16#工字钢 丰润': 3240, '5#角钢 玉田': 3260, '10#槽钢 丰润': 3250 }],
  [22, '钢坯库存/万吨', 'name', { 海翼仓库: 36.2, 宏运仓库: 28.4, 象屿仓库: 14.6, 物产仓库: 21.3 }, { step: 0.1 }],
  [22, '轧线开工率', 'name', { 窄带钢: 62, 型钢: 54, 盘螺: 47 }, { step: 1 }],
  [22, '投放量', 'remarks', { 迁安钢厂: 1.8, 丰南钢厂: 1.2, 滦州钢厂: 0.9 }, { step: 0.1 }],
  [22, '成本利润', 'name', { 普方坯成本: 2890, 普方坯利润: 70, 带钢利润: 35 }, { swing: 60 }],
  [22, '钢坯需求量/日均', 'remarks', { 型钢厂: 3.1, 带钢厂: 4.4, 线材厂: 1.7 }, { step: 0.1 }],
  [36, '普氏指数/美金', 'place', { '62%粉矿': 98.5, '65%粉矿': 110.2, '58%粉矿': 84.6 }, { step: 0.05 }],
  [36, '港口库存/万吨', 'place', { 日照港: 1520, 青岛港: 1410, 曹妃甸港: 1180, 京唐港: 960, 天津港: 840 }],
  [36, '港口报价/元', 'place name specification', { '日照港 PB粉 61.5%': MARKET, '日照港 超特粉 56.5%': MARKET, '青岛港 PB粉 61.5%': MARKET, '青岛港 巴混 62.5%': MARKET, '曹妃甸港 纽曼粉 62%': 785 }, { step: 1 }],
  [36, '外盘参考/美金', 'name specification', { 'PB粉 61.5%': 97.2, '卡粉 65%': 111.4, '纽曼块 62.5%': 112.8 }, { step: 0.1 }],
  [36, '海运费/美金', 'name', { '西澳—青岛': 9.4, '图巴朗—青岛': 22.8, '萨尔达尼亚—青岛': 17.2 }, { step: 0.1 }],
  [38, '焦炭现货', 'remarks', { 唐山准一级焦: MARKET, 临汾准一级焦: MARKET, 日照准一级焦: MARKET }],
  [38, '港口报价', 'name priceType', { '准一级焦 出库价': 1460, '主焦煤 船板价': 1320, '肥煤 船板价': 1290 }],
  [38, '煤焦港口库存/万吨', 'name', { 日照港焦炭: 88, 青岛港焦炭: 112, 京唐港炼焦煤: 164 }, { step: 1 }],
  [37, '铁厂报价', 'material steelMill diameter', { '炼钢铁 L8 承兑': MARKET, '炼钢铁 L10 现汇': MARKET, '铸造铁 Z18 承兑': MARKET }],
  [37, '优质铁厂', 'material steelMill diameter', { '球墨铁 Q10 低钛': 3110, '球墨铁 Q12 低磷': 3080 }],
  [37, '优质经销商', 'material steelMill diameter', { '45# 黄石 180mm': 3250, 'Q355B 江阴 200mm': 3380 }],
];

function marketPrice(channelId: number, line: string): Omit<Priced, 'id'> {
  const fitting = products.filter(({ channel, grade }) => channel.id === channelId && line.includes(grade));
  const product = fitting.find(({ city }) => line.includes(city)) ?? fitting[0];
  if (!product) throw new Error(`No market quotes "${line}".`);
  const { id: movesAs, price, step, market, edition, width } = product;
  return { movesAs, price, step, market, edition, width };
}

/** The price tables of the steel channels. */
export const priceTables: readonly PriceTable[] = TABLES.map(([channelId, name, fields, lines, details], table) => {
  const id = FIRST_ID + table;
  return {
    id,
    channelId,
    name,
    prices: Object.entries(lines).map(([line, price], row) => ({
      id: FIRST_PRICE + table * 100 + row,
      ...(price === MARKET ? marketPrice(channelId, line) : { market: id, price }),
      name: line,
      fields: Object.fromEntries(fields.split(' ').map((field, column) => [field, line.split(' ')[column]])),
      ...details,
    })),
  };
});

export const findPriceTable = (id: unknown) => priceTables.find((table) => String(table.id) === String(id));

const NUMBERS = ['首', '第二', '第三', '第四', '第五', '第六', '第七', '第八'];
const ROUNDS = 6;
/** How many working days pass between a demand and its acceptance. */
const TALKS = 2;

const coke = historyOf(productIn('唐山', '准一级'));
const cokeMoves = coke.flatMap(({ change, date }, day) => (change ? { change, date, asked: coke[day + TALKS]?.date } : []));

/** Of how many changes in the same direction, one after another, the one at that place is the last. */
function roundAt(place: number): number {
  const turn = cokeMoves.findIndex(({ change }, at) => at > place && Math.sign(change) !== Math.sign(cokeMoves[place].change));
  return (turn < 0 ? cokeMoves.length : turn) - place;
}

/** How coke makers and mills have lately changed their prices: the change, when it was asked for and when it came. */
export const cokeChanges = cokeMoves.slice(0, ROUNDS).map(({ change, date, asked }, place) => ({
  col: `${NUMBERS[roundAt(place) - 1] ?? '新一'}轮提${change > 0 ? '涨' : '降'}${Math.abs(change)}`,
  col2: asked,
  col3: date,
}));
