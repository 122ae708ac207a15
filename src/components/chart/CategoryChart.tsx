/*
 * Draws bars and lines over a row of categories, with axis values, labels, a tooltip and, on
 * request, a legend. On each draw useChartTouch supplies the window in view and the selected
 * category, and chartLayout turns that window and the series into geometry. The touch handlers get
 * the same layout, so fingers are read against what is in sight. Shapes go to one surface, and the
 * texts are laid over it as views.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { sidewaysTouches } from '@/native/input/ownTouches';
import { globals } from '@/base/globals';

import { type ChartInput, type ChartLabel, chartLayout, type ChartLayout, type Series, SLANT } from './chartLayout';
import { ChartLegend, LEGEND_HEIGHT } from './ChartLegend';
import { ChartTooltip } from './ChartTooltip';
import { Path, Shape, Surface } from './drawing';
import { useChartTouch } from './useChartTouch';

type CategoryChartProps = Pick<ChartInput, 'width' | 'height' | 'categories' | 'series' | 'bounds' | 'slantsLabels'> & {
  /** Names the series above the chart, within its height. */
  showsLegend?: boolean;
  isZoom?: boolean;
  /** Writes each bar's value above it. */
  isShowLabel?: boolean;
  /** The series that the tooltip tells of at a category, if not all of them. */
  toldAt?(series: readonly Series[], index: number): readonly Series[];
};

const FONT_SIZE = 11;
const LABEL_WIDTH = 120;
const LINE = 16;
const DASH = [4, 3];

/** Bars and lines over a row of categories. */
export function CategoryChart({ showsLegend, ...props }: CategoryChartProps) {
  // Other categories begin anew, with all of them in view.
  const count = props.categories.length;
  // A changed count gives a new key, so React mounts a fresh Chart and the state in useChartTouch
  // starts over. Without it a selected index could point past the end of a shortened list.
  if (!showsLegend) return <Chart key={count} {...props} />;
  // The legend's share comes off the given height: 220 leaves 220 - 36 = 184 for the chart, and
  // the whole stays 220 high.
  return (
    <View style={{ width: props.width }}>
      <ChartLegend series={props.series} />
      <Chart key={count} {...props} height={props.height - LEGEND_HEIGHT} />
    </View>
  );
}

function Chart({ isZoom = false, isShowLabel = false, toldAt = (all) => all, ...input }: CategoryChartProps) {
  const { width, height, categories, series } = input;
  const defaultColor = globals.__NAV_BAR_BG_COLOR__;
  const { window, selected, handlers } = useChartTouch(categories.length, isZoom);
  const fontSize = FONT_SIZE + globals.font;
  const layout = chartLayout({ ...input, window, fontSize, defaultColor });
  const { plot, pitch } = layout;
  // The grid and the base line are drawn even then; the note is only added over them.
  const isEmpty = layout.bars.length + layout.lines.length === 0;

  // The centre of the selected category, from the plot's left edge. With selected 4, a window from
  // 2 and a pitch of 30 it is (4 + 0.5 - 2) * 30 = 75. A negative selected means no choice, and
  // then nothing drawn uses this value.
  const middle = (selected + 0.5 - window.from) * pitch;
  // The tooltip opens towards the wider half, 12 away from the upright line. For a width of 300
  // and a plot 240 wide at left 40, a middle of 75 gives left 127, and a middle of 200 gives right
  // 300 - 40 - 200 + 12 = 72.
  const tooltipSide =
    middle < plot.width / 2 ? { left: plot.left + middle + 12 } : { right: width - plot.left - middle + 12 };
  return (
    <View testID="chart" style={[styles.chart, { width, height }]} {...handlers(layout)}>
      <View style={[styles.plot, plot]}>
        <Drawing layout={layout} selected={selected < 0 ? null : middle} />
        {(['left', 'right'] as const).map((side) =>
          layout.ticks[side].map(({ text, y }) => (
            <Text key={`${side} ${y}`} style={[styles.value, { [side === 'left' ? 'right' : 'left']: plot.width + 6, top: y - 8 }]}>
              {text}
            </Text>
          )),
        )}
        {layout.categoryLabels.map((label) => (input.slantsLabels ? drawSlanted(label) : drawLabel(label, 0)))}
        {isShowLabel && layout.barLabels.map((label) => drawLabel(label, -16 - globals.font))}
        {isEmpty && <Text style={[styles.empty, { top: plot.height / 2 - 10 }]}>暂无数据</Text>}
      </View>
      {selected >= 0 && (
        <View style={[styles.tooltip, tooltipSide, { top: plot.top }]}>
          <ChartTooltip
            title={categories[selected]}
            index={selected}
            series={toldAt(series, selected)}
            defaultColor={defaultColor}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Centres the text on x without measuring it, by means of a box of fixed width: an x of 200 puts
 * the left edge at 140. A negative shift lifts the text, which is how bar values come to stand
 * above their bars.
 */
function drawLabel({ text, x, y }: ChartLabel, shift: number) {
  return (
    <Text
      key={`${x} ${y}`}
      numberOfLines={1}
      style={[styles.label, { left: x - LABEL_WIDTH / 2, top: y + shift }]}
    >
      {text}
    </Text>
  );
}

/**
 * The box ends at x and turns about the middle of its right edge. Taking off half a line puts that
 * middle at y, so the end of the text stays at its category whatever its length.
 */
const drawSlanted = ({ text, x, y }: ChartLabel) => (
  <Text key={x} numberOfLines={1} style={[styles.label, styles.slanted, { left: x - LABEL_WIDTH, top: y - LINE / 2 }]}>
    {text}
  </Text>
);

/**
 * Later shapes cover earlier ones, so bars and lines hide the grid and the selection line, and the
 * base line lies over them all. The surface is 1 higher than the plot to leave room for a stroke
 * along the bottom edge.
 */
function Drawing({ layout, selected }: { layout: ChartLayout; selected: number | null }) {
  const { plot, rules, base, bars, lines } = layout;
  const across = (path: Path, y: number) => path.moveTo(0, y).lineTo(plot.width, y);
  // The Path's methods return the Path itself, so reduce gathers all rules in one outline and the
  // grid needs a single shape.
  const grid = rules.reduce(across, new Path());
  return (
    <Surface width={plot.width} height={plot.height + 1}>
      <Shape d={grid} stroke="#D8D8D8" strokeDash={DASH} />
      {selected !== null && (
        <Shape
          d={new Path().moveTo(selected, 0).lineTo(selected, plot.height)}
          stroke="#999999"
          strokeDash={DASH}
        />
      )}
      {bars.map(({ color, d }) => (
        <Shape key={color} d={d} fill={color} />
      ))}
      {lines.map(({ color, d, strokeDash }, order) => (
        <Shape key={order} d={d} stroke={color} strokeWidth={2} strokeDash={strokeDash} />
      ))}
      <Shape d={across(new Path(), base)} stroke="#6E7079" />
    </Surface>
  );
}

const styles = StyleSheet.create({
  chart: { userSelect: 'none', ...sidewaysTouches },
  plot: { position: 'absolute', pointerEvents: 'none' },
  value: { position: 'absolute', fontSize: FONT_SIZE, lineHeight: 16, color: '#6E7079' },
  label: {
    position: 'absolute',
    width: LABEL_WIDTH,
    fontSize: FONT_SIZE,
    lineHeight: LINE,
    textAlign: 'center',
    color: '#6E7079',
  },
  slanted: { textAlign: 'right', transformOrigin: 'right', transform: [{ rotate: `${-SLANT}rad` }] },
  empty: { position: 'absolute', width: '100%', textAlign: 'center', color: '#999999' },
  tooltip: { position: 'absolute', pointerEvents: 'none' },
});
