import { HttpUtils } from '@/services/http/HttpUtils';
import { type Gate, whenAllowed } from '@/services/account/whenAllowed';

import type { PriceRow, QuoteFlags } from './quote';
import { starChanges } from './starChanges';

type Price = { price?: unknown; uad?: unknown };

/** What the price history needs to know of a product, or of what a mill pays. */
type HistorySubject =
  | (Price & QuoteFlags & { id?: number | string | null; item?: string | readonly string[] | null })
  | (Price & { factoryID: number | string; name: string });

type Place = {
  /** The market, which the star on the history screen names to the server. */
  id?: number | string;
  /** The market's channel. */
  pid?: number | string;
};

/** From a row of named properties to the history's subject; the title joins those that there are. */
export function historyOf(row: PriceRow, titles: readonly (keyof PriceRow)[] = ['shortName']): HistorySubject {
  const { pid: id, priceStr: price, uad, isConfig } = starChanges.applyTo(row.pid, row);
  const item = titles.map((title) => row[title]).filter(Boolean).join(',');
  return { id, item, price, uad, ...(isConfig === undefined ? null : { isConfig }) };
}

/**
 * Opens the price history, from any row in one tap:
 *
 *     openHistory(row, { id: marketId, pid: channelId });
 *     openHistory(historyOf(row), {}, { right: row.role, offer: { channel: pid } });
 */
export function openHistory(data: HistorySubject, place: Place = {}, gate: Gate = {}): void {
  whenAllowed(gate, () => HttpUtils.navigate('SpotHistoryTrendPage', { data, ...place }));
}
