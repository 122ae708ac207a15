/*
 * Draws a strip of map with white roads in two widths over a pale ground, which comes out at 1110
 * by 162 pixels, three for each of its units.
 */
import { drawing, type Pictures } from './shapes';

/** A pale piece of map that addresses are written on. */
const map = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 370 54">
  <rect width="370" height="54" fill="#F1F6FC"/>
  <path d="M250 54c20-26 60-30 120-34v34z" fill="#DCEBFA"/>
  <path d="M0 40 120 14l90 24 160-22M40 0l26 54M150 0l-16 54M236 0l20 54M322 0l-8 54" stroke="white" stroke-width="5" fill="none"/>
  <path d="M0 14 90 4l110 12L370 2" stroke="white" stroke-width="2.5" fill="none"/></svg>`;

export const placePictures: Pictures = { 'module/map.png': () => drawing(map) };
