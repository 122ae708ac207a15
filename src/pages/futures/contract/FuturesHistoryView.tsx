import type { ReactNode } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PaginationViews } from '@/components/list/PaginationViews';
import { BasePage } from '@/components/screen/BasePage';
import { LoadingView } from '@/components/status/LoadingView';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { setFutureStatusBarShow } from '@/services/device/device';
import type { FuturesBar } from '@/services/futures/bars';
import { getColor } from '@/services/futures/changes';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ChartLoadingOverlay } from './ChartLoadingOverlay';
import { type HistoryDay, historyMonths } from './historyTable';
import { useContractData } from './useContractData';

type Period = { begin: string; end: string };

/** What a contract closed at on each day, by months; on all days until a period is chosen. */
export class FuturesHistoryView extends BasePage<ScreenProps & { code: string }, Period> {
  state: Period = { begin: '', end: '' };

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  /** Asks for the period. */
  readonly searchAction = (): void => {
    const { begin: start, end } = this.state;
    this.navigateWithHorizontal('DateRangePickerPage', { start, end, callback: this.searchCallback });
  };

  private readonly searchCallback = (begin: string, end: string): void => this.setState({ begin, end });

  render(): ReactNode {
    const { begin, end } = this.state;
    return <HistoryTable key={`${begin} ${end}`} code={this.props.code} begin={begin} end={end} requests={this.requests} />;
  }
}

function HistoryTable({ code, requests, ...period }: Period & { code: string; requests: ScreenRequests }) {
  const { data, state, reload } = useContractData(requests, 'futures/getKLine.do', { code, ...period }, (reply) =>
    historyMonths(listOf<FuturesBar>(reply), code),
  );
  return (
    <View style={styles.page}>
      <SectionList
        sections={data ?? []}
        keyExtractor={({ datetime }, index) => `${datetime} ${index}`}
        initialNumToRender={20}
        ListHeaderComponent={state === 'loading' ? PaginationViews._renderPaginationFetchingView() : null}
        renderSectionHeader={({ section }) => <MonthHead title={section.title} />}
        renderItem={({ item }) => <DayRow {...item} />}
      />
      {state === 'failed' && <ChartLoadingOverlay state={state} isEmpty onReload={reload} />}
      <LoadingView isVisible={state === 'loading' && period.begin !== ''} />
    </View>
  );
}

/** The room for a figure in a column that takes so many of the row's eleven parts. */
const columnWidth = (parts: number) => ((globals.__ScreenWidth__ - 10) / 11) * parts - 6;

const MonthHead = ({ title }: { title: string }) => (
  <View style={[styles.row, styles.head]}>
    <Text style={[styles.wide, styles.month]}>{title}</Text>
    <Text style={styles.wide}>收盘</Text>
    <Text style={styles.wide}>涨跌</Text>
    <View style={styles.narrow}>
      <FigureText width={columnWidth(2)} style={styles.settle}>
        结算价
      </FigureText>
    </View>
  </View>
);

/** A change with its sign; nothing has changed against nothing. */
function changeText(uad: string): string {
  const change = parseFloat(uad);
  if (Number.isNaN(change)) return ' -- ';
  if (!change) return '平';
  return change > 0 ? `+${change}` : String(change);
}

function DayRow({ datetime, close, uad, settle }: HistoryDay) {
  const color = getColor(uad);
  return (
    <View testID="history-day" style={styles.row}>
      <View style={styles.wide}>
        <FigureText width={columnWidth(3)} style={styles.day}>
          {datetime}
        </FigureText>
      </View>
      <View style={styles.wide}>
        <FigureText width={columnWidth(3)} style={[styles.figure, { color }]}>
          {Number.isNaN(close) ? '--' : close}
        </FigureText>
      </View>
      <View style={styles.wide}>
        <FigureText width={columnWidth(3)} style={[styles.figure, { color }]}>
          {changeText(uad)}
        </FigureText>
      </View>
      <View style={styles.narrow}>
        <FigureText width={columnWidth(2)} style={styles.settle}>
          {Number.isNaN(settle) ? '--' : settle}
        </FigureText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.page,
  },
  head: { backgroundColor: colors.surface },
  wide: { flex: 3, fontSize: 14, color: colors.text },
  narrow: { flex: 2, fontSize: 14, color: colors.text },
  month: { fontSize: 16, color: 'red' },
  day: { fontSize: 13, fontWeight: 'bold', color: colors.text },
  figure: { fontSize: 16 },
  settle: { fontSize: 14, color: colors.text },
});
