/** A choice of a filter; one with `values` is a group whose first value stands for the group as a whole. */
export type FilterEntry = { text: string; values?: readonly FilterEntry[]; [key: string]: unknown };

/** The chosen entry and the chosen value of its group; the second is -1 after a choice without a group. */
export type Pair = readonly [left: number, right: number];

export const FIRST: Pair = [0, 0];
export const NONE = -1;

export const isGroup = (entry?: FilterEntry): boolean => Boolean(entry?.values?.length);

/** What a filter's label reads: the group being looked into, else the choice, or the first entry when that is gone. */
export function choiceText(
  entries: readonly FilterEntry[],
  [left, right]: Pair,
  lookingInto = NONE,
): string {
  if (lookingInto !== NONE) return entries[lookingInto]?.text ?? '';
  const entry = entries[left] ?? entries[0];
  return (right > 0 && entry?.values?.[right]?.text) || entry?.text || '';
}

/** Where a province or one of its cities stands in a menu of both; the beginning when neither is found. */
export function findPosByCity(provinces: readonly FilterEntry[], name?: string | null): Pair {
  const province = provinces.findIndex(({ text }) => text === name);
  if (province >= 0) return [province, 0];
  for (const [left, { values }] of provinces.entries()) {
    const right = (values ?? []).findIndex(({ text }) => text === name);
    if (right >= 0) return [left, right];
  }
  return FIRST;
}
