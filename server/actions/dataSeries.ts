import type { DataModelRow, ModelNavigation, PkItem } from '../../src/pages/data/dataModel';
import type { InventoryItem } from '../../src/pages/data/inventory';
import type { SeriesCell, SeriesTable } from '../../src/pages/data/seriesTable';
import { type Actions, Failure } from '../action';
import { changeText, CLOSED, quoteTime } from '../data/prices';
import { catalogue, findSeries, latestOf, readingsOf, type Series } from '../data/series';
import { maySeePrice, needRight } from '../memberships/prices';
import type { Session } from '../http/session';

/** What each user compares, in the order in which it was chosen; visitors count by their phone. */
const comparisons = new Map<string, Series[]>();
const ownerOf = ({ accountId, id }: Session) => String(accountId ?? id);
const comparisonOf = (session: Session) => comparisons.get(ownerOf(session)) ?? [];

const pkItem = ({ id, name }: Series): PkItem => ({ productID: id, productName: name });

const idsOf = (pid: unknown) => String(pid ?? '').split(',');

/** A filter with an entry for all, then one for each value that a field of the series has. */
const menuOf = (name: 'group' | 'region', all: string) => ({
  name,
  values: [all, ...new Set(catalogue.map((series) => series[name]))].map((text, id) => ({ text, id: id ? text : 0 })),
});

const maySee = ({ daily }: Series, session: Session) => !daily || maySeePrice(daily, session);

/** A value of a series as the user may see it: some are prices, which lists of quotes close. */
export const valueFor = (series: Series, value: number, session: Session) => (maySee(series, session) ? value : CLOSED);

/** When the latest value of a series came out. */
const timeOf = (series: Series, date: string) => (series.daily ? quoteTime(series.daily, { date }) : date);

/** The stocks that the hub watches, by where the mills stand. */
export const inventories = (): InventoryItem[] =>
  catalogue
    .filter(({ group, region }) => group === '废钢库存' && region !== '全国')
    .map((series) => {
      const { date, value, change } = latestOf(series);
      return { pid: series.id, webName: `${series.region}钢厂`, priceStr: String(value), uad: change, datetime: timeOf(series, date) };
    });

/** Series side by side; where one has no value on a day, its cell stays empty. */
function tableOf(series: readonly Series[]): SeriesTable {
  const rows = new Map<string, SeriesCell[]>();
  series.forEach((one, column) => {
    for (const { date, value } of readingsOf(one)) {
      const row = rows.get(date) ?? [date, ...series.map(() => '')];
      // A text, since the app takes the number 0 for a gap.
      row[column + 1] = String(value);
      rows.set(date, row);
    }
  });
  const data = [...rows.values()].sort(([one], [other]) => String(other).localeCompare(String(one)));
  return { title: ['日期', ...series.map(({ name }) => name)], data };
}

export const dataSeriesActions: Actions = {
  'treasure/queryQuoteDataType.do': ({ pid }, session): SeriesTable => {
    const series = idsOf(pid).flatMap((id) => findSeries(id) ?? []);
    needRight(series.every((one) => maySee(one, session)), session);
    return tableOf(series);
  },

  'treasure/queryInventory.do': inventories,

  'treasure/navigation.do': (_body, session): ModelNavigation => ({
    variety: [menuOf('group', '全部品种'), menuOf('region', '全部地区')],
    pk: comparisonOf(session).map(pkItem),
  }),

  'treasure/queryData.do': ({ filter }, session): DataModelRow[] =>
    catalogue
      .filter(({ group, region }) => [[filter?.group, group], [filter?.region, region]].every(([wanted, own]) => !wanted || wanted === own))
      .map((series) => {
        const { date, value, change } = latestOf(series);
        return {
          productID: series.id,
          mainName: `${series.name}（${series.unit}）`,
          lastPrice: valueFor(series, value, session),
          lastUAD: changeText(change),
          updateTime: timeOf(series, date),
        };
      }),

  'treasure/saveDataType.do': ({ productID }, session): PkItem => {
    const series = findSeries(productID);
    if (!series) throw new Failure('该数据不存在或已下线');
    const others = comparisonOf(session).filter((one) => one !== series);
    comparisons.set(ownerOf(session), [...others, series]);
    return pkItem(series);
  },

  'treasure/deleteDataType.do': ({ pid }, session): string => {
    const ids = idsOf(pid);
    comparisons.set(ownerOf(session), comparisonOf(session).filter(({ id }) => !ids.includes(String(id))));
    return '删除成功';
  },
};
