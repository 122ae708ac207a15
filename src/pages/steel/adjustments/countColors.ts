/** The colours of the counts of mills. */
export const RISE = '#FE0202';
export const CUT = '#007B00';
export const STEADY = '#000000';
