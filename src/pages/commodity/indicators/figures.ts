import { FuturesUtils } from '@/services/futures/FuturesUtils';
import type { QuoteFigure } from '@/services/futures/quote';

/** What the industry needs or has in store; it can be followed like a price. */
export type DemandIndicator = {
  pid?: number | string | null;
  shortName?: string | null;
  priceStr?: string | number | null;
  /** In words. */
  uad?: string | null;
};

const { getColor, getColorBackground } = FuturesUtils;

/** 1 for a rise in words, -1 for a fall. */
function directionOf(uad: unknown): number {
  const text = String(uad ?? '');
  if (text.includes('涨')) return 1;
  return text.includes('跌') ? -1 : 0;
}

export function demandFigure({ shortName, priceStr, uad }: DemandIndicator): QuoteFigure {
  const direction = directionOf(uad);
  return {
    name: shortName,
    price: String(priceStr ?? ''),
    changes: [uad ?? ''],
    color: getColor(direction),
    background: getColorBackground(direction),
  };
}
