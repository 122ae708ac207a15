import { globals } from '@/base/globals';

/** As long as most names in a grid of entries are. */
const USUAL_LENGTH = 4;

/**
 * A design size at which usual names fit into a cell of that width. Names that shrink one by one would
 * leave the short ones larger than their neighbours.
 */
export const gridNameSize = (designSize: number, width: number): number =>
  Math.min(designSize, width / USUAL_LENGTH - globals.font);
