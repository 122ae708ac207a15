/*
 * Draws the portraits and company logos as SVG fragments without the outer svg element. The number
 * seeds the colours, and for a logo it also picks the emblem, so the same number gives the same
 * picture.
 */
import { chance } from '../data/chance';
import type { Drawing } from './drawing';

/**
 * Only the colour of the ground varies; head, cap and shoulders scale with the size.
 */
export const person: Drawing = (width, height, number) => {
  const next = chance(number);
  return `<rect width="${width}" height="${height}" fill="hsl(${next() * 360},45%,78%)"/>
  <circle cx="${width / 2}" cy="${height * 0.4}" r="${width * 0.19}" fill="#f2d3b8"/>
  <path d="M${width * 0.29} ${height * 0.37}a${width * 0.21} ${width * 0.21} 0 0 1 ${width * 0.42} 0z" fill="#f2b51d"/>
  <path d="M${width * 0.16} ${height}c0-${height * 0.5} ${width * 0.68}-${height * 0.5} ${width * 0.68} 0z" fill="#3a5f97"/>`;
};

/** The white signs of the companies, on a field of 100. */
const EMBLEMS = [
  'M25 70L45 35l10 16 10-12 14 31z',
  'M50 22l26 15v30L50 82 24 67V37zM50 38L38 45v15l12 7 12-7V45z',
  'M24 30h52v13H57v36H43V43H24z',
  'M50 22a28 28 0 1 0 28 28H62a12 12 0 1 1-12-12z',
  'M24 76V46l17 12V46l17 12V46l18 12v18z',
];

/**
 * Logo 7 takes the emblem at 7 % 5 = 2, and a width of 200 doubles its field of 100. The evenodd
 * rule keeps the inner outline of the hexagon open, whichever way it runs.
 */
export const logo: Drawing = (width, height, number) => {
  const next = chance(number);
  return `<rect width="${width}" height="${height}" fill="hsl(${next() * 360},58%,${36 + next() * 12}%)"/>
  <path transform="scale(${width / 100})" d="${EMBLEMS[number % EMBLEMS.length]}" fill="white" fill-rule="evenodd"/>`;
};
