const CUT = '\n';
const HAN = '\\u4e00-\\u9fff';

/** Places where a line may end, each told by what stands before it and what follows. */
const ENDS = [
  // Between the numbers of a range; short ones belong to a date.
  /((?:\d{3}|\d\.\d+)[-−–—~～至/×*xX]+)(?=[+-]?(?:\d{3}|\d+\.\d))/g,
  // After the year of a date.
  /((?:19|20)\d\d-)(?=\d\d-\d\d)/g,
  // Between a name and its figures; one word alone is a direction or a unit.
  new RegExp(`([${HAN}]{2,})(?=[\\w≤≥<>±+-])`, 'g'),
  new RegExp(`([\\w%#])(?=[${HAN}]{2})`, 'g'),
  /([，、；：。])(?=\S)/g,
  /(\S)(?=[（(])/g,
  /([^¥￥] )/g,
];

/** The parts of a price between which a line may end: "3850-" and "3900", but never a part of a number. */
export const priceParts = (price: string): string[] =>
  ENDS.reduce((text, end) => text.replace(end, `$1${CUT}`), price.trim().replace(/\s+/g, ' ')).split(CUT);

/** What the typeface of prices can write, beside the few words that go with them. */
export const isPrice = (text: string): boolean =>
  /^[\d\s.,:+\-−–—~～±%/*×<>=≤≥()（）¥￥$涨跌平稳元吨万亿↑↓▲▼]*$/.test(text);

const LONGEST_NAME = 24;

/** Whether a text would tell something else if it were cut: a price, a date, a size or a name with figures. */
export const holdsFigures = (text: unknown): boolean =>
  /\d/.test(String(text ?? '')) && String(text).length <= LONGEST_NAME;
