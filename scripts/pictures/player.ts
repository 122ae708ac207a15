import { drawing, type Pictures } from './shapes';

/** A dark edge that white controls stand on; the player stretches it. */
const vignette = (from: number, to: number) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 64">
  <linearGradient id="g" x2="0" y2="1"><stop stop-opacity="${from}"/><stop offset="1" stop-opacity="${to}"/></linearGradient>
  <rect width="4" height="64" fill="url(#g)"/></svg>`;

export const playerPictures: Pictures = {
  'player/top-vignette.png': () => drawing(vignette(0.6, 0), 1),
  'player/bottom-vignette.png': () => drawing(vignette(0, 0.6), 1),
};
