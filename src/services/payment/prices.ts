import { Compute } from '@/services/values/Compute';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { Observed } from '@/services/state/Observed';

/** What a membership costs for a time: the full price, and the one to pay. */
export type PayPriceOption = { longTime: number; costPrice: number; specialPrice: number };

/** The prices in a reply that can be charged; without a full price they count as such themselves. */
export const pricesIn = <Option extends PayPriceOption>(rows: unknown): Option[] =>
  listOf<Option>(rows)
    .filter(({ longTime, specialPrice }) => Number(longTime) > 0 && Number(specialPrice) > 0)
    .map((option) => ({ ...option, costPrice: option.costPrice ?? option.specialPrice }));

export const isDiscounted = ({ costPrice, specialPrice }: PayPriceOption) =>
  Number(costPrice) !== Number(specialPrice);

/** What is saved against the full price. */
export const savingOf = ({ costPrice, specialPrice }: PayPriceOption) =>
  Compute.reduceAdd([costPrice, -specialPrice]) ?? 0;

type Prices = {
  /** The prices on show; they may still be those of an earlier choice. */
  options: readonly PayPriceOption[] | null;
  /** The ids that they are for, joined by ",". */
  rightID: string | null;
};

/** The server's prices for what the user has chosen. */
export class ChoicePrices extends Observed<Prices> {
  constructor(
    private readonly requests: ScreenRequests,
    private readonly action = 'corp/queryZelvoPayMoney.do',
    options: readonly PayPriceOption[] | null = null,
  ) {
    super({ options, rightID: null });
  }

  /** The prices on show stay until others arrive. */
  query(rightID: string): void {
    const take = (rows: unknown) => this.change({ options: pricesIn(rows), rightID });
    this.requests.load(this.action, { rightID }, take, { keepsContent: true });
  }

  /** A price that may be charged for that choice; none while the prices on show are for another one. */
  priceFor(rightID: string, index: number): PayPriceOption | undefined {
    return rightID === this.state.rightID ? this.state.options?.[index] : undefined;
  }
}
