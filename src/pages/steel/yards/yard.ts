import type { FilterEntry } from '@/components/filters/entries';
import type { MenuQuery } from '@/components/filters/SearchMenuBase';
import type { BasePage } from '@/components/screen/BasePage';
import type { ScrapBase } from '@/services/market/scrapBase';

import type { BaseParams, Contact } from '../bases/base';

/** A menu's entry, which the directories of bases and yards are opened with. */
export type YardParams = {
  id?: number | string;
  /** The section. */
  pid?: number | string;
  pName?: string | null;
  /** The province or city that is chosen at first. */
  subscription?: string | null;
};

export type YardRow = ScrapBase & { list?: Contact[] | null };

/** What a directory is searched by. Each report of its search bar makes a new one. */
export type Selection = { province?: string; city?: string; keyword: string };

export const selectionOf = ({ left, right, keyword }: MenuQuery<object>): Selection => ({
  province: (left as FilterEntry | undefined)?.text,
  city: right?.text,
  keyword,
});

export type Menu = { text: string; values: { text: string }[] }[];

const SCRAP_BASES = 9;
const MAKERS = 27;
const KINDS_OF_APPLICATION: Record<number, number> = { [SCRAP_BASES]: 1, [MAKERS]: 10 };

/** The bar's way into the directory, for those that take applications. */
export function joinItem(page: BasePage, id: number): { rightItemTitle?: string; rightItemFunc?(): void } {
  const type = KINDS_OF_APPLICATION[id];
  if (!type) return {};
  return {
    rightItemTitle: '申请加入',
    rightItemFunc: () => page.navigateWithHorizontal('SteelScrapBasePublishPage', { type }),
  };
}

type Opening = { row: ScrapBase; index: number; pid?: number | string; refresh(): void };

/** Opens a base; a change of the follow there loads the list anew. */
export function openBase(page: BasePage, isNewLayout: boolean, { row, index, pid, refresh }: Opening): void {
  const params: BaseParams = { corpID: row.corpID, pid, index, callback: refresh };
  page.navigateWithHorizontal(isNewLayout ? 'SteelScrapBaseDetailPageNew' : 'SteelScrapBaseDetailPage', params);
}
