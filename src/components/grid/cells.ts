/**
 * What each cell leaves free, in points or percent: too little to see. Phones add up the widths in a wrapping
 * row with rounding errors and forgive none, so the last of cells that fill it exactly can land in the next.
 */
const SLACK = 0.01;

/** The width of each of `columns` cells that fill `room`, which is what margins, paddings and gaps leave of a row. */
export const cellWidth = (room: number, columns: number): number => room / columns - SLACK;

/** The same as a share of the row, for cells with nothing between them. */
export const cellShare = (columns: number): `${number}%` => `${cellWidth(100, columns)}%`;
