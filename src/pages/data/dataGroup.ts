import type { DataSeries } from '@/services/quotes/dataSeries';

type Id = number | string;

/** A category of data; its ids and flag select what is in it. */
export type DataNavTab = { name: string; mvnIds?: Id | null; hasChild?: boolean | null };

/** Series that belong together, with what their full list is asked for by. */
export type DataGroup = {
  name: string;
  mvnId?: Id | null;
  hasChild?: boolean | null;
  pattern?: Id | null;
  list?: DataSeries[] | null;
};

/** The older overview: groups of figures, and a text that can name whom to call. */
export type DataOverview = {
  title?: string | null;
  shuju?: { title: string; listData?: DataSeries[] | null }[] | null;
};

const WASTE_PAPER = 98;

/** The tab that a channel opens on: the last one of its name, and the first if there is none. */
export const firstTab = (tabs: readonly DataNavTab[], pid: unknown): number =>
  Number(pid) === WASTE_PAPER ? Math.max(0, tabs.findLastIndex(({ name }) => name === '废纸')) : 0;

/** A mobile, a fixed-line or a service number. */
const PHONE = /1[34578]\d{9}|0\d{2,3}-\d{7,8}|400-?\d{3}-?\d{4}/;

/** A text that names a phone number, as that number and what is said beside it. */
export function contactIn(title: unknown): { number: string; message: string } {
  const text = typeof title === 'string' ? title : '';
  const [number] = PHONE.exec(text) ?? [''];
  return { number, message: number ? text.replace(number, '').trim() : '' };
}
