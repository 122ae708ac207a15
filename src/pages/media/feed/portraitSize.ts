import { globals } from '@/base/globals';

/** The side of a portrait in lists of people; it grows with the screen. */
export const portraitSize = (): number => Math.trunc((44 * globals.__ScreenWidth__) / 320);
