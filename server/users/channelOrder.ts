import { type Account, ON_TRIAL } from './accounts';
import { channels as allChannels, findChannel } from '../data/commodities';
import { type Channel, channels, moreChannels } from '../data/home/channels';
import { tradingSection } from '../data/sectionNews';
import { owns, purchasesOf, roleName } from '../memberships/rights';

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

const isCommodity = ({ id }: Channel) => findChannel(tradingSection(id)) !== undefined;
const others = [
  ...moreChannels,
  ...allChannels
    .filter(({ id }) => ![...channels, ...moreChannels].some((known) => known.id === id))
    .map(({ id, name }) => ({ id, text: name })),
];

type ChannelLists = { showData: Channel[]; moreData: Channel[]; roleName: string };

/** The app lets a member only renew the channels shown, so whoever lacks one is not called a member here. */
export function channelRole(account: Account | undefined): string {
  const lacksOne = account && allChannels.some(({ id }) => !owns(account, 'channel', id));
  return lacksOne ? '试用会员' : roleName(account);
}

/** The tabs of the home tab. Those on trial have fewer of them, and what they have bought. */
export function homeChannels(account: Account | undefined): ChannelLists {
  const isOpen = (channel: Channel) =>
    isCommodity(channel) && (account?.roleID !== ON_TRIAL || purchasesOf(account, 'channel').includes(String(channel.id)));
  return {
    showData: inOwnOrder(account, [...channels, ...others.filter(isOpen)]),
    moreData: others.filter((channel) => !isOpen(channel)),
    roleName: channelRole(account),
  };
}

/** The same lists with nothing but the channels that have prices, which are those on sale. */
export function commodityChannels(account: Account | undefined): ChannelLists {
  const { showData, moreData, ...role } = homeChannels(account);
  const hasPrices = ({ id }: Channel) => findChannel(id) !== undefined;
  return { showData: showData.filter(hasPrices), moreData: moreData.filter(hasPrices), ...role };
}
