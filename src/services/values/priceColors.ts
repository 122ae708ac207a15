import { withoutCommas } from './texts';

/** Red for a rise, green for a fall, gray for neither. */
type PricePalette = { red: string; green: string; gray: string };

/** All colours of rises and falls. A screen keeps to one palette, so that it has one red and one green. */
export const PRICE_PALETTES = {
  standard: { red: '#FF0000', green: '#2AAB5A', gray: '#808080' },
  /** Futures and figures of an industry, also on a ground of their own. */
  futures: { red: '#F11200', green: '#00A800', gray: 'gray' },
  futuresGround: { red: '#ffeeee', green: '#e6f7e9', gray: '#f1f1f1' },
  /** The cards of a swiper, and the boards of what moved most. */
  cards: { red: '#FC3030', green: '#14AC16', gray: '#333333' },
  cardsGround: { red: '#FFE2E1', green: '#DEF9DF', gray: '#F0F0F0' },
  /** The home tab: figures of an industry, prices of grades, and prices by region. */
  industry: { red: '#ff3900', green: '#00a668', gray: '#565656' },
  references: { red: '#FD201B', green: '#0F8D30', gray: '#666666' },
  regions: { red: 'red', green: 'green', gray: 'black' },
  /** The tiles over a section's tabs. */
  tiles: { red: '#FD5758', green: '#0ED093', gray: '#454545' },
  /** Summaries of a day: prices, and how many mills changed theirs. */
  summary: { red: '#FF0000', green: '#007B00', gray: '#727272' },
  mills: { red: '#FE0202', green: '#007B00', gray: '#000000' },
} satisfies Record<string, PricePalette>;

/** The colour of a price change, in words or as a number. The one to take for new screens. */
export function getPriceColor(value: unknown, { red, green, gray }: PricePalette = PRICE_PALETTES.standard): string {
  if (typeof value === 'string') {
    if (/[涨升增]/.test(value)) return red;
    if (/[跌降减]/.test(value)) return green;
    if (/[平稳]/.test(value)) return gray;
  } else if (typeof value !== 'number') {
    return gray;
  }
  const change = parseFloat(String(value));
  if (change > 0) return red;
  return change < 0 ? green : gray;
}

/** Chooses by the sign of a change in numbers, as futures have it; "--" and other texts are neither rise nor fall. */
export const byChange =
  <Choice>(rise: Choice, fall: Choice, none: Choice) =>
  (change: unknown): Choice => {
    const amount = typeof change === 'string' ? Number(withoutCommas(change)) : typeof change === 'number' ? change : NaN;
    if (amount > 0) return rise;
    return amount < 0 ? fall : none;
  };

const byPalette = ({ red, green, gray }: PricePalette) => byChange(red, green, gray);

export const getColor = byPalette(PRICE_PALETTES.futures);
export const getColorBackground = byPalette(PRICE_PALETTES.futuresGround);

/** For the cells of price tables, which keep their own colour where nothing changed. */
export function priceColor(change?: string | number | null): { color?: 'red' | 'green' } {
  const text = String(change ?? '');
  if (Number(text) > 0 || /[涨增+]/.test(text)) return { color: 'red' };
  const falls = parseFloat(text) < 0 || /[跌减]/.test(text) || text.indexOf('-') === 1;
  return falls ? { color: 'green' } : {};
}

/** For the lists of quotes; a fall counts before a rise. */
export function uadColor(change?: string | number | null): string {
  const text = String(change ?? '');
  if (text.includes('跌')) return 'green';
  return text.includes('涨') ? 'red' : '#999999';
}

/** For what tells how coke makers change their prices; a cut counts before a rise. */
export function cokeColor(change: unknown): string {
  const text = String(change ?? '');
  if (text.includes('降')) return 'green';
  return text.includes('涨') ? 'red' : '#454545';
}

/** For what mills did, as "香山钢铁+30"; a rise counts before a cut. */
export function adjustmentColor(adjustment: string): string {
  if (adjustment.includes('+')) return 'red';
  return adjustment.includes('-') ? 'green' : '#333';
}
