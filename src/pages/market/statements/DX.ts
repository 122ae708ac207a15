const DIGITS = '零壹贰叁肆伍陆柒捌玖';
const UNITS = '千百拾亿千百拾万千百拾元角分';

/** From digits that all have their unit to the way in which people write amounts; the order counts. */
const REWRITES: [RegExp, string][] = [
  [/零[千百拾角]/g, '零'],
  [/零+/g, '零'],
  [/零([万亿元])/g, '$1'],
  [/亿万/g, '亿'],
  [/壹拾/g, '拾'],
  [/^元零?/, ''],
  [/零分/g, ''],
  [/元$/, '元整'],
];

/** An amount of yuan in capital numerals, below a trillion. Whatever lies beyond the second decimal is cut off. */
export function DX(amount?: number | string | null): string {
  const [, yuan, decimals = ''] = /^(0|[1-9]\d*)(?:\.(\d+))?$/.exec(String(amount ?? '')) ?? [];
  const fen = yuan + `${decimals}00`.slice(0, 2);
  if (!yuan || fen.length > UNITS.length) return '数据非法';
  if (Number(fen) === 0) return '零元整';
  const units = UNITS.slice(-fen.length);
  const full = [...fen].map((digit, place) => DIGITS[Number(digit)] + units[place]).join('');
  return REWRITES.reduce((text, [from, to]) => text.replace(from, to), full);
}
