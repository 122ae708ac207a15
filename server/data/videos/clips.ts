/** The sample films that `npm run clips` draws; each has a picture of the same name beside it. */
export type Clip = 'crane' | 'scales' | 'furnace' | 'shredder' | 'press' | 'barge';

/** Paths below the content host, as the data server sends most addresses of videos. */
export const filmOf = (clip: Clip) => `/videos/${clip}.mp4`;
export const coverOf = (clip: Clip) => `videos/${clip}.jpg`;

/** A film that was cut off on its way: no phone can play it. */
export const DAMAGED_FILM = '/videos/damaged.mp4';
