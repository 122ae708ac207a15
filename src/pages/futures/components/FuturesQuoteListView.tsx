import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { LoadingView } from '@/components/status/LoadingView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { setFutureStatusBarShow, setStatusBarShow } from '@/services/device/device';
import type { FuturesQuote } from '@/services/futures/quote';
import { listOf } from '@/services/http/paging';
import { Polling } from '@/services/state/Polling';
import type { ScreenProps } from '@/base/navigationTypes';

import { type FuturesCategory, type FuturesChild, FuturesWatchListCode } from '../category';
import { isQuoted, MOST_MISSED_POLLS, PriceMemory, quoteCells, quoteKey } from '../quoteRows';
import { ChipRow } from './ChipRow';
import { OpenAccountButton } from './OpenAccountButton';
import { QuoteTable } from './QuoteTable';

type Props = ScreenProps & { category: FuturesCategory; /** The menu entry that led here. */ psnId?: unknown };

type State = {
  chip: number;
  /** Nothing until they have arrived, and during an outage. */
  quotes: readonly FuturesQuote[] | null;
  changed: ReadonlySet<string>;
  hasFailed: boolean;
  isPercent: boolean;
  isPosition: boolean;
};

const EVERY_MS = 3000;
const WATCHED: readonly FuturesChild[] = [{ code: FuturesWatchListCode }];

/** The quotes of one tab, asked for again and again while they are in sight. */
export class FuturesQuoteListView extends BasePage<Props, State> {
  state: State = { chip: 0, quotes: null, changed: new Set(), hasFailed: false, isPercent: false, isPosition: false };

  private readonly chips = this.props.category.child ? listOf<FuturesChild>(this.props.category.child) : WATCHED;
  private readonly isWatchList = this.props.category.code === FuturesWatchListCode;
  private readonly memory = new PriceMemory();
  /** The contracts that the user follows, as far as this list knows them. */
  private followed?: string[];
  /** Polls in a row that have brought no quotes. */
  private missed = 0;

  private readonly polling = new Polling(
    (answered) => this.loadQuotes(answered),
    EVERY_MS,
    () => this.missPoll(),
  );

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenWillUnmount(): void {
    setStatusBarShow();
  }

  protected componentDidFocus(): void {
    this.polling.start();
  }

  protected componentWillBlur(): void {
    this.polling.stop();
  }

  /** Each user follows contracts of their own. */
  protected userDidChange(shown: () => void): void {
    if (this.isWatchList && !this.userWatch.isForSameUser()) this.selectChip(this.state.chip);
    shown();
  }

  private loadQuotes(answered: () => void): void {
    const { quotes, chip, hasFailed } = this.state;
    this.requests.loadList<FuturesQuote>(
      'futures/getData.do',
      { code: this.chips[chip]?.code, psnId: this.props.psnId },
      (next) => {
        answered();
        this.missed = 0;
        if (this.isWatchList) this.followed = next.map(({ code }) => String(code));
        this.setState({ quotes: next, changed: this.memory.changed(next), hasFailed: false });
      },
      {
        background: true,
        isSilent: quotes !== null || hasFailed,
        failed: () => {
          answered();
          if (this.state.quotes) this.missPoll();
          else this.setState({ hasFailed: true });
        },
      },
    );
  }

  /** Old quotes must not pass for live ones: their highlights go at once, they themselves soon after. */
  private missPoll(): void {
    if (!this.state.quotes) return;
    this.setState({ changed: new Set() });
    if (++this.missed > MOST_MISSED_POLLS) this.setState({ quotes: null, hasFailed: true });
  }

  private readonly selectChip = (chip: number): void =>
    this.setState({ chip, quotes: null, hasFailed: false }, () => this.polling.askAnew());

  private readonly openContract = (quote: FuturesQuote): void => {
    const { minLine, kLine, history } = this.props.category;
    const code = String(quote.code);
    this.navigateWithHorizontal('FuturesDetailPage', {
      data: {
        code,
        name: quote.name || quote.symbol,
        isSubscribe: this.followed?.includes(code),
        subscribeCallbackAction: this.subscribeCallback,
        minLine: Boolean(minLine) && isQuoted(quote),
        kLine,
        history,
      },
    });
  };

  /** Told by the contract's screen that the user has followed it, or follows it no more. */
  private readonly subscribeCallback = (code: string, wasFollowed: boolean): void => {
    if (!this.followed) return;
    const others = this.followed.filter((one) => one !== code);
    this.followed = wasFollowed ? others : [...others, code];
  };

  render(): ReactNode {
    const { chip, quotes, changed, hasFailed, isPercent, isPosition } = this.state;
    const columns = [
      { title: '最新' },
      { title: isPercent ? '涨跌幅' : '涨跌', onPress: () => this.setState({ isPercent: !isPercent }) },
      { title: isPosition ? '持仓量' : '成交量', onPress: () => this.setState({ isPosition: !isPosition }) },
    ];
    const rows = (quotes ?? []).map((quote) => ({
      key: quoteKey(quote),
      name: quote.name,
      cells: quoteCells(quote, { isPercent, isPosition }, changed.has(quoteKey(quote))),
      onPress: () => this.openContract(quote),
    }));
    return (
      <View style={styles.page}>
        {this.chips.length > 1 && (
          <ChipRow names={this.chips.map(({ name }) => name)} selected={chip} onSelect={this.selectChip} />
        )}
        <View style={styles.page}>
          <QuoteTable
            columns={columns}
            rows={rows}
            empty={quotes ? this.renderEmpty() : hasFailed && <LoadFailedView onRetry={() => this.selectChip(chip)} />}
          />
          <LoadingView isVisible={!quotes && !hasFailed} />
        </View>
        <OpenAccountButton />
      </View>
    );
  }

  private renderEmpty(): ReactNode {
    if (!this.isWatchList) return <Text style={styles.empty}>暂无数据</Text>;
    const explain = () =>
      this.navigateWithHorizontal('QuanPage', { url: '/futures.html', showWebViewTitleBar: true });
    return (
      <>
        <Text style={styles.empty}>没有自选品种</Text>
        <ZVTouchableOpacity onPress={explain}>
          <Text style={styles.link}>怎样添加？</Text>
        </ZVTouchableOpacity>
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  empty: { marginBottom: 15, fontSize: 16, fontWeight: 'bold', color: colors.text },
  link: { fontSize: 16, color: 'blue', textDecorationLine: 'underline' },
});
