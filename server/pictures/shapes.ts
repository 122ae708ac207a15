/** What stands before the sky, as SVG. */
export type Shapes = (
  width: number,
  height: number,
  ground: number,
  next: () => number,
  hue: number,
  number: number,
) => string;

/**
 * Covers everything below the ground line, so a scene that adds it last hides whatever reaches
 * down there.
 */
export const floor = (width: number, height: number, ground: number) =>
  `<rect y="${ground}" width="${width}" height="${height - ground}" fill="#6d6a66"/>`;

export const FONT = `font-family="Noto Sans CJK SC, sans-serif"`;
