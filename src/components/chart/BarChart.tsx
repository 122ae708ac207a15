import { globals } from '@/base/globals';

import { CategoryChart } from './CategoryChart';
import type { Series } from './chartLayout';

type Props = {
  /** The labels along the x-axis. */
  xData?: readonly string[] | null;
  series?: readonly Pick<Series, 'name' | 'data' | 'color'>[] | null;
  height?: number;
  width?: number;
  /** Lets two fingers enlarge the chart and one move it. */
  isZoom?: boolean;
  /** Writes each bar's value above it. */
  isShowLabel?: boolean;
};

export function BarChart({ xData, series, height = 220, width, ...options }: Props) {
  return (
    <CategoryChart
      {...options}
      width={width ?? globals.__ScreenWidth__ - 20}
      height={height}
      categories={xData ?? []}
      series={series ?? []}
    />
  );
}
