/*
 * Shows two prices of a product and the basis between them, first as three figures from the
 * navigation parameters, then as a chart and a table fed by one request. The chart takes the days
 * in the order of the reply, the table takes them reversed. A day is an array with the date at 0
 * and the figures at 1 to 3. The captions, the lines and the columns rely on that one order, so it
 * has to change in all of them together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CategoryChart } from '@/components/chart/CategoryChart';
import { colors } from '@/components/colors';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { setFutureStatusBarShow } from '@/services/device/device';
import { getColor } from '@/services/futures/changes';
import type { Figure } from '@/services/futures/numbers';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';

import type { BasisHistoryRow, BasisRow } from './basis';

type Reply = { list?: BasisHistoryRow[] | null } | null;

/**
 * Both prices at the top have this fixed colour; the basis alone is coloured by its value.
 */
const RED = '#F11200';
/**
 * Stands in for null and undefined only, as it is applied with ??; a figure of 0 is shown as 0.
 */
const NONE = '--';
const CHART_HEIGHT = 300;
/**
 * The place in this list counts twice: it gives the captions of the three figures at the top, and
 * the line at index n reads column n + 1 of a day, so 基差 at index 2 reads column 3. The basis has
 * an axis of its own because a difference can be far smaller than the prices it comes from, and
 * would look flat on theirs.
 */
const SERIES = [
  { name: '现货价', color: '#5470c6', axis: 'left' },
  { name: '期货价', color: '#91cc75', axis: 'left' },
  { name: '基差', color: '#fac858', axis: 'right' },
] as const;

/** Where the basis stands in a row of the history. */
const BASIS = 3;

/**
 * Rows that are no arrays are dropped, as a day is read by position. The filter also makes a new
 * array, so the reverse() in render turns a copy and leaves the reply in its order for the chart.
 */
const daysOf = (reply: Reply) => listOf<BasisHistoryRow>(reply?.list).filter(Array.isArray);

/** How a price has moved against its futures. */
export default class JichaDetailPage extends BasePage {
  /**
   * Here the parameters are the row themselves, not wrapped in a data field as on
   * FuturesDetailPage.
   */
  private readonly row: Omit<BasisRow, 'id'> & { futureId?: number | string | null } = getParams(this);

  protected logsPageView(): boolean {
    return false;
  }

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  /**
   * The three figures need no request and are there at once. On a screen 360 wide each has 360 / 3
   * - 8 = 112 to fit into.
   */
  render(): ReactNode {
    const { name, futureId, productPrice, futuresPrice, basisDiff } = this.row;
    return (
      <ScreenFrame screen={this} bar={{ title: name ?? '' }}>
        <View style={styles.now}>
          {([[productPrice, RED], [futuresPrice, RED], [basisDiff, getColor(basisDiff)]] as const).map(([figure, color], index) => (
            <View key={index} style={styles.column}>
              <Text style={styles.label}>{SERIES[index].name}</Text>
              <FigureText width={globals.__ScreenWidth__ / 3 - 8} style={[styles.latest, { color }]}>
                {figure ?? NONE}
              </FigureText>
            </View>
          ))}
        </View>
        <View style={styles.band} />
        <QueryList<BasisHistoryRow, Reply>
          action="futures/basisDiff.do"
          query={{ id: futureId }}
          pick={(reply) => daysOf(reply).reverse()}
          renderHeader={(reply) => <History days={daysOf(reply)} />}
          renderItem={(day) => <Day figures={day} />}
          pagination={false}
          separatorMarginLeft={0}
        />
      </ScreenFrame>
    );
  }
}

/**
 * Without days the chart is left out, but its box keeps the height of 300, so the table's headings
 * do not jump when the chart comes.
 */
function History({ days }: { days: readonly BasisHistoryRow[] }) {
  // A missing figure stays in the data as null. Were it left out, the figures behind it would move
  // to the wrong dates.
  const chartValue = (figure: Figure) => figure ?? null;
  return (
    <>
      <View style={styles.chart}>
        {days.length > 0 && (
          <CategoryChart
            width={globals.__ScreenWidth__}
            height={CHART_HEIGHT}
            showsLegend
            slantsLabels
            categories={days.map(([date]) => String(date))}
            series={SERIES.map((series, order) => ({
              ...series,
              type: 'line',
              isSmooth: true,
              data: days.map((day) => chartValue(day[order + 1])),
            }))}
          />
        )}
      </View>
      <View style={[styles.row, styles.head]}>
        {['日期', ...SERIES.map(({ name }) => name)].map((title) => (
          <Text key={title} style={[styles.cell, styles.label]}>
            {title}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * Four equal columns: on a screen 360 wide a figure gets 360 / 4 - 6 = 84. Just the last column is
 * coloured by its value.
 */
function Day({ figures }: { figures: BasisHistoryRow }) {
  return (
    <View testID="basis-day" style={styles.row}>
      {[0, 1, 2, BASIS].map((column) => (
        <View key={column} style={styles.cell}>
          <FigureText
            width={globals.__ScreenWidth__ / 4 - 6}
            style={[styles.figure, column === BASIS && { color: getColor(figures[column]) }]}
          >
            {figures[column] ?? NONE}
          </FigureText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  now: { flexDirection: 'row' },
  column: { flex: 1, minHeight: 70, gap: 5, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 15, color: '#6f6f6e' },
  latest: { fontSize: 20, fontWeight: 'bold' },
  band: { height: 10, backgroundColor: colors.page },
  chart: { height: CHART_HEIGHT },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  head: { backgroundColor: colors.page },
  cell: { flex: 1, alignItems: 'center', textAlign: 'center' },
  figure: { fontSize: 16, color: colors.text },
});
