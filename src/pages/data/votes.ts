import { listOf } from '@/services/http/paging';

/** A choice in a vote. */
export type VoteItem = {
  itemID: number | string;
  voteID: number | string;
  itemTitle: string;
  /** How many have chosen it. */
  itemNumber?: number | string | null;
  color?: string | null;
  /** Whether the user has voted, for whichever choice. */
  isVoted?: boolean | null;
};

/** The choices of each topic. */
export type Votes = Record<string, VoteItem[]>;

export type VoteReply = {
  vote?: Votes | null;
  /** The web page that belongs to the votes, and what its section is called. */
  data?: string | null;
  title?: string | null;
};

export const TOPICS = ['钢厂运行', '市场预测'];

export const countOf = ({ itemNumber }: Pick<VoteItem, 'itemNumber'>): number => Math.max(parseInt(String(itemNumber), 10) || 0, 0);

/** The share of each choice in all votes, in per cent with at most one decimal. */
export function sharesOf(items: readonly Pick<VoteItem, 'itemNumber'>[]): number[] {
  const total = items.reduce((sum, item) => sum + countOf(item), 0);
  return items.map((item) => (total ? Number(((countOf(item) / total) * 100).toFixed(1)) : 0));
}

export const itemsOf = (votes: Votes | null | undefined, topic: string): VoteItem[] => listOf<VoteItem>(votes?.[topic]);
