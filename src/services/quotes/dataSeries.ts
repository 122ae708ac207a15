import { historyOf, openHistory } from './openHistory';
import type { PriceRow } from './quote';

/** A series of figures with its latest one, as cards show it. */
export type DataSeries = PriceRow & {
  unit?: string | null;
  /** The address of a small picture of its last values. */
  barChart?: string | null;
};

/** The user's channels, which some screens hand on to the one that sells them. */
export type ChannelLists = { showData?: unknown; moreData?: unknown; roleName?: string | null };

/** Visitors log in first, and those without the right are offered a membership. */
export function openDataSeries(series: DataSeries, { moreData, showData, roleName }: ChannelLists): void {
  openHistory(historyOf(series), {}, {
    needsLogin: true,
    right: series.role,
    offer: { data: { moreData, showData, roleName }, declineFirst: true },
  });
}
