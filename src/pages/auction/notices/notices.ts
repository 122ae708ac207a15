/** A filter that the user has saved under a name. */
export type SavedDisposalCategory = {
  /** 0 stands for all notices, for users who have saved nothing. */
  id: number;
  title: string;
  defaultRule: boolean;
  /** New notices of this category are sent to the phone. */
  push: boolean;
};

export type DisposalNoticeRow = {
  id: number;
  title: string;
  /** Holds a clock time for notices of today. */
  time?: string | null;
  isImg?: boolean;
  /** It comes with documents. */
  isEnclosure?: boolean;
};

/** A row of the list; those that repeat a title keep their place, by which the end of the list is told, but show nothing. */
export type ListedNotice = DisposalNoticeRow & { isRepeated?: boolean };

/** Marks the rows whose title was listed before or comes again below, and adds the others to the titles listed. */
export function markRepeated(rows: readonly DisposalNoticeRow[], listed: Set<string>): ListedNotice[] {
  const mark = (row: DisposalNoticeRow): ListedNotice => {
    const isRepeated = listed.has(row.title);
    listed.add(row.title);
    return isRepeated ? { ...row, isRepeated } : row;
  };
  return [...rows].reverse().map(mark).reverse();
}
