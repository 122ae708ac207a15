import { trendLayout } from '@/components/chart/trendLayout';

import { chartOf, rowsOf } from './seriesTable';

test('the oldest date stands first, and gaps draw no point', () => {
  const { dates, series } = chartOf({
    title: ['日期', '库存', '利润'],
    data: [['05-03', 30, '0'], null as never, ['05-02', 0, '--'], ['05-01', '10', -20]],
  });
  expect(dates).toEqual(['05-01', '05-02', '05-03']);
  expect(series.map(({ values }) => values)).toEqual([['10', null, 30], [-20, '--', '0']]);
  const { heights } = trendLayout({ width: 100, height: 100, series });
  expect(heights.map((line) => line.map(Number.isFinite))).toEqual([[true, false, true], [true, false, true]]);
});

test('a series that began later than the others keeps its line', () => {
  const { series } = chartOf({ data: [['05-03', 3, 30], ['05-02', 2, 20], ['05-01', 1]] });
  expect(series.map(({ values }) => values)).toEqual([[1, 2, 3], [null, 20, 30]]);
});

test('a series without any value keeps its column, so that the others stand under their names', () => {
  expect(rowsOf({ title: ['日期', '库存', '利润'], data: [['05-01', 1]] })).toEqual([['05-01', 1, null]]);
});

test('a fifth series has no line, and a reply without rows no series', () => {
  expect(chartOf({ data: [['05-01', 1, 2, 3, 4, 5]] }).series).toHaveLength(4);
  expect(chartOf({ data: [] })).toEqual({ dates: [], series: [] });
});
