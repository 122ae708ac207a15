import type { Point, Solid } from './solids';

export type Color = readonly [red: number, green: number, blue: number];

/** What a thing is made of; all shares run from 0 to 1. */
export type Look = {
  color: Color;
  /** How much of it is rusty. */
  rust?: number;
  /** How much it mirrors. */
  gloss?: number;
  /** How far its light and dark spots differ. */
  contrast?: number;
  /** The size of these spots. */
  grain?: number;
  /** Gives light of its own, as hot steel does. */
  glow?: number;
};

export type Part = { solid: Solid; look: Look };

/** A part in its place; `turn` goes around x, y and z. */
export type Thing = Part & { at: Point; turn?: Point };

export const put = (parts: readonly Part[], at: Point, turn?: Point): Thing[] => parts.map((part) => ({ ...part, at, turn }));

export type Scene = {
  things: readonly Thing[];
  eye: Point;
  target: Point;
  /** The picture's width at a distance of one metre. */
  wide: number;
  /** Where the sun stands. */
  sun: Point;
  sunlight: number;
  /** Light from all sides. */
  daylight: number;
  sky: Color;
  /** The colour that far things take on, and the sky above them. */
  haze: Color;
  floor: Look;
};
