import { listOf } from '@/services/http/paging';

/** A price of the resource market. Whatever else it holds goes on to its history. */
export type ResourcePrice = {
  /** The product. */
  pid: number | string;
  diffName?: string | null;
  priceStr?: string | number | null;
  uad?: string | number | null;
  lastTime?: string | null;
};

export type ResourceGroup = {
  text?: string | null;
  /** Set for those who may see the prices. */
  roleID?: number | string | boolean | null;
  mobileProductPrice?: ResourcePrice[] | null;
};

/** A group with the time that most of its prices are of; only the others keep a time of their own. */
export type TimedGroup = Omit<ResourceGroup, 'mobileProductPrice'> & { time?: string; prices: ResourcePrice[] };

export function withTime({ mobileProductPrice, ...group }: ResourceGroup): TimedGroup {
  const prices = listOf<ResourcePrice>(mobileProductPrice);
  const counts = new Map<string | undefined, number>();
  for (const { lastTime } of prices) {
    const time = lastTime ?? undefined;
    counts.set(time, (counts.get(time) ?? 0) + 1);
  }
  // Sorting keeps the order of those that stand equally often.
  const [time] = [...counts].sort(([, one], [, other]) => other - one)[0] ?? [];
  return {
    ...group,
    time,
    prices: prices.map((price) => (price.lastTime === time ? { ...price, lastTime: undefined } : price)),
  };
}
