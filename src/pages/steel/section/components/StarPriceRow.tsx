/*
 * Shows one price with its star and opens the price's history on a tap. The list owns the stars
 * and hands them in through `stars`, so this row keeps no state of its own.
 */
import { QuoteStarRow } from '@/components/quote/QuoteStarRow';
import type { useQuoteStars } from '@/components/quote/useQuoteStars';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';

export type PriceStars = ReturnType<typeof useQuoteStars<PriceRow>>;

type Props = {
  row: PriceRow;
  subTitle?: string | null;
  stars: PriceStars;
  /** The section whose membership opens the histories. */
  pid?: number | string | null;
};

/** The price of a city with its star; a tap opens its history. */
export function StarPriceRow({ row: item, subTitle, stars: { starred, tapStar }, pid }: Props) {
  // Everything shown or opened comes from the row that `starred` returns, while `tapStar` gets the
  // list's own `item` back.
  const row = starred(item);
  // The history's subject is built from these three fields; the title below uses only the place
  // and the name.
  const subject = historyOf(row, ['specification', 'name', 'originPlace']);
  return (
    <ZVTouchableOpacity
      testID="section-row"
      activeOpacity={0.7}
      onPress={() => openHistory(subject, {}, { right: row.role, offer: { channel: pid ?? '' } })}
    >
      <QuoteStarRow
        title={[row.originPlace, row.name].filter(Boolean).join(' ')}
        subTitle={subTitle}
        price={row.priceStr}
        uad={row.uad}
        time={row.dateTime}
        isConfig={row.isConfig}
        onStar={() => tapStar(item)}
      />
    </ZVTouchableOpacity>
  );
}
