import type { ReactNode } from 'react';
import { View } from 'react-native';

import { NewsItemView } from '@/components/feed/NewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { NewsList, type NewsListKind } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { listOf } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type IndicatorKind, kinds } from './indicatorKinds';
import { IndicatorBlock } from './IndicatorBlock';

type State = {
  /** Nothing until they have arrived. */
  indicators: object[] | null;
};

/** Of what stands in the place of the news. */
const NOTE_HEIGHT = 200;

/** A section's indicators over the first of its news; `kinds` tells how the screens differ. */
export default class IndicatorPage extends BasePage<ScreenProps, State> {
  state: State = { indicators: null };

  private readonly entry: CategoryItem = getParams(this);
  private readonly kind: IndicatorKind = kinds[this.routeName] ?? kinds.IronFuturesPage;

  protected screenDidMount(): void {
    this.loadIndicators();
  }

  /** Prices that were closed open in place. */
  protected userDidChange(shown: () => void): void {
    this.loadIndicators(shown);
  }

  private loadIndicators(shown?: () => void): void {
    const { action, pick } = this.kind;
    this.requests.load(
      action,
      { id: this.entry.id },
      (reply) => this.setState({ indicators: listOf(pick(reply)) }, shown),
      {
        background: true,
        accepts: (reply) => Array.isArray(pick(reply)),
        failed: (_error, isOfToday) => isOfToday || this.setState({ indicators: null }),
      },
    );
  }

  private readonly news: NewsListKind<NewsItem> = {
    action: 'index/news.do',
    // The first page is all that is shown.
    fields: { page: 1, pageSize: globals.__SYS_PAGE_SIZE__, id: this.entry.id },
    pagination: false,
    refreshable: false,
    emptyViewHeight: NOTE_HEIGHT,
    fetchingViewHeight: NOTE_HEIGHT,
    // Whoever tries again gets the indicators, too, had these failed as well.
    failedView: (retry) => (
      <View style={{ height: NOTE_HEIGHT }}>
        <LoadFailedView
          onRetry={() => {
            if (!this.state.indicators) this.loadIndicators();
            retry();
          }}
        />
      </View>
    ),
    separatorView: () => null,
    headerView: () =>
      this.state.indicators && (
        <IndicatorBlock kind={this.kind} entry={this.entry} indicators={this.state.indicators} />
      ),
    renderRow: ({ text, channelName, hits, time, defaultPicUrl }) => (
      <NewsItemView title={text} tag={channelName} hits={hits} time={time} img={defaultPicUrl} />
    ),
    onPress: ({ id }) => this.navigateWithHorizontal('NewsContentPage2', { data: { id } }),
  };

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.entry.pName ?? '', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <NewsList screen={this} kind={this.news} />
      </ScreenFrame>
    );
  }
}
