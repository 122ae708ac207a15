import { FuturesUtils } from '@/services/futures/FuturesUtils';
import { type Figure, leadingNumber } from '@/services/futures/numbers';

/** What the tile of an indicator shows. */
export type IndicatorFigure = { name?: string | null; price: string; changes: string[]; color: string; background: string };

/** A futures contract, as its exchange or the data service tells it. */
export type FuturesQuote = {
  name?: string | null;
  trade?: Figure;
  last?: Figure;
  prevsettlement?: Figure;
  prev?: Figure;
  open?: Figure;
  /** How many decimals its prices have. */
  XiaoShuWei?: Figure;
};

/** What the industry needs or has in store; it can be followed like a price. */
export type DemandIndicator = {
  pid?: number | string | null;
  shortName?: string | null;
  priceStr?: string | number | null;
  /** In words. */
  uad?: string | null;
};

const NONE = '--';
const { changeDecimal, formatSIPrice, getColor, getColorBackground, getDecimalNum } = FuturesUtils;

/** The change against the last settlement; a contract that was not traded today has whatever stands for that. */
function changeOf(price: unknown, { open, ...quote }: FuturesQuote): unknown {
  if (!open) return open;
  const settlement = quote.prevsettlement || quote.prev;
  return settlement ? Number(price) - Number(settlement) : settlement;
}

export function futuresFigure(quote: FuturesQuote): IndicatorFigure {
  const latest = quote.trade || quote.last;
  const price = Number.isNaN(leadingNumber(latest)) ? NONE : formatSIPrice(latest, quote.XiaoShuWei);
  const change = changeOf(price, quote);
  const isZero = Number(price) === 0;
  const ratio = Number(change) ? Number(change) / Number(quote.prevsettlement || quote.prev) : change;
  const percent = ratio === undefined ? NaN : 100 * Number(ratio);
  const direction = isZero ? 0 : change;
  return {
    name: quote.name,
    price: String(price),
    changes: [
      isZero || Number.isNaN(leadingNumber(change)) ? NONE : String(changeDecimal(change, getDecimalNum(price))),
      isZero || Number.isNaN(percent) ? NONE : `${changeDecimal(percent, 2)}%`,
    ],
    color: getColor(direction),
    background: getColorBackground(direction),
  };
}

/** 1 for a rise in words, -1 for a fall. */
function directionOf(uad: unknown): number {
  const text = String(uad ?? '');
  if (text.includes('涨')) return 1;
  return text.includes('跌') ? -1 : 0;
}

export function demandFigure({ shortName, priceStr, uad }: DemandIndicator): IndicatorFigure {
  const direction = directionOf(uad);
  return {
    name: shortName,
    price: String(priceStr ?? ''),
    changes: [uad ?? ''],
    color: getColor(direction),
    background: getColorBackground(direction),
  };
}
