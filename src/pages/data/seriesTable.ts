import type { TrendSeries } from '@/components/chart/trendLayout';
import { listOf } from '@/services/http/paging';

export type SeriesCell = string | number | null;

/** Several series side by side. */
export type SeriesTable = {
  /** What the column of dates is called, then the names of the series. */
  title?: string[] | null;
  /** Newest first: a date, then the value of each series. */
  data?: SeriesCell[][] | null;
};

/** The colours of the series that a chart can hold, in the order of their columns. */
export const SERIES_COLORS = ['#ff0000', '#009900', '#ff00ff', '#0000ff'];

/** The server fills the gaps of a series with the number 0; a real one comes as a text. */
export const isEmptyCell = (cell: SeriesCell | undefined): boolean => cell === undefined || cell === null || cell === '' || cell === 0;

/** All rows are as long as the captions or the longest row, so that each value stands in the column of its series. */
export function rowsOf(table: SeriesTable): SeriesCell[][] {
  const rows = listOf<SeriesCell[]>(table.data).filter(Array.isArray);
  const captions = Array.isArray(table.title) ? table.title.length : 0;
  const length = rows.reduce((most, row) => Math.max(most, row.length), captions);
  return rows.map((row) => Array.from({ length }, (_, column) => row[column] ?? null));
}

/** The table from the oldest date to the newest, as charts take it. */
export function chartOf(table: SeriesTable): { dates: string[]; series: TrendSeries[] } {
  const rows = rowsOf(table).reverse();
  const columns = rows[0]?.slice(1).length ?? 0;
  return {
    dates: rows.map(([date]) => String(date ?? '')),
    series: SERIES_COLORS.slice(0, columns).map((color, order) => ({
      color,
      values: rows.map((row) => (isEmptyCell(row[order + 1]) ? null : row[order + 1])),
    })),
  };
}
