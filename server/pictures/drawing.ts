/** The inside of an SVG picture of that size; each number gives another one. */
export type Drawing = (width: number, height: number, number: number) => string;

export const FONT = `font-family="Noto Sans CJK SC, sans-serif"`;
