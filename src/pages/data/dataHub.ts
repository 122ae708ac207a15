import { Path } from '@/components/chart/Path';
import { listOf } from '@/services/http/paging';

import type { InventoryItem } from './inventory';
import type { PolicyArticleRow } from './policyChannels';
import { countOf, type VoteItem, type Votes } from './votes';

type Id = number | string;

/** A price with all that is known of it. */
export type PriceCell = {
  productID: Id;
  city: string;
  dataTime?: string | null;
  priceStr?: Id | null;
  uad?: Id | null;
  diffName?: string | null;
  propValueStr?: string | null;
};

export type Arrival = { pid?: Id | null; diffName: string; priceStr?: Id | null; uad?: Id | null; datetime?: string | null };

/** What the data hub opens with; the order of the articles' categories and of the votes is the server's. */
export type TreasureHomeReply = {
  article?: Record<string, PolicyArticleRow[]> | null;
  data?: PriceCell[] | null;
  vote?: Votes | null;
  arrival?: Arrival[] | null;
  inventory?: InventoryItem[] | null;
};

/** The rows under the figures: each category, then its articles. */
export type HubRow = { section: string } | { article: PolicyArticleRow };

export const hubRows = (reply: TreasureHomeReply | null): HubRow[] =>
  Object.entries(reply?.article ?? {}).flatMap(([section, articles]): HubRow[] => [
    { section },
    ...listOf<PolicyArticleRow>(articles).map((article) => ({ article })),
  ]);

type VoteWedge = { title: string; /** With one decimal. */ percent: string; color: string; d: Path };

/** For choices that come without a colour. */
const SPARE_COLORS = ['#5470C6', '#91CC75', '#FAC858', '#EE6666', '#73C0DE', '#3BA272'];

/** The share of each choice as a piece of a disc, clockwise from the top; none of them when nobody has voted. */
export function voteWedges(items: readonly VoteItem[], radius: number): VoteWedge[] {
  const total = items.reduce((sum, item) => sum + countOf(item), 0);
  let turned = 0;
  return items.map((item, order) => {
    const part = total ? countOf(item) / total : 0;
    const from = turned;
    turned += part;
    return {
      title: item.itemTitle ?? '',
      percent: `${(part * 100).toFixed(1)}%`,
      color: item.color || SPARE_COLORS[order % SPARE_COLORS.length],
      d: part ? new Path().wedge(radius, radius, 0, radius, from, turned) : new Path(),
    };
  });
}
