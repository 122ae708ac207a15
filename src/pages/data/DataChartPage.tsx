import type { ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { MultiLineChartView } from './components/MultiLineChartView';
import { isEmptyCell, rowsOf, SERIES_COLORS, type SeriesCell, type SeriesTable } from './seriesTable';

type Params = { /** The ids of the series, joined by commas. */ pids?: string | number; titleName?: string; style?: StyleProp<ViewStyle> };

type State = { /** Nothing until it has arrived. */ historyData: SeriesTable | null };

const DATE_WIDTH = 85;
/** At each side of a figure. */
const SPACE = 4;

/** The history of one data series, or of several beside one another: a chart over a table. */
export default class DataChartPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = { historyData: null };

  protected screenDidMount(): void {
    afterTransitions(() => this.queryQuoteDataType());
  }

  protected userDidChange(shown: () => void): void {
    this.queryQuoteDataType(shown);
  }

  private queryQuoteDataType(shown?: () => void): void {
    this.requests.load<SeriesTable>(
      'treasure/queryQuoteDataType.do',
      { pid: this.params.pids },
      (historyData) => this.setState({ historyData }, shown),
      { accepts: (reply) => Boolean(reply) && typeof reply === 'object' },
    );
  }

  render(): ReactNode {
    const { historyData } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.titleName ?? '图表' }} style={this.params.style}>
        <FlatList
          data={historyData ? rowsOf(historyData) : []}
          keyExtractor={([date], index) => `${index} ${date}`}
          initialNumToRender={15}
          ListHeaderComponent={
            <>
              <MultiLineChartView historyData={historyData} />
              {historyData && <Captions {...historyData} />}
            </>
          }
          renderItem={({ item }) => <Row cells={item} />}
        />
      </ScreenFrame>
    );
  }
}

function Captions({ title }: SeriesTable) {
  if (!Array.isArray(title)) return null;
  return (
    <View style={[styles.row, styles.captions]}>
      {title.map((caption, column) => (
        <Text
          key={column}
          style={[column ? styles.cell : styles.date, styles.caption, { color: SERIES_COLORS[column - 1] ?? colors.text }]}
        >
          {caption}
        </Text>
      ))}
    </View>
  );
}

function Row({ cells }: { cells: readonly SeriesCell[] }) {
  const [date, ...values] = cells;
  const width = (globals.__ScreenWidth__ - DATE_WIDTH) / Math.max(values.length, 1) - 2 * SPACE;
  return (
    <View testID="series-day" style={styles.row}>
      <View style={styles.date}>
        <FigureText width={DATE_WIDTH - 2 * SPACE} style={styles.figure}>
          {date ?? ''}
        </FigureText>
      </View>
      {values.map((value, column) => (
        <View key={column} style={styles.cell}>
          <FigureText width={width} style={styles.figure}>
            {isEmptyCell(value) ? '--' : value!}
          </FigureText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  captions: { paddingVertical: 6, backgroundColor: '#f5f5f5', borderBottomColor: '#c9c9c9' },
  caption: { fontSize: 16, textAlign: 'center' },
  date: { width: DATE_WIDTH, alignItems: 'center' },
  cell: { flex: 1, paddingHorizontal: SPACE, alignItems: 'center' },
  figure: { fontSize: 15, color: '#454545' },
});
