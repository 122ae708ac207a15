import { daysAgo, monthAndDay, published, tradingDays } from '../calendar';
import { productsBy } from '../commodities';
import { quoteOf } from '../prices';
import { type Period, reportSeries, type ReportSeries } from './series';

export { findSeries, reportChannels, reportSeries } from './series';
export type { ReportSeries } from './series';

/** One issue of a series. */
export type Report = {
  id: number;
  series: ReportSeries;
  title: string;
  /** The day, or the span, that it is about. */
  date: string;
  day: number;
  /** When it came out: a clock time for today's. */
  time: string;
  updateTime: string;
};

const YEAR = 365;

/** Each of them appeared once. */
const STUDIES = [
  '短流程炼钢成本模型与盈亏平衡点',
  '报废汽车拆解行业格局调查',
  '欧盟碳边境税对再生钢铁原料的影响',
  '废钢加工准入企业产能分布',
  '再生铝合金锭消费结构变化',
  '废旧动力电池回收价格机制',
  '华东废钢基地库存与物流调研',
  '不锈钢厂废料使用比例调查',
  '反向开票政策落地效果评估',
  '进口再生铜铝原料通关实务',
  '家电以旧换新与拆解物增量测算',
  '全国电炉开工率与利润回顾',
];

const MOODS = ['稳中偏强', '窄幅震荡', '以稳为主', '小幅回落', '止跌企稳'];

/** How the price of what a series is about has moved by that day. */
function mood(series: ReportSeries, day: number, span: number): string {
  const [product] = productsBy({ varietyId: series.varietyId });
  const change = quoteOf(product, day).price - quoteOf(product, day + span).price;
  if (!change) return MOODS[(series.id + day) % MOODS.length];
  return `${change > 0 ? '上涨' : '下跌'}${Math.abs(Number(change.toFixed(2)))}${product.unit}`;
}

const fullMonth = (date: string) => `${Number(date.slice(0, 4))}年${Number(date.slice(5, 7))}月`;

const daysOfYear = Array.from({ length: YEAR }, (_, day) => day);
const dateOf = (day: number) => daysAgo(day);
const isWeekday = (day: number, weekday: number) => new Date(dateOf(day)).getUTCDay() === weekday;
const FRIDAY = 5;

type Issue = { day: number; date: string; title: string };

/** What appeared within the last year at each pace, newest first. */
const ISSUES: Record<Period, (series: ReportSeries) => Issue[]> = {
  日报: (series) =>
    daysOfYear
      .filter((day) => tradingDays.includes(dateOf(day)))
      .map((day) => ({ day, date: dateOf(day), title: `${monthAndDay(day)}${series.title}：${mood(series, day, 1)}` })),
  周报: (series) =>
    daysOfYear
      .filter((day) => isWeekday(day, FRIDAY))
      .map((day) => ({
        day,
        date: `${dateOf(day + 4)}至${dateOf(day).slice(5)}`,
        title: `${monthAndDay(day)}${series.title}：本周${mood(series, day, 7)}`,
      })),
  月报: (series) =>
    daysOfYear
      .filter((day) => dateOf(day).endsWith('-02'))
      .map((day) => {
        const month = fullMonth(dateOf(day + 2));
        return { day, date: month, title: `${month}${series.title}：月内${mood(series, day + 2, 30)}` };
      }),
  年报: (series) =>
    daysOfYear
      .filter((day) => dateOf(day).endsWith('-01-15'))
      .map((day) => {
        const year = Number(dateOf(day).slice(0, 4)) - 1;
        return { day, date: `${year}年`, title: `${year}年${series.title}：全年回顾与展望` };
      }),
  专题: () =>
    STUDIES.map((title, index) => ({ day: index * 30 + 3, date: dateOf(index * 30 + 3), title: `专题研究：${title}` })),
};

/** Every report of the last year, newest first. */
export const reports: readonly Report[] = reportSeries
  .flatMap((series) =>
    ISSUES[series.period](series).map(({ day, ...issue }, index) => ({
      id: series.id * 1000 + index,
      series,
      day,
      ...issue,
      ...published(day, 540 + ((series.id * 37) % 480)),
    })),
  )
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

const byId = new Map(reports.map((report) => [String(report.id), report]));

export const findReport = (id: unknown) => byId.get(String(id));
