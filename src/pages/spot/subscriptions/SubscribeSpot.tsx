/*
 * Offers the prices that can be subscribed to and the user's own ones as two tabs built from a
 * single navigation answer. `loadNavigation` turns that answer into kinds and tabs and raises
 * `edition`, the pager's key, so that both modules are mounted afresh. A change of user, a reload
 * event or a flag found raised on focus leads back to it. A separate background request looks for
 * existing subscriptions and decides nothing but the first tab.
 */
import { createRef, type ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { PartBoundary } from '@/components/screen/PartBoundary';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ReloadView } from '@/components/status/ReloadView';
import { changeModule } from '@/components/tabs/changeModule';
import { type TabChange, TabPage, type TabPagerHandle, TabPagerView } from '@/components/tabs/TabPagerView';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import {
  __VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__,
  events,
} from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ALL_QUOTES, OWN_QUOTES, QuoteSubscribeModule, type SubscriptionTab } from './QuoteSubscribeModule';
import {
  filterColumns,
  type QuoteKind,
  soundKinds,
  type SubscribedPrices,
  type SubscriptionNavigation,
} from './subscriptions';

type State = {
  /** Nothing until the server has answered. */
  dropShow: readonly QuoteKind[] | null;
  /**
   * Empty before the first answer, and also after an answer without kinds.
   */
  showData: readonly SubscriptionTab[];
  /**
   * Turns to `OWN_QUOTES` once a subscription is found and isn't set back afterwards.
   */
  initialPage: number;
  /** Rises with each answer, so that every tab begins anew. */
  edition: number;
};

/** The first group gives the filters to begin with, the others are the kinds. */
function tabsOf(show: readonly QuoteKind[]): SubscriptionTab[] {
  // An answer without kinds leaves no tabs, and the reload view takes their place.
  if (!show.length) return [];
  // Of the kinds [A, B, C] the first column offers B and C, while the filters of A become the
  // columns after it. Both tabs begin with this same array.
  const quoteList = filterColumns(show.slice(1), show[0]);
  return [
    { id: ALL_QUOTES, text: '全部行情', quoteList },
    { id: OWN_QUOTES, text: '自选行情', quoteList },
  ];
}

/** All prices that can be subscribed to, and those to which the user has. */
export default class SubscribeSpot extends BasePage<ScreenProps, State> {
  private readonly channelsChanged = new ReloadFlag('spotDidUpdateNavigationData');
  private readonly pager = createRef<TabPagerHandle>();
  /**
   * Filled by the refs at each tab's index, so that `changeTab` can hand the modules on in the
   * order of the tabs; an unmounted one leaves null.
   */
  private readonly modules: (QuoteSubscribeModule | null)[] = [];

  state: State = { dropShow: null, showData: [], initialPage: ALL_QUOTES, edition: 0 };

  protected screenDidMount(): void {
    this.own(events.on(__VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__, this.showChannel));
    // Wrapped so that whatever the event carries can't arrive as `shown`.
    this.own(events.on('NavSpotDataHasChange', () => this.loadNavigation()));
    this.loadNavigation();
    this.lookForSubscriptions();
  }

  protected userDidChange(shown: () => void): void {
    // Taken whatever it says, because the navigation is loaded here in any case.
    this.channelsChanged.take();
    this.loadNavigation(shown, this.userWatch.isForSameUser());
  }

  protected componentDidFocus(): void {
    if (this.channelsChanged.take()) this.loadNavigation();
  }

  /** Both tabs begin anew, unless the same user is offered the same. */
  private loadNavigation(shown?: () => void, isForSameUser = false): void {
    this.requests.load<SubscriptionNavigation | null>(
      'quote/navigationAll.do',
      null,
      (reply) => {
        const dropShow = soundKinds(reply);
        // Equal kinds in the same order leave the state alone, so the tabs keep their lists and
        // filters. No `setState` reports back then, which is why `shown` is called by hand.
        if (isForSameUser && JSON.stringify(dropShow) === JSON.stringify(this.state.dropShow)) shown?.();
        else this.setState(({ edition }) => ({ dropShow, showData: tabsOf(dropShow), edition: edition + 1 }), shown);
      },
      { keepsContent: this.state.showData.length > 0 },
    );
  }

  /** Whoever has subscriptions sees them first. */
  private lookForSubscriptions(): void {
    this.requests.load<SubscribedPrices | null>(
      'quote/corpSubscribesData.do',
      { page: 1, pageSize: globals.__SYS_PAGE_SIZE__ },
      (reply) => {
        // One row is enough. The edition stays as it is, so tabs that are already mounted don't
        // begin anew.
        if (reply?.data?.body?.length) this.setState({ initialPage: OWN_QUOTES });
      },
      { background: true },
    );
  }

  private readonly showChannel = (id?: number | string): void => {
    if (!id) return;
    this.props.navigation.navigate('SpotPage');
    // Ids are compared as text, so '1' finds the tab with the id 1. What comes back is its place,
    // or -1 while no tabs are there, and then the pager isn't moved.
    const page = this.state.showData.findIndex((tab) => String(tab.id) === String(id));
    if (page >= 0) this.pager.current?.goToPage(page);
  };

  private readonly changeTab = (change: TabChange): void => changeModule(this.modules, change);

  render(): ReactNode {
    const { navigation } = this.props;
    const { dropShow, showData, initialPage, edition } = this.state;
    // The key matters because a module reads its columns from `showData` once, when it is created;
    // without a new key it would go on with the old ones. The reload view waits for an empty
    // array: null, which means no answer yet, doesn't bring it up.
    return (
      <ScreenFrame screen={this} bar={{ title: '订阅行情' }}>
        <TabPagerView
          key={edition}
          ref={this.pager}
          initialPage={initialPage}
          autoResetCurrentPage={false}
          barHeight={40}
          tabsBarBgColor="white"
          activeColor="#3675fc"
          underline={false}
          handleChangeTab={this.changeTab}
        >
          {showData.map(({ id, text }, index) => (
            <TabPage key={id} tabLabel={text}>
              <PartBoundary>
                <QuoteSubscribeModule
                  ref={(module) => void (this.modules[index] = module)}
                  pid={id}
                  index={index}
                  showData={showData}
                  dropShow={dropShow ?? []}
                  navigation={navigation}
                />
              </PartBoundary>
            </TabPage>
          ))}
        </TabPagerView>
        <ReloadView
          isVisible={dropShow?.length === 0}
          reloadAction={() => this.loadNavigation()}
          customStyle={{ top: 0 }}
        />
      </ScreenFrame>
    );
  }
}
