/*
 * Shows the news of one channel at a time, with its categories in a column beside the list. The
 * server's reply fills the channels, and the first becomes the current one unless the present one
 * is still among them. Choosing a channel also chooses its first category, and channel and
 * category together decide what the list requests. Two events from outside can select a channel or
 * reorder them. Articles open only through a check of the user's right, with an offer for those
 * without it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CategoryColumn } from '@/components/filters/CategoryColumn';
import { ItemSeparatorView } from '@/components/lines/ItemSeparatorView';
import { NewsList, type NewsListKind } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelOrderUtils } from '@/services/channels/ChannelOrderUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { openChannelManager } from '@/services/channels/openChannelManager';
import { wasRead } from '@/services/storage/readMarks';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SearchEntry } from '../components/SearchEntry';
import { adAfter, NewsBanner, TextAdRow } from './NewsAds';
import { NewsChannelBar } from './NewsChannelBar';
import { type NewsChannel, type NewsNavigation, shownChannels, type TabNews } from './newsChannels';
import { TabNewsRow } from './TabNewsRow';

type Id = number | string;

type State = {
  channels: readonly NewsChannel[];
  /** Nothing until the channels have arrived. */
  channel: NewsChannel | null;
  cid?: Id;
};

/**
 * A font setting of 6 or more gives 100, one above 0 gives 90, and the rest 75. The column and the
 * list both use it: at setting 0 a screen 400 wide leaves 325 for the list.
 */
const columnWidth = () => (globals.font >= 6 ? 100 : globals.font > 0 ? 90 : 75);

/** The news of all channels by their categories. */
export default class NewsTabPage extends BasePage<ScreenProps, State> {
  state: State = { channels: [], channel: null };

  /**
   * Kept beside the state because it is read only on a press, to hand it to other screens, and
   * never drawn.
   */
  private others: Pick<NewsNavigation, 'more' | 'roleName'> = {};

  protected screenDidMount(): void {
    // Goes through the same method as a press on the bar, so an ID that is not among the channels
    // is ignored.
    this.own(events.on('news_subscribe_item_key', ({ data }) => this.select(data?.id)));
    this.own(
      events.on('NavNewsDataHasChange', (order) =>
        this.setState(({ channels }) => ({ channels: ChannelOrderUtils.getSortArray(channels, order) ?? channels })),
      ),
    );
    this.loadChannels();
  }

  /** The order of the channels is the user's; the one in front stays. */
  protected userDidChange(shown: () => void): void {
    this.loadChannels(shown);
  }

  private loadChannels(shown?: () => void): void {
    this.requests.load<NewsNavigation>(
      'news/navigation.do',
      null,
      (reply) => {
        // Used for the state and for the search below, so that both work on the same filtered list
        // and not on the raw reply.
        const channels = shownChannels(reply);
        this.others = { more: reply.more, roleName: reply.roleName };
        this.setState({ channels }, shown);
        const { channel } = this.state;
        // Before the first reply `channel` is null, so nothing matches and the first channel is
        // shown. Later a channel that is still offered keeps its chosen category; one that has
        // gone gives way to the first.
        if (!channels.some(({ id }) => id === channel?.id)) this.show(channels[0]);
      },
      {
        // The first channel must have a category, since `show` may take that channel and its first
        // category right after. This also rules out an empty list of channels.
        accepts: (reply) => Boolean(shownChannels(reply)[0]?.list?.length),
        keepsContent: this.state.channel !== null,
      },
    );
  }

  private show(channel: NewsChannel): void {
    // Channel and category change in one update, so the list is never drawn with the category of
    // the previous channel.
    this.setState({ channel, cid: channel.list?.[0]?.id });
  }

  private readonly select = (id?: Id): void => {
    const channel = this.state.channels.find((one) => one.id === id);
    // Choosing the channel already in front does nothing; otherwise `show` would put its category
    // back to the first.
    if (channel && id !== this.state.channel?.id) this.show(channel);
  };

  /**
   * The category is part of the key of `NewsList`, so a new one mounts a fresh list instead of
   * adding to the old rows.
   */
  private readonly selectCategory = (cid: Id): void => this.setState({ cid });

  /** The channels as the screens that manage and sell them take them. */
  private navigationData() {
    const { more: moreData, roleName } = this.others;
    return { moreData, showData: this.state.channels, roleName };
  }

  private readonly toMore = (): void => openChannelManager('news', this.navigationData());

  private open(data: TabNews, { id }: NewsChannel): void {
    // Carries the channels along with the ID of the article's channel, so the offer knows where
    // the reader came from.
    const offer = { reason: 'closedArticle', data: { ...this.navigationData(), guessVid: { id } } } as const;
    whenAllowed({ right: data.hasRight, offer }, () =>
      this.navigateWithHorizontal('NewsContentPage2', { data, cid: this.state.cid, pid: id }),
    );
  }

  private openCategory({ categoryName: title, vid: id, categoryID: cid }: TabNews): void {
    this.navigateWithHorizontal('NewsCategoryListPage', { title, id, cid });
  }

  /**
   * Describes the list for one channel and category. Only a category ID above 0 is sent: 0 and a
   * missing one, which becomes NaN, make the condition false, and spreading false adds no field.
   */
  private newsOf(channel: NewsChannel, cid?: Id): NewsListKind<TabNews> {
    return {
      action: 'news/queryNewsByMore.do',
      fields: { id: channel.id, ...(Number(cid) > 0 && { cid }) },
      listViewWidth: globals.__ScreenWidth__ - columnWidth(),
      separatorView: () => <ItemSeparatorView />,
      renderRow: (news, { index, ids }) => {
        // The index is the row's place in the list, by which `adAfter` decides; most rows get
        // `undefined` and are drawn alone.
        const ad = adAfter(index, channel.id, cid);
        return (
          <>
            <TabNewsRow
              news={news}
              isRead={wasRead(ids, news.id)}
              onPress={() => this.open(news, channel)}
              onCategory={() => this.openCategory(news)}
            />
            {ad && <TextAdRow ad={ad} />}
          </>
        );
      },
    };
  }

  /**
   * Takes the channel as an argument because `render` calls it only once there is one, which
   * spares null checks here and in the press handlers.
   */
  private createContent(channel: NewsChannel): ReactNode {
    const { cid } = this.state;
    const toSearch = () =>
      this.navigateWithoutAnimation('NewsSearchPage', { keywords: channel.words, id: channel.id });
    return (
      <>
        {channel.search && <SearchEntry onPress={toSearch} />}
        <NewsBanner channelId={channel.id} screen={this} />
        <View style={styles.content}>
          <CategoryColumn
            categories={channel.list ?? []}
            selected={cid}
            width={columnWidth()}
            onSelect={this.selectCategory}
          />
          <View style={styles.news}>
            <NewsList key={`${channel.id} ${cid}`} screen={this} kind={this.newsOf(channel, cid)} />
          </View>
        </View>
      </>
    );
  }

  render(): ReactNode {
    const { channels, channel } = this.state;
    // Until a channel is known there is nothing to select, so a plain title without a back button
    // stands in for the channel bar.
    const bar = channel ? (
      <NewsChannelBar channels={channels} selected={channel.id} onSelect={this.select} onMore={this.toMore} />
    ) : (
      { title: '资讯', backButtonShow: false }
    );
    return (
      <ScreenFrame screen={this} bar={bar}>
        {channel && this.createContent(channel)}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ content: { flex: 1, flexDirection: 'row' }, news: { flex: 1 } });
