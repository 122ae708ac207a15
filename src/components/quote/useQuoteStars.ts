import { useCallback, useEffect, useRef, useState } from 'react';

import type { QuoteFlags } from '@/services/quotes/quote';
import { starChanges } from '@/services/quotes/starChanges';
import { type StarOptions, toggleQuote } from '@/services/quotes/toggleQuote';
import { useObserved } from '@/services/state/Observed';

/**
 * The stars of a list whose rows come from the server. `starred` gives a row with its current flags, and
 * `tapStar` turns them. A star that was turned stays so when the list loads again meanwhile.
 *
 *     const { starred, tapStar, isBusy } = useQuoteStars<PriceRow>(({ pid }) => pid);
 *     const row = starred(item);
 *     <QuoteStarRow isConfig={row.isConfig} onStar={() => tapStar(item)} … />
 */
export function useQuoteStars<Row extends QuoteFlags & object>(
  productOf: (row: Row) => number | string,
  options?: Omit<StarOptions, 'setBusy'>,
) {
  useObserved(starChanges);
  const [isBusy, setBusy] = useState(false);
  const latest = useRef({ productOf, options });
  useEffect(() => {
    latest.current = { productOf, options };
  });

  const starred = (row: Row): Row => starChanges.applyTo(productOf(row), row);
  const tapStar = useCallback((row: Row): void => {
    const { productOf: idOf, options: given } = latest.current;
    const product = idOf(row);
    toggleQuote(product, starChanges.applyTo(product, row), () => {}, { ...given, setBusy });
  }, []);
  return { starred, tapStar, isBusy };
}
