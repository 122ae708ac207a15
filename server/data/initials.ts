const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';
/** The first sign of each letter, in the order of their sounds. */
const FIRST = '阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥扨它穵夕丫帀';

const { compare } = new Intl.Collator('zh-CN');

function initialOf(sign: string): string {
  if (!/\p{Script=Han}/u.test(sign)) return sign.toUpperCase();
  const index = [...FIRST].findLastIndex((first) => compare(first, sign) <= 0);
  return LETTERS[Math.max(0, index)];
}

/** The first letters of a name as it is spoken: "TSDH" for "唐山陡河". */
export const initialsOf = (name: string): string => [...name].map(initialOf).join('');
