/*
 * Loads the channels once the screen has mounted and gives them to a pager that draws one goods
 * list for each channel. The channels, moreData and roleName of the reply share one state, which
 * the search button passes on whole to the search screen. A change of user repeats the load. The
 * reload notification fetches nothing here: it carries a channel id and turns the pager to that
 * channel.
 */
import { createRef, type ReactNode, type Ref } from 'react';

import { TabTitle } from '@/components/bars/TabTitle';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import type { TabPagerHandle } from '@/components/tabs/TabPagerView';
import type { ChannelItem, ChannelNavigation } from '@/services/channels/ChannelOrderUtils';
import { labelledOf } from '@/services/http/paging';
import { __SYS_WIDTH_UPDATE__, __VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ResourceChannelListView } from './ResourceChannelListView';

type State = Pick<ChannelNavigation, 'moreData' | 'roleName'> & { showData: ChannelItem[] };

/** Tabs that are only passed by don't load. */
const SETTLING_MS = 450;

/** Goods on offer by channel. */
export default class ResourcePage extends BasePage<ScreenProps, State> {
  state: State = { showData: [], moreData: null, roleName: null };

  /**
   * Set by the pager, so it is null while no pager is mounted; showChannel therefore asks with ?.
   * before it turns the page.
   */
  private readonly pager = createRef<TabPagerHandle>();

  protected screenDidMount(): void {
    // The title takes its width from globals, which is not state, so a new width only reaches it
    // through a forced render.
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.own(events.on(__VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__, (id) => this.showChannel(id)));
    this.loadChannels();
  }

  /** Another user has other channels. */
  protected userDidChange(shown: () => void): void {
    this.loadChannels(shown);
  }

  private loadChannels(shown?: () => void): void {
    this.requests.load<ChannelNavigation | null>(
      'index/navigation.do',
      {},
      (reply) => {
        // The reply type allows null; the assertion leans on accepts below, which asks for at
        // least one labelled channel.
        const { moreData, roleName } = reply!;
        this.setState({ showData: labelledOf<ChannelItem>(reply!.showData), moreData, roleName }, shown);
      },
      { accepts: (reply) => labelledOf(reply?.showData).length > 0 },
    );
  }

  private showChannel(id: unknown): void {
    // Ids are compared as text, so a notification with 21 finds a channel whose id is '21'. An
    // unknown id gives -1 and leaves the pager where it is, as does one that comes before the
    // channels have loaded.
    const place = this.state.showData.findIndex((channel) => String(channel.id) === String(id));
    if (place >= 0) this.pager.current?.goToPage(place);
  }

  private readonly toSearch = (): void =>
    this.navigateWithHorizontal('AuctionSearchPage', { ...this.state, type: 3 });

  private readonly toChannels = (): void =>
    this.navigateWithHorizontal('NavMorePage', { notificationKey: 'resource_subscribe_item_key', type: 'resource' });

  render(): ReactNode {
    const { navigation } = this.props;
    const { showData } = this.state;
    const title = (
      <TabTitle
        start="back"
        width={globals.__ScreenWidth__}
        searchID="resource-search"
        navigation={navigation}
        onSearch={this.toSearch}
      />
    );
    return (
      <ScreenFrame screen={this} bar={{ customNavBar: title }}>
        <ChannelPager
          pager={this.pager}
          channels={showData}
          autoResetCurrentPage={false}
          settlingTime={SETTLING_MS}
          rightItemFuc={this.toChannels}
        >
          {({ id }, ref) => (
            <ResourceChannelListView
              ref={ref as Ref<ResourceChannelListView>}
              navigation={navigation}
              pid={id}
              isFirstPage={id === showData[0].id}
            />
          )}
        </ChannelPager>
      </ScreenFrame>
    );
  }
}
