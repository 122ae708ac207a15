import { globals } from '@/shell/globals';

export * from './common/changeColors';
export * from './common/priceTables';
export * from './common/readMarks';
export * from './common/records';
export * from './common/texts';
export * from './regions/provinceAndCity';

/** Rows that a list asks for at a time. */
export const pageSize = globals.__SYS_PAGE_SIZE__;

/** After so many milliseconds away from the reader, content is loaded anew. */
export const reloadInterval = 300000;
