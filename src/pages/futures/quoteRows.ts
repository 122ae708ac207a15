import { changeDecimal, candyNumTxtByKey } from '@/services/futures/numbers';
import { type FuturesQuote, futuresFigure } from '@/services/futures/quote';

import type { QuoteCell } from './components/QuoteTable';

type FigureModes = { isPercent: boolean; isPosition: boolean };

/** Quotes stand through so many polls in a row that bring none; older ones must not pass for live. */
export const MOST_MISSED_POLLS = 2;

/** What a row is known by from one reply to the next. */
export const quoteKey = ({ symbol, name }: Pick<FuturesQuote, 'symbol' | 'name'>) => String(symbol || name);

/** Remembers the latest prices and finds those that have changed since the reply before. */
export class PriceMemory {
  private readonly prices = new Map<string, unknown>();

  /** The keys of the quotes whose price differs from the one seen last; a new quote has not changed. */
  changed(quotes: readonly FuturesQuote[]): Set<string> {
    const changed = new Set<string>();
    for (const quote of quotes) {
      const key = quoteKey(quote);
      const price = quote.trade || quote.last;
      if (this.prices.has(key) && this.prices.get(key) !== price) changed.add(key);
      this.prices.set(key, price);
    }
    return changed;
  }
}

/** The latest price, its change and a quantity. */
export function quoteCells(quote: FuturesQuote, { isPercent, isPosition }: FigureModes, isNew: boolean): QuoteCell[] {
  // A contract that has not opened today has no change.
  const { price, changes, color } = futuresFigure({ ...quote, open: quote.open || undefined });
  return [
    { text: price, color, isNew },
    { text: changes[isPercent ? 1 : 0], color, isNew },
    { text: candyNumTxtByKey(quote, isPosition ? 'position' : 'volume') },
  ];
}

/** Whether there is a price from which a minute line could be drawn. */
export const isQuoted = ({ trade, last }: FuturesQuote): boolean => Boolean(changeDecimal(trade || last, 4));
