/*
 * Demonstration screens for price trends: a full trend view with a date filter and a summary, and
 * bare charts with unusual series. The first screen generates 730 days of prices once, keeps the
 * filtered rows in state, and passes those rows to both the chart and the grouping that yields the
 * summary line. A search replaces the rows, so chart and summary change together.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { TrendChart } from '@/components/chart/TrendChart';
import { type DateRange, DateRangeBar } from '@/components/dates/DateRangeBar';
import { TrendChartView, type TrendChartHandle } from '@/components/quote/TrendChartView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { priceGroups } from '@/services/quotes/priceHistory';
import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

import { Case } from './Case';

const DAY_MS = 86_400_000;
/**
 * Date.UTC counts months from 0, so 4 is May. Stepping back in UTC and formatting with
 * toISOString, which is UTC too, keeps the phone's time zone from shifting a day.
 */
const NEWEST = Date.UTC(2026, 4, 28);

/** Newest first, as histories are. */
const HISTORY = Array.from({ length: 730 }, (_, index) => {
  // Two waves, rounded and then scaled, give multiples of 10 between 2280 and 2920. At index 0 the
  // sine is 0 and the cosine 1, so the price is 2600 + 14 * 10 = 2740 and its range reads
  // 2720-2760.
  const price = 2600 + Math.round(18 * Math.sin(index / 9) + 14 * Math.cos(index / 40)) * 10;
  return { datetime: new Date(NEWEST - index * DAY_MS).toISOString().slice(0, 10), avgPrice: price, priceStr: `${price - 20}-${price + 20}` };
});
const QUOTE = { id: 890_001, price: '2610-2650', uad: '涨30' };

function PriceTrend() {
  const chart = useRef<TrendChartHandle>(null);
  const [range, setRange] = useState<DateRange>({});
  const [rows, setRows] = useState(HISTORY);
  // Dates written as YYYY-MM-DD sort as text in calendar order, so plain string comparison works,
  // with both ends included. It filters the full history and not the current rows, so a later
  // search can widen the range again.
  const search = (start: string, end: string) =>
    setRows(HISTORY.filter(({ datetime }) => datetime >= start && datetime <= end));
  // `whole` is undefined when no group comes back, and the summary is then left out.
  const [whole] = priceGroups(rows, 'whole');
  return (
    <ScrollView>
      <TrendChartView ref={chart} historyData={rows} data={QUOTE} id={1} pid={21} navigation={HttpUtils.navigation!} />
      <ZVTouchableOpacity onPress={() => chart.current?.updateDate(null, null, true, '重废', '含税价', true)}>
        <Text>可以导出</Text>
      </ZVTouchableOpacity>
      <DateRangeBar {...range} onChange={setRange} onSearch={search} />
      {whole && (
        <Text>{`${whole.start} 至 ${whole.end} 最高：${whole.max} 最低：${whole.min} 平均：${whole.avg}`}</Text>
      )}
      <TrendChartView historyData={null} data={QUOTE} navigation={HttpUtils.navigation!} />
    </ScrollView>
  );
}

const DATES = ['2026-05-25', '2026-05-26', '2026-05-27', '2026-05-28'];
/**
 * The gaps, null in one line and '--' in the other, fall on different days.
 */
const TWO = [
  { values: [2600, null, 2640, 2630], color: '#ff0000' },
  { values: [2580, 2590, '--', 2610], color: '#009900' },
];
/**
 * The names serve as case titles and React keys. '-50--30' is a range with two negative ends,
 * where the minus signs and the dash have to be told apart.
 */
const FEW = {
  负数与区间: [{ values: ['-50--30', -20, '-10-10', 15], color: '#4891FF', isFilled: true }],
  相同价格: [{ values: [0, 0, 0, 0], color: '#4891FF' }],
  一个价格: [{ values: [2600], color: '#4891FF' }],
  没有数据: [],
};

/**
 * The dates are cut to the length of the first series: four, four and one. For the empty list
 * `series[0]` is undefined, and `?? 0` leaves no dates.
 */
function Trends() {
  const width = globals.__ScreenWidth__ - 24;
  return (
    <ScrollView>
      <Case name="两条线">
        <TrendChart width={width} height={160} dates={DATES} series={TWO} crossColor="red" showsValues />
      </Case>
      {Object.entries(FEW).map(([name, series]) => (
        <Case key={name} name={name}>
          <View>
            <TrendChart width={width} height={130} dates={DATES.slice(0, series[0]?.values.length ?? 0)} series={series} />
          </View>
        </Case>
      ))}
    </ScrollView>
  );
}

export const trendSections = [
  { title: '价格走势', View: PriceTrend },
  { title: '走势图', View: Trends },
];
