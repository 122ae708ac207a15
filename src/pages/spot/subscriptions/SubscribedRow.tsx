/*
 * Draws one subscribed price as a row with a star, where a press on the row hands over the whole
 * price and the star just its id.
 */
import { QuoteStarRow } from '@/components/quote/QuoteStarRow';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { optimizeTxt } from '@/services/CommonUtils';
import type { QuoteRow } from '@/services/quotes/quote';

type Props = {
  row: QuoteRow;
  onPress(row: QuoteRow): void;
  onStar(product: number | string): void;
};

/** A price that the user has subscribed to; one without texts can't be told from others and is left out. */
export function SubscribedRow({ row, onPress, onStar }: Props) {
  if (!row.item?.length) return null;
  // Of the texts A, B, C, D, E the title becomes "A B" and the subtitle "C D"; E isn't shown.
  const [title, title1, ...details] = row.item.map(optimizeTxt);
  // Empty texts are dropped first, so that they leave no stray spaces.
  const join = (texts: readonly unknown[]) => texts.filter(Boolean).join(' ');
  return (
    <ZVTouchableOpacity testID="subscribed-row" activeOpacity={0.7} onPress={() => onPress(row)}>
      <QuoteStarRow
        look="subscribed"
        title={join([title, title1])}
        subTitle={join(details.slice(0, 2))}
        price={row.price}
        uad={row.uad}
        time={row.time}
        isConfig
        onStar={() => onStar(row.id)}
      />
    </ZVTouchableOpacity>
  );
}
