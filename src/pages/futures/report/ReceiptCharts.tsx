import { BarChart } from '@/components/chart/BarChart';
import type { ChartValue } from '@/components/chart/chartLayout';
import { globals } from '@/base/globals';

import { countOf } from './positions';
import { ReportHeading } from './ReportHeading';
import type { ReceiptDay } from './receipts';
import { dateText } from './tradeDates';

type Props = { days: readonly ReceiptDay[] };

const RISE = '#F62231';
const FALL = '#2e7e4b';

const totalOf = ({ sum }: ReceiptDay): ChartValue => sum ?? null;
const changeOf = ({ change }: ReceiptDay): ChartValue => ({
  value: change ?? null,
  itemStyle: { color: countOf(change) > 0 ? RISE : FALL },
});

function chartOf(heading: string, valueOf: (day: ReceiptDay) => ChartValue, color?: string) {
  return function ReceiptChart({ days }: Props) {
    if (!days.length) return null;
    return (
      <>
        <ReportHeading text={heading} />
        <BarChart
          width={globals.__ScreenWidth__}
          height={250}
          xData={days.map(({ datetime }) => dateText(datetime))}
          series={[{ data: days.map(valueOf), color }]}
        />
      </>
    );
  };
}

/** All receipts of a product, day by day. */
export const WarehouseTotalChartView = chartOf('仓单持仓合计', totalOf, '#528cfa');
/** How they changed from one day to the next. */
export const WarehouseChangeChartView = chartOf('仓单增减变化', changeOf);
