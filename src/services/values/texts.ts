export type TextLike = string | number | null | undefined;

/** The text of a reply's field; an empty one for null, nothing, and a record in its place. */
export const textOf = (value: TextLike): string => (typeof value === 'object' ? '' : String(value ?? ''));

/** "12,310.5" as "12310.5", which reads as a number. */
export const withoutCommas = (figure: string): string => figure.replace(/(\d),(?=\d{3}(?!\d))/g, '$1');

/** Without halves of characters, which are left where a server cuts a text in an emoji; addresses can't hold them. */
export const wholeCharacters = (text: TextLike): string =>
  textOf(text).replace(/[\ud800-\udfff]/gu, '');

/** "铁精粉(马钢)"; without a note there are no brackets. */
export const withNote = (text: TextLike, note: TextLike): string =>
  textOf(note) ? `${textOf(text)}(${textOf(note)})` : textOf(text);

/** Replaces every match of a regular expression given as text. */
export function replaceAll(text: TextLike, pattern: string, replacement: string): string {
  return textOf(text).replace(new RegExp(pattern, 'g'), replacement);
}

/** Hides the middle of a phone number. */
export function regMobile(phone: string): string {
  return phone?.length > 7 ? `${phone.slice(0, 3)}****${phone.slice(7)}` : phone;
}

/** Hides the middle of the first phone number in a text. */
export function formatPhone(text: TextLike): string {
  return textOf(text).replace(/(\d{3})\d{4}(\d{4})/, '$1****$2');
}

/** The first run of digits; a text without any stays as it is. */
export function onlyMath(text: string): string {
  return /\d+/.exec(text)?.[0] ?? text;
}

const FULL_WIDTH = 0xfee0;

/** Also reads the wide digits that Chinese keyboards can type. */
export function returnOnlyNumber(text: TextLike): string {
  return textOf(text)
    .replace(/[０-９]/g, (digit) => String.fromCharCode(digit.charCodeAt(0) - FULL_WIDTH))
    .replace(/\D/g, '');
}

/** The digits of a typed phone number without China's country code: phones fill in "+86 139 0002 0033". */
export const phoneDigits = (text: TextLike): string => returnOnlyNumber(text).replace(/^(?:00)?86(?=1)/, '');

/** Reads "latitude,longitude". */
export function parseCoordinate(text?: string | null): { latitude?: string; longitude?: string } {
  const parts = textOf(text).split(',');
  return parts.length === 2 ? { latitude: parts[0], longitude: parts[1] } : {};
}

/** Takes out line breaks and the first sign for one. */
export function optimizeTxt<Source extends string | null | undefined>(text: Source): Source | string {
  return text ? String(text).replace(/[\r\n]/g, '').replace('↵', '') : text;
}

export function getJsClassName(value?: object | null): string {
  return value?.constructor?.name || 'Unknown';
}
