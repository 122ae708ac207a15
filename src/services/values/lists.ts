import { arrGroupsByRow } from './records';

/** The element nearest to the target, the earlier one on a tie; the target itself for an empty list. */
export function findNearestNumber(list: readonly number[], target: number): number {
  if (!list.length) return target;
  return list.reduce((nearest, item) =>
    Math.abs(item - target) < Math.abs(nearest - target) ? item : nearest,
  );
}

/** Cuts a list into rows, the last one perhaps shorter. */
export function arrayTo2Dimension<Item>(
  list?: readonly Item[] | null,
  rowLength = 0,
): Item[][] | readonly Item[] | null {
  if (!list?.length) return null;
  return rowLength ? arrGroupsByRow(list, rowLength) : list;
}

/** How often each value occurs. */
export function getWordCnt(list: readonly (string | number)[]): Record<string, number> {
  const counts = new Map<string | number, number>();
  for (const item of list) counts.set(item, (counts.get(item) ?? 0) + 1);
  return Object.fromEntries(counts);
}

export function findKey<Value>(
  record: Record<string, Value>,
  value: Value,
  equals: (a: Value, b: Value) => boolean = (a, b) => a === b,
): string | undefined {
  return Object.keys(record).find((key) => equals(record[key], value));
}

export function hasNoteId(list: readonly unknown[] | null | undefined, id: unknown): boolean {
  return list?.includes(id) ?? false;
}

/** The list without the first element that equals the given one. */
export function withoutFirst<Item>(list: readonly Item[], item: Item): Item[] {
  const place = list.indexOf(item);
  return list.filter((_, index) => index !== place);
}
