/*
 * Polls the quote of one contract, and whether the user follows it, and draws a header over up to
 * three chart tabs. Each round sends two requests: the one for the quote reports back to the
 * polling, the other just sets the button. Rounds without a quote are counted, so a short failure
 * leaves the last price standing. Following runs through a question and a request, after which the
 * opener is told through its callback.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX, setFutureStatusBarShow } from '@/services/device/device';
import type { FuturesQuote } from '@/services/futures/quote';
import { getParams } from '@/services/links/navigation';
import { Polling } from '@/services/state/Polling';
import type { ScreenProps } from '@/base/navigationTypes';

import { FuturesHistoryView } from './contract/FuturesHistoryView';
import { KLineChartView } from './contract/KLineChartView';
import { QuoteHeader } from './contract/QuoteHeader';
import { TimeShareChartView } from './contract/TimeShareChartView';
import { MOST_MISSED_POLLS } from './quoteRows';

/** What the list of quotes knows of the contract. */
type Contract = {
  code: string;
  name?: string | null;
  isSubscribe?: boolean;
  /**
   * Gets the state from before the change: true when the contract has just been removed, false
   * when it has just been added.
   */
  subscribeCallbackAction?(code: string, wasFollowed: boolean): void;
  minLine?: boolean | null;
  kLine?: boolean | null;
};

type State = {
  dataInfo: FuturesQuote | null;
  /** Whether the user follows the contract; missing until it is known. */
  isSubscribe?: boolean;
  page: number;
};

const EVERY_MS = 5000;

/** One contract: its price now, and its charts. */
export default class FuturesDetailPage extends BasePage<ScreenProps, State> {
  /**
   * Must stand above state, whose first value reads it, as class fields are set in the order they
   * are written. Without parameters it is an empty object, and then no chart tab is drawn.
   */
  private readonly contract: Contract = getParams(this).data ?? {};

  state: State = { dataInfo: null, isSubscribe: this.contract.isSubscribe, page: 0 };

  /** A question that is repeated by itself covers the screen and complains but once. */
  private hasAsked = false;
  /** Polls in a row that have brought no quote. */
  private missed = 0;

  /**
   * The last argument is a second way into missPoll, beside an answer that holds no quote.
   */
  private readonly polling = new Polling(
    (answered) => this.loadQuote(answered),
    EVERY_MS,
    () => this.missPoll(),
  );

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    this.polling.start();
    this.own(() => this.polling.stop());
  }

  private loadQuote(answered: () => void): void {
    const { code } = this.contract;
    // Takes the first quote of the list and ignores others. An empty list leaves dataInfo
    // undefined and counts as a miss.
    const take = ([dataInfo]: readonly FuturesQuote[]) => {
      // Comes before the check, so that the polling hears of an empty or failed round too.
      answered();
      if (!dataInfo) return this.missPoll();
      // Only misses in a row count; one good quote starts the count again.
      this.missed = 0;
      this.setState({ dataInfo });
    };
    this.requests.loadList('futures/getRealTimeData.do', { code }, take, {
      background: this.hasAsked,
      keepsContent: true,
      isSilent: this.hasAsked,
      // A failure takes the path of an empty list, so there is one place where misses are counted.
      failed: () => take([]),
    });
    // Set after the request above has read it: the first goes out with background and isSilent
    // false, the later ones with true. Set earlier, it would silence the first one as well.
    this.hasAsked = true;
    this.requests.load('futures/isSubscribe.do', { code }, (answer) => this.setState({ isSubscribe: isTrue(answer) }), {
      background: true,
      isSilent: true,
    });
  }

  /**
   * Counts first and compares then. Were the limit 3, three misses would keep the old quote and
   * the fourth would clear it; the next good round fills it again.
   */
  private missPoll(): void {
    if (++this.missed > MOST_MISSED_POLLS) this.setState({ dataInfo: null });
  }

  private readonly askToFollow = (): void => {
    const question = this.state.isSubscribe ? '是否需要删除自选?' : '是否需要加为自选?';
    AlertUtils.alertWithMsg(question, '确定', this.follow, '取消');
  };

  private readonly follow = (): void => {
    const { code, subscribeCallbackAction } = this.contract;
    // Held fast before the request, since a poll can change isSubscribe while it is under way. The
    // action, the callback and the new state thus go by the same value.
    const wasFollowed = Boolean(this.state.isSubscribe);
    this.requests.send<string>(wasFollowed ? 'futures/removeCode.do' : 'futures/addCode.do', { code }, (text) => {
      subscribeCallbackAction?.(code, wasFollowed);
      this.setState({ isSubscribe: !wasFollowed });
      // An answer from before would turn the button back.
      this.polling.askAnew();
      ToastUtils.show(text || '操作成功');
    });
  };

  render(): ReactNode {
    const { dataInfo, isSubscribe, page } = this.state;
    // The two flags decide the tabs: minLine alone gives one, kLine alone two, both give three.
    // With neither there is no pager, just the header.
    const { code, name, minLine, kLine } = this.contract;
    // Both chart views send their questions through the requests of this page.
    const charts = { code, requests: this.requests };
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: name ?? '',
          rightItemView: isSubscribe !== undefined && <FollowButton isFollowed={isSubscribe} onPress={this.askToFollow} />,
        }}
      >
        <QuoteHeader quote={dataInfo} />
        {(minLine || kLine) && (
          <TabPagerView
            isFuture
            isLock
            initialPage={page}
            handleChangeTab={({ i }) => this.setState({ page: i })}
            tabLineWidth={26}
            barHeight={40}
            tabsBarBgColor="#F4F4F4"
            normalColor="#333333"
            activeColor="#3675FC"
          >
            {minLine && chartPage('分时图', <TimeShareChartView {...charts} realTimeData={dataInfo} />)}
            {kLine && chartPage('K线图', <KLineChartView {...charts} />)}
            {kLine && chartPage('历史数据', <FuturesHistoryView code={code} navigation={this.props.navigation} />)}
          </TabPagerView>
        )}
      </ScreenFrame>
    );
  }
}

/** A page of the pager; phones without a home button need room below it. */
const chartPage = (name: string, view: ReactElement) => (
  <TabPage tabLabel={name}>
    <View style={[styles.page, isIphoneX() && styles.raised]}>{view}</View>
  </TabPage>
);

/** A reply without a result comes as its message, which is no yes. */
const isTrue = (answer: unknown) => answer === true || answer === 1 || answer === 'true';

/**
 * The label names what a tap will do, not how things stand: a followed contract offers its
 * removal.
 */
function FollowButton({ isFollowed, onPress }: { isFollowed: boolean; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={[styles.follow, isFollowed && styles.followed]} onPress={onPress}>
      <FittedText style={styles.followText}>{isFollowed ? '删除自选' : '加自选'}</FittedText>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  raised: { marginBottom: 20 },
  follow: { paddingHorizontal: 6, paddingVertical: 5, borderRadius: 4, backgroundColor: '#FC3737' },
  followed: { backgroundColor: 'grey' },
  followText: { fontSize: 12, color: 'white' },
});
