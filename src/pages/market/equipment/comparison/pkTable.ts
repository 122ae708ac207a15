/** A machine in the editor of the comparison. */
export type PKListItem = { id: number; title?: string | null; price?: number | string | null };

type Cell = string | number | null;

/** The comparison: a column for each machine, in the order of the ids that were sent, and a row for each parameter. */
export type PKTable = {
  titles?: Cell[] | null;
  prices?: Cell[] | null;
  types?: Cell[] | null;
  data?: (Cell[] | null)[] | null;
};
