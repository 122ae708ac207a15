import { globals } from '@/base/globals';

/** Rows that a list asks for at a time. */
export const pageSize = globals.__SYS_PAGE_SIZE__;

/** After so many milliseconds away from the reader, content is loaded anew. */
export const reloadInterval = 300000;
