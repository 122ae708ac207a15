import type { Color } from './scene';

/** Light adds up in another measure than that of screens. */
export const toLight = ([red, green, blue]: Color): Color => [(red / 255) ** 2.2, (green / 255) ** 2.2, (blue / 255) ** 2.2];

/** Shadows stay deep, and the brightest light comes near to white only, as on film. */
export function toScreen(light: number): number {
  const exposed = (light * (2.51 * light + 0.03)) / (light * (2.43 * light + 0.59) + 0.14);
  return Math.round(255 * Math.min(1, exposed) ** (1 / 2.2));
}

export const within = (value: number) => Math.min(1, Math.max(0, value));

export const mixed = (one: Color, other: Color, share: number): Color => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
  one[2] + (other[2] - one[2]) * share,
];
