import { timeColor } from '@/services/values/timeColors';

const READ = '#9DA1A2';
const READ_PINNED = '#EF6062';

export type RowState = { isRead?: boolean; isAd?: boolean; top?: boolean };

/** The colour of everything in a row that was read; ads are never greyed. */
export function readColor({ isRead, isAd, top }: RowState): string | undefined {
  if (!isRead || isAd) return undefined;
  return top ? READ_PINNED : READ;
}

/** What was read wins over the item's own colour, and that over the red of pinned rows. */
export function titleColor(state: RowState, base: string, color?: string | null): string {
  return readColor(state) ?? (color || (state.top ? 'red' : base));
}

/** A time of today is red until the row was read. */
export function timeTextColor(state: RowState, base: string, time?: string | null): string {
  return readColor(state) ?? timeColor(time).color ?? base;
}
