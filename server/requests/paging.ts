const PAGE_SIZE = 20;

/** The value as a whole number from 1, or the fallback when it is none. */
function count(value: unknown, fallback: number): number {
  const number = typeof value === 'string' || typeof value === 'number' ? Math.floor(Number(value)) : 0;
  return number >= 1 && Number.isSafeInteger(number) ? number : fallback;
}

/** The rows of the page that a request asks for by `page`, from 1, and `pageSize`. Odd values count as not given. */
export function pageOf<Row>(rows: readonly Row[], body?: { page?: unknown; pageSize?: unknown } | null): Row[] {
  const size = count(body?.pageSize, PAGE_SIZE);
  const from = (count(body?.page, 1) - 1) * size;
  return rows.slice(from, from + size);
}
