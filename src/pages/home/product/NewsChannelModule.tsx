import type { ComponentType, ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { FeedItemRow } from '@/components/feed/FeedItemRow';
import type { NewsItem } from '@/components/feed/pressRow';
import { LineView } from '@/components/lines/LineView';
import { closeNews } from '@/services/http/closeNews';
import { findPlace } from '@/services/regions/location';
import { globals } from '@/base/globals';

import { FeedModule, type FeedState } from '../feed/FeedModule';
import { type ChannelParts, type ChannelReply, partsOf } from './channelParts';

export type NewsChannelState = FeedState<NewsItem> & {
  parts: ChannelParts;
  /** Which of the categories in `parts.newsNav` the news are of. */
  newsNavIndex: number;
};

/** A channel with the news of one section of the trade. Subclasses draw what stands over the news. */
export abstract class NewsChannelModule<
  State extends NewsChannelState = NewsChannelState,
> extends FeedModule<ChannelReply, NewsItem, State> {
  protected readonly separator: ComponentType | null = Separator;

  protected static startOfNews(): NewsChannelState {
    return { ...FeedModule.startState<NewsItem>(null), parts: partsOf({}), newsNavIndex: 0 };
  }

  protected moduleDidMount(): void {
    super.moduleDidMount();
    this.findPlace();
  }

  /** The news come at once; with the user's place, what is near him comes first. */
  private findPlace(): void {
    if (globals.longitude && globals.latitude) return;
    void findPlace().then((isFound) => {
      if (isFound && !this.requests.isClosed && this.isVisible && this.page <= 1) this._onRefresh();
    });
  }

  protected requestFields(): object {
    const { parts, newsNavIndex } = this.state;
    const type = parts.newsNav[newsNavIndex]?.category;
    return type ? { type } : {};
  }

  protected rowsOf({ news }: ChannelReply): NewsItem[] | null {
    return Array.isArray(news) ? news : null;
  }

  protected endsWith(count: number): boolean {
    return count < globals.__SYS_PAGE_SIZE__;
  }

  /** Another category of news is no reload of the channel. */
  protected showsReload(): boolean {
    return this.state.parts.newsNav.length === 0;
  }

  /** What stands over the news. */
  protected partsFrom(reply: ChannelReply): ChannelParts {
    return partsOf(reply);
  }

  protected received(reply: ChannelReply, page: number): void {
    if (page > 1 || !this.isVisible) return;
    const parts = this.partsFrom(reply);
    this.setState(({ newsNavIndex }) => ({
      parts,
      newsNavIndex: newsNavIndex < parts.newsNav.length ? newsNavIndex : 0,
    }));
  }

  private readonly closeRow = (item: NewsItem): void => this.hide(item, closeNews(item.id));

  protected renderRow(item: NewsItem, index: number): ReactElement {
    const { ids } = this.state;
    return (
      <FeedItemRow {...{ item, index, ids }} useNewStyle={false} context={this} deleteAction={this.closeRow} />
    );
  }
}

function Separator() {
  return <LineView style={styles.line} />;
}

const styles = StyleSheet.create({ line: { width: 'auto', marginLeft: 10 } });
