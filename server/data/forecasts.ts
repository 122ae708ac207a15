/*
 * Produces price forecasts for the models that are on sale, by week or by month. Each model joins
 * a shelf entry to a product and to the drivers of its market. A request then reads the product's
 * past quotes, strays a little from them to get the model's values, and extends the recent trend
 * into the future. Points are worked out the same way for everyone, and the prices in them are
 * masked at the end for those without access.
 */
import type { FactorGroup, ForecastInfo, ForecastPoint, Frequency } from '../../src/pages/news/forecast/forecast';
import { chance } from './chance';
import { daysAgo } from './calendar';
import { moodOf } from './articles/bulletins';
import { findProduct, type Product, productsBy } from './commodities';
import { marketChange } from './marketMoves';
import { forecastShelf, rightsOf } from './memberships';
import { CLOSED, type Priced, quoteOf } from './prices';

/**
 * A negative weight pulls the price down. Within each market the weights add up to 1 when their
 * signs are ignored. Without a `comment`, as for ore, the forecast has no `advance`.
 */
type Drivers = { weights: Record<string, number>; /** On a market that has moved like that. */ comment?(mood: string): string };

/** What moves each market, with the weights that a forecast gives it. */
const DRIVERS = {
  scrap: {
    weights: { 螺纹钢期货主力: 0.31, 电炉开工率: 0.24, 废钢社会库存: -0.18, 铁水成本: 0.16, 钢厂到货量: -0.11 },
    comment: (mood) =>
      `<p>近一周废钢市场${mood}，钢厂到货量处于中位。模型显示未来四周价格以窄幅波动为主，需关注成材去库速度与钢厂检修计划。</p><br>`,
  },
  steel: {
    weights: { 表观消费量: 0.34, 社会库存: -0.27, 铁矿石价格: 0.21, 焦炭价格: 0.18 },
    comment: (mood) => `<p>近一周市场${mood}，终端资金偏紧。预计价格震荡运行，上方空间取决于需求的持续性。</p><br>`,
  },
  ore: { weights: { 日均铁水产量: 0.38, 港口库存: -0.29, 海外发运量: -0.2, 美元指数: -0.13 } },
  copper: {
    weights: { 沪铜主力: 0.52, 精废价差: -0.21, 铜杆开工率: 0.17, 进口到港量: -0.1 },
    comment: (mood) => `<p>近一周废铜市场${mood}，再生铜杆企业采购谨慎，价格跟随盘面波动。</p><br>`,
  },
} satisfies Record<string, Drivers>;

/** The price behind each forecast that is sold. */
const MODELS: Record<number, [productId: number, market: keyof typeof DRIVERS]> = {
  5101: [1716001, 'scrap'],
  5102: [1716010, 'scrap'],
  5103: [1716013, 'scrap'],
  5104: [1716022, 'scrap'],
  5201: [112000, 'steel'],
  5202: [23000, 'steel'],
  5203: [35000, 'steel'],
  5301: [361000, 'ore'],
  5302: [381000, 'ore'],
  5303: [201000, 'copper'],
};

export type ForecastModel = { id: number; /** The label of its page. */ name: string; productId: number } & Drivers;

/**
 * Each forecast on the shelf needs an entry in `MODELS`; without one, taking the pair apart throws
 * while the module loads.
 */
export const forecastModels: readonly ForecastModel[] = rightsOf(forecastShelf).map(({ id, name }) => {
  const [productId, market] = MODELS[id];
  return { id, name: name.replace('价格预测', ''), productId, ...DRIVERS[market] };
});

export const findForecastModel = (id: unknown) => forecastModels.find((model) => String(model.id) === String(id));

/**
 * A week's chart has 20 known points and 4 ahead, a month's 12 and 3. Labels also get negative
 * days, which stand for dates to come.
 */
const PACES: Record<Frequency, { days: number; past: number; ahead: number; label(daysAgo: number): string }> = {
  week: { days: 7, past: 20, ahead: 4, label: (days) => daysAgo(days) },
  month: { days: 30, past: 12, ahead: 3, label: (days) => daysAgo(days).slice(0, 7) },
};

/** What the model said about each week or month, with the real prices as far as they are known. */
function pointsOf(product: Product, frequency: Frequency): ForecastPoint[] {
  const { days, past, ahead, label } = PACES[frequency];
  // Starts from another number for each pace, such as 23007 by week and 23030 by month for product
  // 23000.
  const next = chance(product.id + days);
  const step = product.step ?? 10;
  // Prices move in whole steps, so 2214 with a step of 10 becomes 2210. `toFixed` removes the
  // stray digits that steps like 0.1 leave behind.
  const rounded = (value: number) => Number((Math.round(value / step) * step).toFixed(2));
  // Half the average change per period: a rise of 80 over four periods is 20 each, and the
  // forecast carries on with 10.
  const trend = (quoteOf(product).price - quoteOf(product, days * 4).price) / 8;
  return Array.from({ length: past + ahead }, (_, index) => {
    // Counts periods back from now: with 20 past points it runs from 19 down to 0, then from -1 to
    // -4 for those ahead.
    const back = past - 1 - index;
    // Points ahead have no real price, so they build on today's.
    const real = quoteOf(product, Math.max(back, 0) * days).price;
    // Strays by at most 0.6% either way, which is 12 on a price of 2000.
    const miss = (next() - 0.5) * product.price * 0.012;
    const ai = rounded(real + miss + (back < 0 ? -back * trend : 0));
    // Points ahead have no `his` at all, and the masking relies on that to tell them from known
    // ones.
    return { dataMonth: label(back * days), ...(back >= 0 && { his: real }), ai };
  });
}

/** Figures that influence all prices, by their groups. */
const FACTORS: Record<string, Record<string, (Priced & { unit: string })[]>> = {
  供应: {
    库存: [
      { id: 90001, price: 862, step: 1, unit: '万吨' },
      { id: 90002, price: 14.6, step: 0.1, unit: '天' },
    ],
    产量: [{ id: 90003, price: 238.4, step: 0.1, unit: '万吨/日' }],
  },
  需求: {
    开工: [
      { id: 90004, price: 68.5, step: 0.1, unit: '%' },
      { id: 90005, price: 82.3, step: 0.1, unit: '%' },
    ],
  },
  宏观: { 指数: [{ id: 90006, price: 50.2, step: 0.1, unit: '' }, { id: 90007, price: 7.12, step: 0.01, unit: '' }] },
};

/**
 * Needs a name for every id in `FACTORS`, or the factor is sent without one.
 */
const FACTOR_NAMES: Record<number, string> = {
  90001: '五大钢材社会库存',
  90002: '钢厂废钢库存可用天数',
  90003: '日均铁水产量',
  90004: '电炉开工率',
  90005: '高炉开工率',
  90006: '制造业采购经理指数',
  90007: '美元兑人民币汇率',
};

/**
 * A function and not a constant, so that the quotes are read anew for each forecast. The inner
 * group names only divide the figures and are not sent.
 */
const factorGroups = (): FactorGroup[][] =>
  Object.entries(FACTORS).map(([firstNodeName, groups]) => [
    {
      firstNodeName,
      items: Object.values(groups).map((figures) => ({
        items: figures.map((figure) => {
          const { date, price } = quoteOf(figure);
          return { factorName: FACTOR_NAMES[figure.id], time: date, value1: price, unit: figure.unit };
        }),
      })),
    },
  ]);

/**
 * The comments speak of the past week, so this span holds for monthly forecasts too.
 */
const WEEK = 7;

/** A forecast; those who may not see it are told what it is about, without its values. */
export function forecastOf(model: ForecastModel, frequency: Frequency, isOpen: boolean): ForecastInfo {
  const product = findProduct(model.productId)!;
  const fullName = `${product.city}${product.variety.name}${product.grade}`;
  // Without access the dates of these points stay, known real prices become null and the model's
  // values become `CLOSED`.
  const points = pointsOf(product, frequency);
  return {
    frequencyResult: {
      items: [{ targetNameAll: `${fullName}价格`, unit: product.unit }],
      dataList: isOpen ? points : points.map((point) => ({ ...point, ...('his' in point && { his: null }), ai: CLOSED })),
    },
    divisor: { items: Object.entries(model.weights).map(([divisorName, value]) => ({ divisorName, value })) },
    factor: { items: factorGroups() },
    advance: model.comment && { predictDes: model.comment(moodOf(marketChange(productsBy({ varietyId: product.variety.id }), 0, WEEK))[0]) },
    info: {
      targetName: model.name,
      desc: {
        name: `${fullName}市场价`,
        unit: product.unit,
        time: frequency === 'week' ? '每周' : '每月',
        explain: '以当地主流成交价为准，由价格采集员每个工作日上午向贸易商、基地和钢厂询价后汇总，剔除异常报价。',
      },
    },
    modelInfo: { agriName: '多因子动态回归模型' },
  };
}
