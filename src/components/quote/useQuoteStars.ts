import { useCallback, useEffect, useRef, useState } from 'react';

import type { QuoteFlags } from '@/services/quotes/quote';
import { type StarOptions, toggleQuote } from '@/services/quotes/toggleQuote';

/**
 * The stars of a list whose rows come from the server. `starred` gives a row with its current flags, and
 * `tapStar` turns them; rows of a later answer bring their own.
 *
 *     const { starred, tapStar, isBusy } = useQuoteStars<PriceRow>(({ pid }) => pid);
 *     const row = starred(item);
 *     <QuoteStarRow isConfig={row.isConfig} onStar={() => tapStar(item)} … />
 */
export function useQuoteStars<Row extends QuoteFlags & object>(
  productOf: (row: Row) => number | string,
  options?: Omit<StarOptions, 'setBusy'>,
) {
  const [changed, setChanged] = useState<ReadonlyMap<Row, Row>>(new Map());
  const [isBusy, setBusy] = useState(false);
  const latest = useRef({ changed, productOf, options });
  useEffect(() => {
    latest.current = { changed, productOf, options };
  });

  const starred = useCallback((row: Row): Row => changed.get(row) ?? row, [changed]);
  const tapStar = useCallback((row: Row): void => {
    const { changed: now, ...given } = latest.current;
    const show = (flags: QuoteFlags) =>
      setChanged((rows) => new Map(rows).set(row, { ...row, ...flags }));
    toggleQuote(given.productOf(row), now.get(row) ?? row, show, { ...given.options, setBusy });
  }, []);
  return { starred, tapStar, isBusy };
}
