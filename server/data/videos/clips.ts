import { subjectOf } from '../../pictures/subjects';

/** The sample films that `npm run clips` draws; each has a picture of the same name beside it. */
export type Clip = 'crane' | 'scales' | 'furnace' | 'shredder' | 'press' | 'barge';

/** What can lie in the heap that the clip of a yard shows. */
const IN_THE_YARD: readonly string[] = ['lot', 'bars', 'sheets', 'shreds'];

/** A clip for goods that it shows. */
export const clipFor = (goods: string) => (IN_THE_YARD.includes(subjectOf(goods)) ? '@origin/videos/yard.mp4' : undefined);

/** Paths below the content host, as the data server sends most addresses of videos. */
export const filmOf = (clip: Clip) => `/videos/${clip}.mp4`;
export const coverOf = (clip: Clip) => `videos/${clip}.jpg`;

/** A film that was cut off on its way: no phone can play it. */
export const DAMAGED_FILM = '/videos/damaged.mp4';
