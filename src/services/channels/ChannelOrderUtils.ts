type Identified = { id: number | string };

export type ChannelItem = Identified & { text: string };

/** The user's channels, the others, and the name of the user's membership. */
export type ChannelNavigation = {
  showData?: ChannelItem[] | null;
  moreData?: ChannelItem[] | null;
  roleName?: string | null;
};

/** Channels in an order of their own: their ids, and the channels themselves. */
export type ChannelOrder<Item extends Identified = ChannelItem> = { indexArray: Identified[]; dataArray: Item[] };

/** Channels in the order that their user gave them. */
export const ChannelOrderUtils = {
  /** The server's channels in a saved order, those that it lacks at the end; null when there are none. */
  getSortArray<Item extends Identified>(
    channels?: readonly Item[] | null,
    order?: readonly Identified[] | null,
  ): readonly Item[] | null {
    if (!channels?.length) return null;
    if (!order?.length) return channels;
    const changed = ChannelOrderUtils.diff(channels, order);
    const isNewOrGone = ({ id }: Identified) => changed.some((other) => other.id === id);
    const kept = order.filter((channel) => !isNewOrGone(channel));
    return [
      ...kept.flatMap(({ id }) => channels.find((channel) => channel.id === id) ?? []),
      ...channels.filter(isNewOrGone),
    ];
  },

  /** The ids that only the first list has, and then those that only the second has. */
  diff(one: readonly Identified[], other: readonly Identified[]): Identified[] {
    const missing = (from: readonly Identified[]) => (channel: Identified) => !from.some(({ id }) => id === channel.id);
    return [...one.filter(missing(other)), ...other.filter(missing(one))].map(({ id }) => ({ id }));
  },

  /**
   * The order that dragging has left. `places` are the channels' former places, written as texts; null
   * when there are none, or when one of them is no channel's.
   */
  toArray<Item extends Identified>(
    places: readonly string[] | null | undefined,
    channels: readonly Item[],
  ): ChannelOrder<Item> | null {
    const dataArray = (places ?? []).map((place) => channels[Number(place)]);
    if (!dataArray.length || dataArray.includes(undefined as unknown as Item)) return null;
    return { indexArray: dataArray.map(({ id }) => ({ id })), dataArray };
  },
};
