import { getColor, getColorBackground } from './changes';
import type { QuoteTimes } from './dates';
import { changeDecimal, changeDecimals, type Figure, formatSIPrice, leadingNumber } from './numbers';

/** A futures contract, as its exchange or the data service tells it. */
export type FuturesQuote = QuoteTimes & {
  code?: string | null;
  /** What it is known by where names repeat. */
  symbol?: string | null;
  name?: string | null;
  trade?: Figure;
  last?: Figure;
  prevsettlement?: Figure;
  prev?: Figure;
  open?: Figure;
  high?: Figure;
  low?: Figure;
  volume?: Figure;
  /** How many contracts are held. */
  position?: Figure;
  /** How many decimals its prices have. */
  XiaoShuWei?: Figure;
};

/** What is shown of a price: beside it its change, and the same in per cent. */
export type QuoteFigure = { name?: string | null; price: string; changes: string[]; color: string; background: string };

const NONE = '--';

const settlementOf = ({ prevsettlement, prev }: FuturesQuote) => prevsettlement || prev;

/** The change against the last settlement; a contract that was not traded today has whatever stands for that. */
function changeOf(price: unknown, { open, ...quote }: FuturesQuote): unknown {
  const settlement = Number(settlementOf(quote));
  if (!settlement) return undefined;
  return open ? Number(price) - settlement : open;
}

export function futuresFigure(quote: FuturesQuote): QuoteFigure {
  const latest = quote.trade || quote.last;
  const price = Number.isNaN(leadingNumber(latest)) ? NONE : formatSIPrice(latest, quote.XiaoShuWei);
  const change = changeOf(price, quote);
  const isZero = Number(price) === 0;
  const ratio = Number(change) ? Number(change) / Number(settlementOf(quote)) : change;
  const percent = ratio === undefined ? NaN : 100 * Number(ratio);
  const decimals = changeDecimals(price, formatSIPrice(settlementOf(quote), quote.XiaoShuWei));
  const direction = isZero ? 0 : change;
  return {
    name: quote.name,
    price: String(price),
    changes: [
      isZero || Number.isNaN(leadingNumber(change)) ? NONE : String(changeDecimal(change, decimals)),
      isZero || Number.isNaN(percent) ? NONE : `${changeDecimal(percent, 2)}%`,
    ],
    color: getColor(direction),
    background: getColorBackground(direction),
  };
}
