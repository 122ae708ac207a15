import type { Photo } from '../../pictures/photos';
import { subjectOf } from '../../pictures/subjects';

/** What the sample films show that `npm run clips` draws; each has a picture of the same name beside it. */
export const CLIPS = [
  'lot', 'shreds', 'bales', 'bars', 'cars', 'copper', 'aluminium', 'stainless', 'alloy', 'coils', 'ore', 'paper', 'sacks', 'crane', 'press',
] as const satisfies readonly Photo[];
export type Clip = (typeof CLIPS)[number];

const isClip = (photo: string): photo is Clip => (CLIPS as readonly string[]).includes(photo);

/** The film of what the texts are about; the first that names something filmed decides. */
export const clipOf = (...texts: string[]): Clip => texts.map(subjectOf).find(isClip) ?? 'lot';

/** Paths below the content host, as the data server sends most addresses of videos. */
export const filmOf = (clip: Clip) => `/videos/${clip}.mp4`;
export const coverOf = (clip: Clip) => `videos/${clip}.jpg`;

/** What can lie in the heap of the longer film, which shows a yard. */
const IN_THE_YARD: readonly Photo[] = ['lot', 'bars', 'sheets', 'shreds'];

/** A film for goods that it shows. */
export const yardFilmFor = (goods: string) => (IN_THE_YARD.includes(subjectOf(goods)) ? '@origin/videos/yard.mp4' : undefined);
