import { createRef, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type DateRange, DateRangeBar } from '@/components/dates/DateRangeBar';
import { type TrendChartHandle, TrendChartView } from '@/components/quote/TrendChartView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { type Period, type PriceGroup, priceGroups, type PriceHistoryRow } from '@/services/quotes/priceHistory';
import { isHidden } from '@/services/quotes/quote';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events, PAY_REFRESH_DATA } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { CallForMore } from './components/CallForMore';
import { PriceGroupList } from './components/PriceGroupList';
import { isMill, type PriceHistory, requestOf, rowsOf, type Subject, titleOf } from './history';

type Params = {
  /** Web pages give the product itself in place of a record that holds it. */
  data?: Subject;
  /** The market and its channel. */
  id?: number | string;
  pid?: number | string;
  /** 1 covers the statistics with a way to call the customer service. */
  flag?: number;
  style?: StyleProp<ViewStyle>;
};

type State = {
  subject: Subject;
  /** Newest first; nothing until the server has answered. */
  history: PriceHistoryRow[] | null;
  /** The chosen statistics, -1 before there are any. */
  tab: number;
  /** Nothing while they are counted. */
  groups: PriceGroup[] | null;
  range: DateRange;
};

const TABS: { name: string; period: Period }[] = [
  { name: '周统计', period: 'week' },
  { name: '月统计', period: 'month' },
  { name: '时段统计', period: 'whole' },
];
const [WEEKS, , WHOLE] = TABS.keys();
const COUNTING_MS = 200;

/** The history of one price: its chart, and its days with their statistics. */
export default class SpotHistoryTrendPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly market = this.params.data ? this.params : {};
  private readonly chart = createRef<TrendChartHandle>();
  private certificate: PriceHistory = {};
  private stopCounting = () => {};

  state: State = {
    subject: this.params.data ?? (this.params as Subject),
    history: null,
    tab: -1,
    groups: null,
    range: {},
  };

  protected screenDidMount(): void {
    this.own(events.on(PAY_REFRESH_DATA, () => this.load()));
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.load();
  }

  /** The right to price certificates is the user's. */
  protected userDidChange(shown: () => void): void {
    this.load(false, shown);
  }

  private load(isSearch = false, renewed?: () => void): void {
    const { subject, range, history } = this.state;
    const [action, params] = requestOf(subject, range.start || null, range.end || null);
    this.requests.load<PriceHistory | null>(
      action,
      params,
      (reply) => {
        this.certificate = reply ?? {};
        const rows = rowsOf(this.certificate, subject);
        // Few rows tell whether the price is followed, and none of them for another user.
        const isConfig = (renewed ? null : subject.isConfig) ?? this.certificate.isSubscribe;
        this.setState({ history: rows, subject: { ...priced(subject, rows), isConfig } }, () => {
          this.updateChart();
          renewed?.();
        });
        const { tab, groups } = this.state;
        if (renewed && groups) this.setState({ groups: priceGroups(rows, TABS[tab].period) });
        else this.changeTab(isSearch ? WHOLE : renewed ? Math.max(tab, WEEKS) : WEEKS, true);
      },
      { keepsContent: history !== null && !renewed, failed: (error) => isSearch && tellConnectionLost(error) },
    );
  }

  private readonly updateChart = (): void => {
    const { start, end } = this.state.range;
    const { exportPdf, specifications, priceType, exportRole } = this.certificate;
    this.chart.current?.updateDate(
      start || null,
      end || null,
      exportPdf === true,
      specifications ?? '',
      priceType ?? '',
      exportRole === true,
    );
  };

  private readonly changeTab = (tab: number, recounts = false): void => {
    if (tab === this.state.tab && !recounts) return;
    this.setState({ tab, groups: null });
    this.stopCounting();
    this.stopCounting = this.after(COUNTING_MS, () => {
      const { history } = this.state;
      if (history) this.setState({ groups: priceGroups(history, TABS[tab].period) });
    });
  };

  render(): ReactNode {
    const { subject, history, tab, groups, range } = this.state;
    const { id, pid } = this.market;
    return (
      <ScreenFrame
        screen={this}
        style={this.params.style}
        bar={{ title: titleOf(subject), showBarBorderBottomLine: true }}
      >
        <TrendChartView
          // The chart's head takes its price only once.
          key={hasPrice(subject) ? 'priced' : 'waiting'}
          ref={this.chart}
          historyData={history}
          data={subject}
          id={id}
          pid={pid}
          disableFollow={isMill(subject)}
          navigation={this.props.navigation}
        />
        <SegmentedBarView tabs={TABS} tabIndex={tab} justifyItem="fixed" onChange={this.changeTab} />
        <DateRangeBar
          {...range}
          onChange={(next) => this.setState({ range: next }, this.updateChart)}
          onSearch={() => this.load(true)}
        />
        <View style={styles.statistics}>
          <PriceGroupList groups={groups} />
          {this.params.flag === 1 && <CallForMore top={tab === WHOLE ? 140 : 180} />}
        </View>
      </ScreenFrame>
    );
  }
}

/** Web pages name a product without its price, and others with a closed one; its newest day tells it. */
function priced(subject: Subject, [newest]: PriceHistoryRow[]): Subject {
  return !hasPrice(subject) && newest ? { ...subject, price: newest.priceStr, uad: newest.uad } : subject;
}

const hasPrice = ({ price }: Subject): boolean => price !== undefined && !isHidden(price);

const styles = StyleSheet.create({ statistics: { flex: 1 } });
