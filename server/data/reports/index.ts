import { daysAgo, daysOfTrade, endsMonth, endsWeek, hasCome, publishedOn } from '../calendar';
import { productsBy } from '../commodities';
import { marketChange, movedBy } from '../marketMoves';
import { type Period, reportSeries, type ReportSeries } from './series';

export { findSeries, reportChannels, reportSeries } from './series';
export type { ReportSeries } from './series';

/** One issue of a series. */
export type Report = {
  id: number;
  series: ReportSeries;
  title: string;
  /** The day, or the span of time, that it is about. */
  date: string;
  day: number;
  /** When it came out: a clock time for today's. */
  time: string;
  updateTime: string;
};

/** The working days of a year and a month, as days before today. */
const days = daysOfTrade(270);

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

type Issue = Pick<Report, 'day' | 'title' | 'date'>;

/** "2026年12月" */
const monthNamed = (day: number) => {
  const [year, month] = daysAgo(day).split('-').map(Number);
  return `${year}年${month}月`;
};

/** A report comes out on each of these days, on what has changed since the one before. */
const regularly =
  (isDue: (day: number) => boolean, issueOf: (series: ReportSeries, moved: string, day: number, before: number) => Omit<Issue, 'day'>) =>
  (series: ReportSeries): Issue[] => {
    const products = productsBy({ varietyId: series.varietyId });
    const due = days.filter(isDue);
    return due.slice(0, -1).map((day, index) => {
      const before = due[index + 1];
      return { day, ...issueOf(series, movedBy(marketChange(products, day, before - day), products[0].unit), day, before) };
    });
  };

/** What appeared within the last year at each pace, newest first. */
const ISSUES: Record<Period, (series: ReportSeries) => Issue[]> = {
  日报: regularly(
    () => true,
    ({ title }, moved, day) => ({ title: `${title}：${moved}`, date: daysAgo(day) }),
  ),
  周报: regularly(endsWeek, ({ title }, moved, day, before) => {
    const first = days.findLast((one) => one < before)!;
    return { title: `${title}：本周${moved}`, date: daysAgo(first) + (first === day ? '' : `至${daysAgo(day).slice(5)}`) };
  }),
  月报: regularly(endsMonth, ({ title }, moved, day) => ({ title: `${title}：月内${moved}`, date: monthNamed(day) })),
  // On the last year, at the end of January.
  年报: ({ title }) => {
    const day = days.find((one) => endsMonth(one) && daysAgo(one).slice(5, 7) === '01')!;
    return [{ day, title: `${title}：全年回顾与展望`, date: `${Number(daysAgo(day).slice(0, 4)) - 1}年` }];
  },
  专题: () =>
    STUDIES.map((title, index) => {
      const day = days[index * 20 + 2];
      return { day, title: `专题研究：${title}`, date: daysAgo(day) };
    }),
};

/** Each series has its hour. */
const clockOf = ({ id }: ReportSeries) => 540 + ((id * 37) % 480);

/** Every report of the last year, newest first. */
export const reports: readonly Report[] = reportSeries
  .flatMap((series) =>
    ISSUES[series.period](series).map((issue, index) => ({ id: series.id * 1000 + index, series, ...issue })),
  )
  .filter(({ series, day }) => hasCome(day, clockOf(series)))
  .map((report) => ({ ...report, ...publishedOn(report.day, clockOf(report.series)) }))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

const byId = new Map(reports.map((report) => [String(report.id), report]));

export const findReport = (id: unknown) => byId.get(String(id));
