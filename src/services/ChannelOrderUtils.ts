type Channel = { id: number | string };

/** Channels in the order that their user gave them. */
export const ChannelOrderUtils = {
  /** The server's channels in a saved order, those that it lacks at the end; null when there are none. */
  getSortArray<Item extends Channel>(
    channels?: readonly Item[] | null,
    order?: readonly Channel[] | null,
  ): readonly Item[] | null {
    if (!channels?.length) return null;
    if (!order?.length) return channels;
    const known = order.flatMap(({ id }) => channels.find((channel) => channel.id === id) ?? []);
    return [...known, ...channels.filter((channel) => !known.includes(channel))];
  },
};
