import { globals } from '@/base/globals';

export * from './values/changeTexts';
export * from './values/timeColors';
export { cokeColor, priceColor, uadColor } from './values/priceColors';
export * from './quotes/priceTables';
export * from './storage/readMarks';
export * from './values/records';
export * from './values/texts';
export * from './regions/provinceAndCity';

/** Rows that a list asks for at a time. */
export const pageSize = globals.__SYS_PAGE_SIZE__;

/** After so many milliseconds away from the reader, content is loaded anew. */
export const reloadInterval = 300000;
