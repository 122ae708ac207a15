/*
 * Checks the chart's arithmetic without rendering anything: round scales, the layout built on
 * them, the window of visible categories, and the path strings that are drawn. Most layout cases
 * go through one helper that fills in a small chart and lets a test replace parts of it. Geometry
 * is read back by taking the letters or numbers out of a path's string, so these tests depend on
 * how a path writes its steps.
 */
import { chartLayout, type ChartInput, type Series } from './chartLayout';
import { Path } from './Path';
import { groupDigits, roundScale } from './scale';
import { panned, zoomed } from './zoom';

/**
 * Starting at 10 keeps each name five characters long for up to 90 categories.
 */
const days = (count: number) => Array.from({ length: count }, (_, day) => `05-${day + 10}`);

function layout(series: Series[], count = 3, more?: Partial<ChartInput>) {
  const categories = days(count);
  const window = { from: 0, to: count };
  // `more` is spread last, so it can replace any default above it.
  return chartLayout({ width: 320, height: 200, categories, series, window, fontSize: 10, defaultColor: 'blue', ...more });
}

// For -13 and 9 the range of 22 over 5 gives 4.4, rounded up to a step of 5; the ends then move
// out to -15 and 10. NaN is dropped before the range is taken.
test.each<[string, number[], [number, number], number[]]>([
  ['no value', [], [0, 1], [0, 0.2, 0.4, 0.6, 0.8, 1]],
  ['only 0', [0, 0], [0, 1], [0, 0.2, 0.4, 0.6, 0.8, 1]],
  ['one value', [35], [0, 40], [0, 10, 20, 30, 40]],
  ['both signs', [-13, 9], [-15, 10], [-15, -10, -5, 0, 5, 10]],
  ['large ones', [128000, 168000], [0, 200000], [0, 50000, 100000, 150000, 200000]],
  ['not numbers', [NaN, 3], [0, 3], [0, 1, 2, 3]],
])('the scale of %s', (_name, values, [min, max], ticks) => {
  expect(roundScale(values)).toEqual({ min, max, ticks });
});

// A range of 0.8 gives a step of 0.2, so the first rule is 1, not the bound 0.9. Equal bounds are
// opened by 1, which keeps the range from being zero.
test('given bounds hold, the rules between them are round', () => {
  expect(roundScale([1.2], { min: 0.9, max: 1.7 })).toEqual({ min: 0.9, max: 1.7, ticks: [1, 1.2, 1.4, 1.6] });
  expect(roundScale([5], { min: 5, max: 5 })).toMatchObject({ min: 5, max: 6 });
});

// The scale runs from -10 to 10, which puts 0 at half the height. Each bar is traced base, end,
// end, base; the null adds neither bar nor label.
test('bars stand on 0 and reach their value, each in its own colour', () => {
  const { bars, plot, barLabels } = layout([
    { data: [10, { value: -10, itemStyle: { color: 'green' } }, null], color: 'red' },
  ]);
  expect(bars.map(({ color }) => color)).toEqual(['red', 'green']);
  const heights = bars.map(({ d }) => String(d).match(/[ML]\S+ ([\d.]+)/g)!.map((step) => Number(step.split(' ')[1])));
  expect(heights[0]).toEqual([plot.height / 2, 0, 0, plot.height / 2]);
  expect(heights[1]).toEqual([plot.height / 2, plot.height, plot.height, plot.height / 2]);
  expect(barLabels.map(({ text }) => text)).toEqual(['10', '-10']);
});

// JSON writes NaN and Infinity as null, so a bad number shows up as null; paths are turned into
// their own strings first.
test.each([[[]], [[0, 0, 0]], [['--', '', null]], [[7]]])('%j draws nothing that is no number', (data) => {
  const drawn = layout([{ data }, { data, type: 'line', axis: 'right' }], data.length);
  expect(JSON.stringify(drawn, (_key, value) => (value instanceof Path ? String(value) : value))).not.toMatch(/NaN|null|Infinity/);
});

// The null splits the line into two runs, each with its own M.
test('a line leaves out missing values, and labels never overlap', () => {
  const { lines, categoryLabels, pitch } = layout([{ type: 'line', data: [1, 2, null, 4, 5] }], 60);
  expect(String(lines[0].d).replace(/[^ML]/g, '')).toBe('MLML');
  const [first, second] = categoryLabels;
  expect(second.x - first.x).toBeGreaterThan(30);
  expect(pitch).toBeLessThan(6);
});

test('lines alone use the whole height, and slanted labels stand closer', () => {
  const prices: Series[] = [{ type: 'line', data: [2600, 2650, 2700], isSmooth: true }];
  expect(layout(prices).ticks.left.map(({ text }) => text)).toEqual(['2,600', '2,620', '2,640', '2,660', '2,680', '2,700']);
  expect(String(layout(prices).lines[0].d).replace(/[^MCL]/g, '')).toBe('MCC');
  const [level, slanted] = [false, true].map((slantsLabels) => layout(prices, 20, { slantsLabels }).categoryLabels);
  expect(slanted.length).toBeGreaterThan(2 * level.length);
});

// A window pushed past an end keeps its width: 5 to 15 moved by -9 becomes 0 to 10, not 0 to 6.
test('zooming and moving stay within the categories', () => {
  const half = zoomed({ from: 0, to: 20 }, 2, 0.5, 20);
  expect(half).toEqual({ from: 5, to: 15 });
  expect(panned(half, -9, 20)).toEqual({ from: 0, to: 10 });
  expect(panned(half, 9, 20)).toEqual({ from: 10, to: 20 });
  expect(zoomed(half, 0.1, 0.5, 20)).toEqual({ from: 0, to: 20 });
  expect(zoomed({ from: 0, to: 2 }, 9, 0.5, 2)).toEqual({ from: 0, to: 2 });
});

// Two half circles of radius 1 go down 2 and back up. Without a valid start, the later steps write
// nothing either.
test('a path is absolute in its lines and relative in its arcs, and skips what is no number', () => {
  const path = new Path().moveTo(5, 5).lineTo(NaN, 1).arc(0, 2, 1).arc(0, -2, 1).close();
  expect(String(path)).toBe('M5 5a1 1 0 0 1 0 2a1 1 0 0 1 0 -2Z');
  expect(String(new Path().moveTo(NaN, 1).lineTo(2, 2).close())).toBe('');
});

test.each([[1234567.5, '1,234,567.5'], [-1200, '-1,200'], [999, '999']])('%p reads %p', (value, text) => {
  expect(groupDigits(value)).toBe(text);
});
