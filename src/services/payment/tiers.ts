import { listOf } from '@/services/http/paging';

import { type PayPriceOption, pricesIn } from './prices';

/** One level of a membership, with what it costs by the year. */
export type DisposalTier = {
  /** The right that is ordered. */
  vid: number;
  title: string;
  price: PayPriceOption[];
};

/** A price with its place among those that the server has sent, from 1 on. */
type TierPlan = PayPriceOption & { position: number };

/** The levels in a reply that can be told apart, each with the prices that can be charged. */
export const tiersIn = (rows: unknown) =>
  listOf<DisposalTier>(rows)
    .filter(({ vid, title }) => vid && title)
    .map(({ vid, title, price }) => {
      const plans = listOf<PayPriceOption>(price).map((plan, index) => ({ ...plan, position: index + 1 }));
      return { vid, title, price: pricesIn<TierPlan>(plans) };
    });

export type Tier = ReturnType<typeof tiersIn>[number];
