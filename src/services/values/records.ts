type Row = Record<string, any>;

export function returnOneTrue<Value>(value: Value, list?: readonly Value[] | null): boolean {
  return list?.some((item) => item === value) ?? false;
}

/** Cuts a list into the rows of a grid. */
export function arrGroupsByRow<Item>(list: readonly Item[], count: number): Item[][] {
  const rows = Math.ceil(list.length / count);
  return Array.from({ length: rows }, (_, row) => list.slice(row * count, (row + 1) * count));
}

/** The record's values for the keys; a key such as "price+unit" joins two of them. */
export function objToArrBySign<Source extends Row | null | undefined>(
  record: Source,
  keys: readonly string[],
  separator = '',
): any[] | Source {
  if (!record) return record;
  return keys.map((key) => valueOf(record, key, separator));
}

export function objToArr<Source extends Row | null | undefined>(
  record: Source,
  keys: readonly string[],
): any[] | Source {
  return objToArrBySign(record, keys);
}

export function objToArrByKeName<Source extends Row | null | undefined>(
  record: Source,
  columns: readonly { key: string; name: string }[],
): { name: string; value: any }[] | Source {
  if (!record) return record;
  return columns.map(({ key, name }) => ({ name, value: valueOf(record, key, '') }));
}

function valueOf(record: Row, key: string, separator: string): unknown {
  const [first, second] = key.split('+');
  if (second === undefined) return record[key];
  return `${record[first] ?? ''}${separator}${record[second] ?? ''}`;
}
