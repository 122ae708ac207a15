import { createRef, type ReactNode, type Ref } from 'react';

import { TabTitle } from '@/components/bars/TabTitle';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ReloadView } from '@/components/status/ReloadView';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import type { TabPagerHandle } from '@/components/tabs/TabPagerView';
import { openChannelManager } from '@/services/channels/openChannelManager';
import { type ChannelNavigation, type QuoteChannel } from '@/services/quotes/markets';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import {
  __SYS_WIDTH_UPDATE__,
  __VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__,
  events,
} from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { soundNavigation } from './channels';
import { SpotChannelView } from './components/SpotChannelView';

type Params = {
  /** The channel to begin with, used together with a title. */
  pid?: number | string;
  pName?: string;
  /** Begins with scrap steel, filtered by the area that was tapped on its map. */
  isIndex?: boolean;
  indexArea?: string;
};

type State = {
  /** Nothing until the server has answered. */
  showData: readonly QuoteChannel[] | null;
  moreData?: readonly QuoteChannel[] | null;
  roleName?: string | null;
  /** The page that the pager goes to at each draw. */
  initialPage: number;
  /** Rises when a channel has got other filters, which its page takes but once. */
  edition: number;
  allWidth: number;
};

/** The prices of each channel, as the second tab or opened from a price map. */
export default class SpotPage extends BasePage<ScreenProps, State> {
  private params: Params = getParams(this);
  private readonly pager = createRef<TabPagerHandle>();
  private readonly channelsChanged = new ReloadFlag('spotDidUpdateNavigationData');
  /** The channel that is shown; its place changes with the order. */
  private chosen?: number | string = this.params.isIndex ? SCRAP_STEEL : undefined;
  /** The area that was tapped on the map; scrap steel begins with it until another one is chosen. */
  private indexArea = this.params.indexArea;

  state: State = {
    showData: null,
    initialPage: 0,
    edition: 0,
    allWidth: globals.__ScreenWidth__,
  };

  protected screenDidMount(): void {
    const listeners: Record<string, (payload?: any) => void> = {
      [__VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__]: this.showChannel,
      [__SYS_WIDTH_UPDATE__]: () => this.setState({ allWidth: globals.__ScreenWidth__ }),
      ...(!this.params.pName && { NavSpotDataHasChange: () => this.loadChannels() }),
    };
    for (const [name, listener] of Object.entries(listeners)) this.own(events.on(name, listener));
    this.loadChannels();
  }

  /** The price map of the home tab opens this tab anew, whether or not it was shown before. */
  componentDidUpdate(): void {
    const params: Params | undefined = this.props.navigation.state.params?.data;
    if (!params || params === this.params) return;
    this.params = params;
    this.indexArea = params.indexArea;
    if (params.isIndex) this.chosen = SCRAP_STEEL;
    this.goTo(this.firstPage(this.state.showData ?? []));
  }

  /** The channels, and which prices in them are open, are the user's. */
  protected userDidChange(shown: () => void): void {
    this.channelsChanged.take();
    this.loadChannels(shown);
  }

  protected componentDidFocus(): void {
    if (this.channelsChanged.take()) this.loadChannels();
  }

  private loadChannels(shown?: () => void): void {
    this.requests.load<ChannelNavigation | null>(
      'quote/navigation.do',
      null,
      (reply) => {
        const { show: showData, more: moreData, roleName } = soundNavigation(reply);
        this.setState(({ showData: before, initialPage, edition }) => ({
          showData,
          moreData,
          roleName,
          initialPage: this.firstPage(showData) ?? initialPage,
          edition: before && haveOtherFilters(before, showData) ? edition + 1 : edition,
        }), shown);
      },
      { keepsContent: Boolean(this.state.showData?.length) },
    );
  }

  /** The page that the screen was opened for or that was chosen, if there is one. */
  private firstPage(channels: readonly QuoteChannel[]): number | undefined {
    const { pName, pid } = this.params;
    return placeOf(pName && pid ? pid : this.chosen, channels);
  }

  private readonly showChannel = (id?: number | string): void => {
    if (!id) return;
    this.chosen = id;
    this.props.navigation.navigate('SpotPage');
    this.goTo(placeOf(id, this.state.showData ?? []));
  };

  /** The pager is told, too: while the screen loads for another user, and after that has failed, a draw moves nothing. */
  private goTo(page?: number): void {
    if (page === undefined) return;
    this.setState({ initialPage: page });
    this.pager.current?.goToPage(page);
  }

  private readonly noteArea = (area: string): void => {
    if (area !== this.indexArea) this.indexArea = undefined;
  };

  private readonly toMore = (): void => {
    const { showData, moreData, roleName } = this.state;
    openChannelManager('spot', { showData, moreData, roleName });
  };

  render(): ReactNode {
    const { navigation } = this.props;
    const { showData, initialPage, edition, allWidth } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          customNavBar: (
            <TabTitle
              width={allWidth}
              searchID="spot-search"
              navigation={navigation}
              onSearch={() => this.navigateWithoutAnimation('AuctionSearchPage', { type: 2, from: 1 })}
            />
          ),
        }}
      >
        {this.waterMark()}
        <ChannelPager
          key={edition}
          pager={this.pager}
          channels={showData ?? []}
          initialPage={initialPage}
          rightItemFuc={this.toMore}
        >
          {(channel, ref) => (
            <SpotChannelView
              ref={ref as Ref<SpotChannelView>}
              channel={channel}
              indexArea={this.indexArea}
              navigation={navigation}
              onEnter={(id) => (this.chosen = id)}
              onArea={this.noteArea}
            />
          )}
        </ChannelPager>
        <ReloadView isVisible={showData?.length === 0} reloadAction={() => this.loadChannels()} customStyle={{ top: 0 }} />
      </ScreenFrame>
    );
  }
}

/** The place of a channel among others, as the pager counts its pages. */
function placeOf(id: number | string | undefined, channels: readonly QuoteChannel[]): number | undefined {
  const place = channels.findIndex((channel) => String(channel.id) === String(id));
  return place < 0 ? undefined : place;
}

const haveOtherFilters = (before: readonly QuoteChannel[], now: readonly QuoteChannel[]): boolean =>
  now.some(({ id, quoteList }) => {
    const known = before.find((channel) => channel.id === id);
    return known && JSON.stringify(known.quoteList) !== JSON.stringify(quoteList);
  });
