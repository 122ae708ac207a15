import { listOf } from '@/services/http/paging';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';

import type { DisposalAd, DisposalModuleItem } from '../disposalIndex';

/** A merchant's place in the promotion carousel. */
export type DisposalPromotionItem = { imgUrl: string; text?: string | null; linkUrl?: string | null; showTitleBar?: boolean };

/** A way into the board. */
type OlderModuleItem = { logo?: string | null; name: string; url: string; showTitlebar?: boolean; isRole?: boolean };

/** What the older home of the disposal board shows. */
export type OlderIndexReply = {
  adTop?: DisposalAd[] | null;
  /** In pages of two. */
  adCenter?: DisposalPromotionItem[][] | null;
  module?: OlderModuleItem[] | null;
  list?: Pick<OldDisposalRow, 'id' | 'title' | 'time'>[] | null;
  keyword?: string[] | null;
  role?: string | null;
};

/** The entries as the newer home has them; null without any. That home keeps icons of its own in the same store. */
export function olderModulesIn(value: unknown): DisposalModuleItem[] | null {
  const entries = listOf<OlderModuleItem>(value).filter((entry) => entry?.name && entry.url);
  if (!entries.length) return null;
  return entries.map(({ logo, name, url, ...rest }) => ({ ...rest, pLogo: logo ?? undefined, pName: name, pURL: url }));
}

/** The pages that can be drawn; the newer home keeps ads without pages in the same place. */
export const promotionsIn = (value: unknown): DisposalPromotionItem[][] =>
  listOf(value)
    .map((page) => listOf<DisposalPromotionItem>(page))
    .filter((page) => page.length > 0);

/** Each listing once, where it stands first. */
export function withoutRepeats<Row extends { id: unknown }>(rows: readonly Row[]): Row[] {
  const seen = new Set<unknown>();
  return rows.filter(({ id }) => !seen.has(id) && seen.add(id));
}
