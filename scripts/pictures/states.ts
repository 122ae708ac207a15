/*
 * Draws what stands in when something is missing, such as the network, a picture or a portrait,
 * and a likeness of the iPhone's question about network use. The drawings are SVG constants, made
 * into PNG data when asked for. The portrait's SVG is also exported, so other modules can use the
 * drawing itself.
 */
import { drawing, type Pictures } from './shapes';

/** A cloud that nothing reaches. */
const noNetwork = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
  <circle cx="100" cy="100" r="84" fill="#FFF4EC"/>
  <g fill="white" stroke="#F0A070" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
    <path d="M62 128a24 24 0 0 1-2-48 40 40 0 0 1 76-8 28 28 0 0 1 4 56z"/>
    <path d="M86 92l28 28M114 92l-28 28" stroke="#F96443"/></g></svg>`;

/** Stands in for a picture that is missing or can't be loaded. */
const noPicture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 70">
  <rect width="100" height="70" fill="#F2F4F7"/>
  <g fill="none" stroke="#C3CAD6" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">
    <rect x="30" y="19" width="40" height="32" rx="4"/><path d="M33 46 45 34l8 8 5-5 9 9"/><circle cx="58" cy="28" r="3"/></g></svg>`;

/** Stands for someone who has no portrait. */
export const noPortrait = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
  <rect width="40" height="40" fill="#DDE3EC"/><g fill="white"><circle cx="20" cy="16" r="7"/><path d="M6 40c0-20 28-20 28 0z"/></g></svg>`;

/**
 * Sets neither font nor colour of its own: the font comes from the root of the SVG, and the colour
 * from look or the group around it, else black. The x is the middle of the words, so the two
 * answers of the dialog stand at 192 and 462, the centres of the halves 57 to 327 and 327 to 597.
 */
const text = (x: number, y: number, size: number, words: string, look = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="middle" ${look}>${words}</text>`;

/** The question by which an iPhone asks whether the app may use the network. */
const permissionDialog = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 654 332" font-family="Noto Sans CJK SC">
  <rect width="654" height="332" fill="#8E8E93"/>
  <rect x="57" y="26" width="540" height="280" rx="26" fill="#F7F7F7"/>
  ${text(327, 88, 32, '允许“泽沃资讯”使用数据？', 'font-weight="bold"')}
  ${text(327, 142, 24, '关闭时，可能无法使用部分功能。')}
  <path d="M57 208H597M327 208V306" stroke="#C8C7CC" stroke-width="2"/>
  <g fill="#007AFF">${text(192, 268, 32, '不允许')}${text(462, 268, 32, '允许', 'font-weight="bold"')}</g></svg>`;

/**
 * The dialog is already drawn in large units, so one pixel for each gives 654 by 332.
 */
export const statePictures: Pictures = {
  'nonetwork.png': () => drawing(noNetwork),
  'no_pic.png': () => drawing(noPicture),
  'other/no_portrait.png': () => drawing(noPortrait),
  'iosAlert.png': () => drawing(permissionDialog, 1),
};
