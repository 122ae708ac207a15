import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

/** What the companies of a section can be filtered by, beside their province. */
export type CompanyFilters = {
  channel?: { channelName: string; channelID: number }[] | null;
  category?: { categoryName: string; categoryID: number }[] | null;
};

type Choice = { text: string; value?: number | string };

/** A column of the filter menu; `field` carries the choice in requests. */
export type CompanyFilter = { field: 'channelID' | 'categoryID' | 'provice'; caption: string; values: Choice[] };

const ALL: Choice = { text: '全部' };

const COLUMNS: Record<CompanyFilter['field'], { caption: string; choices(reply: CompanyFilters): Choice[] }> = {
  channelID: {
    caption: '品种',
    choices: ({ channel }) =>
      listOf<any>(channel).map(({ channelName, channelID }) => ({ text: channelName, value: channelID })),
  },
  categoryID: {
    caption: '类型',
    choices: ({ category }) =>
      listOf<any>(category).map(({ categoryName, categoryID }) => ({ text: categoryName, value: categoryID })),
  },
  // The server's own spelling.
  provice: {
    caption: '省份',
    choices: () => globals.area.map(({ name }) => ({ text: name, value: name })),
  },
};

export function companyFilters(fields: readonly CompanyFilter['field'][], reply?: CompanyFilters | null): CompanyFilter[] {
  return fields.map((field) => {
    const { caption, choices } = COLUMNS[field];
    return { field, caption, values: [ALL, ...choices(reply ?? {})] };
  });
}
