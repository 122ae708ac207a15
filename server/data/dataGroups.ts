import { channels } from './commodities';
import { type QuotedPrice, quotedPrices } from './quotedPrices';

export type SeriesGroup = { id: number; channelId: number; name: string; series: readonly QuotedPrice[] };

const FIRST_ID = 961_001;
const COUNTED = ['库存', '开工率', '出货量', '利润', '成交量'];

const prices = channels.flatMap(({ id: channelId, varieties }) =>
  varieties.map(
    ({ id, name }): SeriesGroup => ({
      // The home tab knows the group by the variety's id.
      id,
      channelId,
      name: `${name}价格`,
      series: quotedPrices.filter(({ market }) => market?.variety.id === id),
    }),
  ),
);

const counts = channels.flatMap(({ id: channelId }, place) =>
  COUNTED.map(
    (kind, index): SeriesGroup => ({
      id: FIRST_ID + place * COUNTED.length + index,
      channelId,
      name: kind,
      series: quotedPrices.filter((price) => price.channelId === channelId && price.priceType === kind),
    }),
  ),
);

/** What is known of each section of the trade: its prices by variety, then its stocks, rates, sales and profits. */
const seriesGroups: readonly SeriesGroup[] = [...prices, ...counts].filter(({ series }) => series.length);

export const groupsOfChannel = (channelId: number) => seriesGroups.filter((group) => group.channelId === channelId);

/** The groups that a request names by their ids, joined by commas. */
export function groupsNamed(ids: unknown): SeriesGroup[] {
  const wanted = String(ids ?? '').split(',');
  return seriesGroups.filter(({ id }) => wanted.includes(String(id)));
}
