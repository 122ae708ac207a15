import type { SupplyDemandPost } from '../../src/components/market/SupplyDemandRowView';
import { daysAgo } from './calendar';
import { goodsSources, type GoodsSource } from './goodsSources';

/** The channels whose goods each kind of note is about. */
const CHANNELS: Record<string, readonly number[]> = { 1: [21, 2706], 2: [486], 3: [20] };

/** Offers of scrap steel (1), stainless (2) or non-ferrous scrap (3). */
export const scrapOffers = (kind: unknown) =>
  goodsSources.filter(({ channelId }) => CHANNELS[String(kind)]?.includes(channelId));

/** What a list shows of it: the clock time of what was published today, and else the date. */
export const noteRow = (source: GoodsSource): SupplyDemandPost => ({
  id: source.id,
  note: source.content,
  firstPhoto: source.photos[0],
  province: source.company.province,
  city: source.company.city,
  datetime: source.updateTime.startsWith(daysAgo(0)) ? source.updateTime.slice(11) : source.updateTime.slice(0, 10),
});
