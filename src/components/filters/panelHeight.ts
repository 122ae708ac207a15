import { globals } from '@/base/globals';

const SHARE = 0.8;

/** How high the panel of a filter may grow below the screen's bar. `above` is the room of what stands between them. */
export const panelHeight = (above = 40): number =>
  SHARE * (globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__ - above);
