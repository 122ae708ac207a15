import type { DisposalTier, Tier } from '@/services/payment/tiers';

export type DisposalTierReply = {
  list: DisposalTier[];
  /** The user's membership so far. */
  roleName: string;
};

/** How many rights each level of the membership brings. */
const RIGHT_COUNTS: Record<string, number> = {
  普通会员: 15,
  标准会员: 18,
  旗舰会员: 21,
  钻石会员: 29,
  尊享会员: 30,
};

export const rightCountOf = (title: string): number => (Object.hasOwn(RIGHT_COUNTS, title) ? RIGHT_COUNTS[title] : 15);

/** The levels before the server has told their prices. */
export const tiersWithoutPrices: readonly Tier[] = Object.keys(RIGHT_COUNTS).map((title) => ({ vid: -1, title, price: [] }));
