type ColorStyle = { color?: 'red' | 'green' };

const RISES = ['涨', '增', '+'];
const FALLS = ['跌', '减', '-'];

const isEmpty = (text: unknown): boolean => text === undefined || text === null || text === '';

/** Red for a price that rises, green for one that falls. */
export function priceColor(change?: string | number | null): ColorStyle {
  if (isEmpty(change)) return {};
  const text = String(change);
  if (Number(text) > 0 || RISES.some((mark) => text.includes(mark))) return { color: 'red' };
  const falls = Number(text) < 0 || /[跌减]/.test(text) || text.indexOf('-') === 1;
  return falls ? { color: 'green' } : {};
}

/** The change with an arrow in place of its mark. */
export function uadFormatTxt<Change extends string | number | null | undefined>(
  change: Change,
): Change | string {
  if (isEmpty(change)) return change;
  const text = String(change);
  const rise = RISES.find((mark) => text.includes(mark));
  const fall = FALLS.find((mark) => text.includes(mark));
  const after = (mark?: string) => (mark ? text.slice(text.indexOf(mark) + mark.length) : text);
  if (Number(text) > 0 || rise) return `↑${after(rise)}`;
  if (Number(text) < 0 || fall) return `↓${after(fall)}`;
  return change;
}

/** The change in words, as price tables have it; quote cards tell it as a number. */
export function changeInWords(change: unknown): string {
  const amount = isEmpty(change) ? NaN : Number(change);
  if (Number.isNaN(amount)) return String(change ?? '');
  if (!amount) return '平';
  return `${amount > 0 ? '涨' : '跌'}${Math.abs(amount)}`;
}

/** A time of day belongs to an item of today. */
export function newTimeColor(time?: string | null): boolean {
  return String(time ?? '').includes(':');
}

export function timeColor(time?: string | null): ColorStyle {
  return newTimeColor(time) ? { color: 'red' } : {};
}

/** The colour of what tells how coke makers change their prices; a cut counts before a rise. */
export function cokeColor(change: unknown): string {
  const text = String(change ?? '');
  if (text.includes('降')) return 'green';
  return text.includes('涨') ? 'red' : '#454545';
}

/** The colour of a change beside its price in the quote lists; a fall counts before a rise. */
export function uadColor(change?: string | number | null): string {
  const text = String(change ?? '');
  if (text.includes('跌')) return 'green';
  return text.includes('涨') ? 'red' : '#999999';
}
