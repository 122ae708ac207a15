import { withoutCommas } from './texts';

const RISES = ['涨', '增', '+'];
const FALLS = ['跌', '减', '-'];

const isEmpty = (text: unknown): boolean => text === undefined || text === null || text === '';
/** What stands for no change at all, such as "--". */
const isDash = (text: string): boolean => /^\s*-+\s*$/.test(text);

/** The change with an arrow in place of its mark. */
export function uadFormatTxt<Change extends string | number | null | undefined>(
  change: Change,
): Change | string {
  if (isEmpty(change)) return change;
  const text = String(change);
  if (isDash(text)) return change;
  const rise = RISES.find((mark) => text.includes(mark));
  const fall = FALLS.find((mark) => text.includes(mark));
  const after = (mark?: string) => (mark ? text.slice(text.indexOf(mark) + mark.length) : text);
  if (Number(text) > 0 || rise) return `↑${after(rise)}`;
  if (Number(text) < 0 || fall) return `↓${after(fall)}`;
  return change;
}

/** The change in words, as price tables have it; quote cards tell it as a number. */
export function changeInWords(change: unknown): string {
  const amount = isEmpty(change) ? NaN : Number(withoutCommas(String(change)));
  if (Number.isNaN(amount)) return String(change ?? '');
  if (!amount) return '平';
  return `${amount > 0 ? '涨' : '跌'}${Math.abs(amount)}`;
}
