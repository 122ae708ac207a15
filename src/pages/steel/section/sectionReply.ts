import type { PriceRow } from '@/services/quotes/quote';

/** A mill at the head of a section; one without an id has no page of its own. */
export type SectionMill = { id?: number | string | null; name?: string | null; logo?: string | null };

export type SectionPrice = Partial<PriceRow> & { name: string };

/** The answer of each action that names a section's tabs. */
export type SectionNavigationReply = {
  /** The tabs, in their order. */
  navigation: { category: string }[];
  factory?: SectionMill[] | null;
  price?: SectionPrice[] | null;
  price2?: SectionPrice[] | null;
  channel?: { channelName: string }[] | null;
  topText?: { title?: string | null; text?: { priceStr: string }[] | null } | null;
};

/** What the section puts first: its mills, or else its prices. */
export const leadingRows = ({ factory, price }: SectionNavigationReply) => factory ?? price;
