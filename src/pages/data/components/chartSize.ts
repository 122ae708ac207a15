import { globals } from '@/base/globals';

export const CHART_SIDE = 10;

/** Two fifths of the screen, so that the figures below begin in sight. */
export const chartHeight = () => ((globals.__ScreenHeight__ - 40) / 10) * 4;
