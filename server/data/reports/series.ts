/** How often reports appear, and what a year of them costs. */
const PRICES = { 日报: 680, 周报: 980, 月报: 1680, 年报: 3800, 专题: 2980 };

/**
 * Derived from the price list, so a new pace needs a price there first, and then an entry in the
 * `ISSUES` record that builds the reports.
 */
export type Period = keyof typeof PRICES;

/** Reports on one subject that appear at one pace; sold by the year. */
export type ReportSeries = {
  /**
   * Report ids are this times 1000 plus the issue's index, and the hour of publication is worked
   * out from it too: 701 gives 540 + (701 * 37) % 480 = 557 minutes, or 9:17.
   */
  id: number;
  /**
   * The key in `CATEGORIES`, such as "scrap", not the displayed name.
   */
  category: string;
  product: string;
  period: Period;
  /** "废钢市场周报". */
  title: string;
  /**
   * Depends on the period alone: each daily series costs 680, whatever its product.
   */
  price: number;
  /** The prices that it tells of. */
  varietyId: number;
  /** The membership that daily and weekly reports are part of. */
  channelId: number;
};

/**
 * `periods` holds keys of `PRICES` with single blanks between them. The cast further down hides a
 * misspelt one from the compiler; it would get no price and find no function to build its issues.
 */
type Subject = { product: string; varietyId: number; periods: string };

/** The channels of the reports tab, under their categories. */
const CATEGORIES: Record<string, { id: number; name: string; channelId: number; subjects: Subject[] }> = {
  scrap: {
    id: 21,
    name: '废钢',
    channelId: 21,
    subjects: [
      { product: '废钢市场', varietyId: 1716, periods: '日报 周报 月报' },
      { product: '钢厂采购', varietyId: 1716, periods: '周报 月报' },
      { product: '电炉成本', varietyId: 1718, periods: '周报 月报' },
      { product: '生铁市场', varietyId: 372, periods: '周报' },
      { product: '废钢年鉴', varietyId: 1716, periods: '年报' },
    ],
  },
  stainless: {
    id: 486,
    name: '废不锈钢',
    channelId: 486,
    subjects: [
      { product: '废不锈钢', varietyId: 4861, periods: '日报 周报 月报' },
      { product: '不锈钢厂', varietyId: 4841, periods: '月报' },
    ],
  },
  metals: {
    id: 20,
    name: '废有色',
    channelId: 20,
    subjects: [
      { product: '废铜', varietyId: 201, periods: '日报 周报 月报' },
      { product: '废铝', varietyId: 202, periods: '日报 周报 月报' },
      { product: '废铅锌', varietyId: 204, periods: '周报 月报' },
      { product: '有色年鉴', varietyId: 201, periods: '年报' },
    ],
  },
  alloys: {
    id: 52,
    name: '铁合金',
    channelId: 52,
    subjects: [
      { product: '硅锰', varietyId: 521, periods: '周报 月报' },
      { product: '硅铁', varietyId: 522, periods: '周报 月报' },
      { product: '铬铁', varietyId: 523, periods: '月报' },
    ],
  },
  ore: {
    id: 36,
    name: '矿煤焦',
    channelId: 36,
    subjects: [
      { product: '铁矿石', varietyId: 361, periods: '日报 周报 月报' },
      { product: '焦炭', varietyId: 381, periods: '周报 月报' },
    ],
  },
  studies: {
    id: 900,
    name: '专题',
    channelId: 21,
    subjects: [{ product: '行业研究', varietyId: 1716, periods: '专题' }],
  },
};

/**
 * Ids follow the position in the flattened list, so a subject or period added anywhere but at the
 * end renumbers all series after it, along with their reports and hours.
 */
const FIRST_ID = 701;

/**
 * `id` is the category's own and not always the membership channel: 专题 has 900 here, while its
 * series carry channel 21.
 */
export const reportChannels = Object.entries(CATEGORIES).map(([category, { id, name, subjects }]) => ({
  id,
  category,
  name,
  products: subjects.map(({ product }) => product),
}));

/**
 * Numbered only after flattening, by category, then subject, then period: 废钢市场 takes 701 to 703
 * for its three paces, and 钢厂采购 goes on with 704.
 */
export const reportSeries: readonly ReportSeries[] = Object.entries(CATEGORIES)
  .flatMap(([category, { channelId, subjects }]) =>
    subjects.flatMap(({ product, varietyId, periods }) =>
      (periods.split(' ') as Period[]).map((period) => ({
        category,
        product,
        period,
        title: period === '专题' ? '行业研究专题报告' : `${product}${period}`,
        price: PRICES[period],
        varietyId,
        channelId,
      })),
    ),
  )
  .map((series, index) => ({ id: FIRST_ID + index, ...series }));

/**
 * Compared as strings, so 701 and "701" find the same series, and a missing id finds none.
 */
export const findSeries = (id: unknown) => reportSeries.find((series) => String(series.id) === String(id));
