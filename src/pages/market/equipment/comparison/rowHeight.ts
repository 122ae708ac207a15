import { textOf } from '@/services/values/texts';

const LINE = 30;
const LETTERS_A_LINE = 12;
const FONT_SIZE = 13;

/** High enough for the longest of a row's cells; larger letters need more lines, and higher ones. */
export function rowHeight(cells: readonly unknown[] | null | undefined, fontOffset = 0): number {
  const longest = Math.max(0, ...(cells ?? []).map((cell) => textOf(cell as string).trim().length));
  const growth = (FONT_SIZE + fontOffset) / FONT_SIZE;
  return LINE * ((longest / LETTERS_A_LINE) * growth ** 2 + growth);
}
