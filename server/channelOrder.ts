import type { Account } from './accounts';
import { channels as allChannels } from './data/commodities';
import { type Channel, channels, moreChannels } from './data/home/channels';
import { hasRight } from './rights';

/** The ids of each account's channels in the order that it gave them, while the server runs. */
const orders = new Map<number, string[]>();

/** Keeps the order of channels, told as "21,9,52". */
export function saveOrder(account: Account, ids: unknown): void {
  orders.set(account.id, String(ids ?? '').split(',').filter(Boolean));
}

/** The channels in their owner's order; those that the order doesn't name stay where they are. */
export function inOwnOrder<Item extends { id: number }>(account: Account | undefined, items: readonly Item[]): Item[] {
  const order = (account && orders.get(account.id)) ?? [];
  const isSorted = ({ id }: Item) => order.includes(String(id));
  const sorted = order.flatMap((id) => items.find((item) => String(item.id) === id) ?? []);
  return items.map((item) => (isSorted(item) ? sorted.shift()! : item));
}

/** The tabs of the home tab: those of everybody, and the further channels that the user has bought. */
export function homeChannels(account: Account | undefined): { showData: Channel[]; moreData: Channel[] } {
  const isBought = ({ id }: Channel) => hasRight(account, 'channel', id);
  const known = new Set([...channels, ...moreChannels].map(({ id }) => id));
  const others = [
    ...moreChannels,
    ...allChannels.filter(({ id }) => !known.has(id)).map(({ id, name }) => ({ id, text: name })),
  ];
  const bought = others.filter(isBought);
  return {
    showData: inOwnOrder(account, [...channels, ...bought]),
    moreData: others.filter((channel) => !bought.includes(channel)),
  };
}
