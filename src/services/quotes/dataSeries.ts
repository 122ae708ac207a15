import { historyOf, openHistory } from './openHistory';
import type { PriceRow } from './quote';

/** A series of figures with its latest one, as cards show it. */
export type DataSeries = PriceRow & {
  unit?: string | null;
  /** The address of a small picture of its last values. */
  barChart?: string | null;
};

/** What some screens hand on to the one that sells channels: those of the user, and the one that is lacking. */
export type ChannelLists = {
  showData?: unknown;
  moreData?: unknown;
  roleName?: string | null;
  guessVid?: { id: number | string };
};

/** Visitors log in first, and those without the right are offered a membership. */
export function openDataSeries(series: DataSeries, lists: ChannelLists): void {
  openHistory(historyOf(series), {}, {
    needsLogin: true,
    right: series.role,
    offer: { data: lists, declineFirst: true },
  });
}
