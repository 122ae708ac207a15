import type { SupplyDemandPost } from '../../src/components/market/SupplyDemandRowView';
import { daysAgo } from './calendar';
import { goodsSources, type GoodsSource } from './goodsSources';

/** The channels whose goods each kind of note is about. */
const CHANNELS: Record<string, readonly number[]> = { 1: [21, 2706], 2: [486], 3: [20] };

/** Some of those who publish look for such goods. */
export const isWanted = ({ id }: GoodsSource) => id % 3 === 0;

export const noteOf = (source: GoodsSource) => (isWanted(source) ? `求购：${source.content}` : source.content);

/** Offers of scrap steel (1), stainless (2) or non-ferrous scrap (3). */
export const scrapOffers = (kind: unknown) =>
  goodsSources.filter((source) => CHANNELS[String(kind)]?.includes(source.channelId) && !isWanted(source));

/** What a list shows of it: the clock time of what was published today, and else the date. */
export const noteRow = (source: GoodsSource): SupplyDemandPost => ({
  id: source.id,
  note: noteOf(source),
  firstPhoto: source.photos[0],
  province: source.company.province,
  city: source.company.city,
  datetime: source.updateTime.startsWith(daysAgo(0)) ? source.updateTime.slice(11) : source.updateTime.slice(0, 10),
});
