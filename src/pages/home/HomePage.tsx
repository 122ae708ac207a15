import { createRef, type ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type TabChange, TabPage, type TabPagerHandle, TabPagerView } from '@/components/tabs/TabPagerView';
import { afterPicture } from '@/native/drawing/afterPicture';
import { onNetworkChange } from '@/native/device/network';
import { HttpUtils } from '@/services/http/HttpUtils';
import { loginFailed } from '@/services/links/loginFailed';
import { openOutside } from '@/services/links/serverLinks';
import { channelNavigation, shownChannels } from '@/services/storage/cachedReplies';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { storage } from '@/services/storage/storage';
import { getCurrentTime } from '@/services/values/dates';
import { afterTransitions } from '@/base/afterTransitions';
import {
  __NAV_BAR_UPDATE__,
  __SYS_NOTIFICATION_PRIVATE__,
  __SYS_WIDTH_UPDATE__,
  __VERARODA_MODULES_RELOAD_NOTIFICATION__,
  __VIDEO_BLUR_STATE__,
  events,
} from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ChannelModules } from './ChannelModules';
import { type Channel, ChannelContent, MESSAGES, VIDEOS } from './channels';
import { HomePopAd, type HomePopAdHandle } from './components/HomePopAd';
import { HomeTitle } from './components/HomeTitle';
import { PrivacyNotice } from './components/PrivacyNotice';
import { askForFirstContent } from './firstStart';
import { CHANNELS_REQUEST, hasChannels, type HomeNavigation, type HomeReply, takeChannels } from './homeNavigation';

type State = HomeNavigation & {
  /** Where the pager begins. */
  initialPage: number;
  /** The pager and its channels are built anew with each new value. */
  theKey: number;
  allWidth: number;
};

/** The first two channels keep their places: price messages, and what is recommended. */
const FIXED_CHANNELS = 2;
const START_PAGE = 1;

/** The first tab: the user's channels under the way to the search. */
export default class HomePage extends BasePage<ScreenProps, State> {
  static readonly storedReplies = [shownChannels, channelNavigation];
  static readonly askForContent = askForFirstContent;

  private readonly pager = createRef<TabPagerHandle>();
  private readonly popAd = createRef<HomePopAdHandle>();
  private readonly notice = createRef<PrivacyNotice>();
  private readonly channelsChanged = new ReloadFlag('indexDidUpdateNavigationData');
  private readonly modules = new ChannelModules((id) => this.shownChannel()?.id === id);

  /** The place of the channel that is shown. */
  private changModule = START_PAGE;
  private isLogin = false;
  private shownUser = this.getUser()?.corpID;
  private isFocus = true;
  private popUp = false;
  /** Whether the channel manager opens once a login has brought the user's channels. */
  private toNavMorePage = false;
  /** Whether channels are to be loaded when the screen is shown next. */
  private isStale = false;
  /** Where the pager is to begin when it is built anew with the next channels. */
  private rebuildsAt: number | null = null;
  /** The channel that another screen has led to; new channels begin with it until the user leaves it. */
  private ledTo?: number;

  constructor(props: ScreenProps) {
    super(props);
    this.state = {
      ...(globals.shownChannels ?? { showData: null }),
      initialPage: START_PAGE,
      theKey: 55,
      allWidth: globals.__ScreenWidth__,
    };
  }

  protected screenDidMount(): void {
    const { navigation } = this.props;
    // The channels of the last start are to be seen first.
    if (this.state.showData) this.own(afterPicture(this.requestData));
    else this.requestData();
    const listeners: Record<string, (payload?: any) => void> = {
      [__VERARODA_MODULES_RELOAD_NOTIFICATION__]: this.showChannel,
      [__NAV_BAR_UPDATE__]: () => this.refresh(),
      NavNewsDataHasChange: this.takeOrder,
      reset: () => this.refresh(START_PAGE),
      [__SYS_NOTIFICATION_PRIVATE__]: () => this.notice.current?.ask(),
      [__SYS_WIDTH_UPDATE__]: () => this.setState({ allWidth: globals.__ScreenWidth__ }),
    };
    for (const [name, listener] of Object.entries(listeners)) this.own(events.on(name, listener));
    const stopListening = this.own(
      events.on('mainViewListener', (page) => {
        // The navigator may be about to appear, together with this screen.
        afterTransitions(() => {
          stopListening();
          this.openStartAd(page);
        });
      }),
    );
    this.own(navigation.addListener('tabPress', this.clickTabCallback));
    this.own(onNetworkChange(() => this.refresh()));
    this.notice.current?.ask();
  }

  protected componentDidFocus(): void {
    this.isFocus = true;
    if (this.channelsChanged.take()) {
      this.isStale = true;
      this.rebuildsAt ??= this.changModule;
    }
    this.requestSoon();
    this.notice.current?.setOnTop(true);
  }

  protected componentWillBlur(): void {
    this.isFocus = false;
    this.ledTo = undefined;
    this.notice.current?.setOnTop(false);
  }

  /** The user's channels have a new order, which is to be there before the way back to this screen is over. */
  private readonly takeOrder = (): void => {
    this.channelsChanged.take();
    this.requestData();
  };

  /** Loads the channels now or when the screen is shown next, so that several reasons make one request. */
  private refresh(rebuildsAt = this.rebuildsAt): void {
    this.rebuildsAt = rebuildsAt;
    this.isStale = true;
    this.requestSoon();
  }

  /** A login gives several reasons at once. */
  private requestSoon(): void {
    this.after(0, () => {
      if (this.isStale && this.isFocus) this.requestData();
    });
  }

  private readonly requestData = (): void => {
    this.isStale = false;
    this.requests.load<HomeReply>(
      ...CHANNELS_REQUEST,
      (reply) => {
        this.popUp = reply?.popUp === true;
        this.changeState(reply);
        void this.popAd.current?.query();
      },
      {
        failed: () => this.changeState(null),
        background: Boolean(this.state.showData),
        accepts: hasChannels,
      },
    );
  };

  private changeState(reply: HomeReply | null): void {
    if (reply) this.isLogin = reply.isLogin === true;
    const channels = reply ? takeChannels(reply) : null;
    const opensManager = this.toNavMorePage && this.isLogin && channels !== null;
    // A request that fails takes the wish for the channel manager with it.
    if (opensManager || !reply) this.toNavMorePage = false;
    this.setState({ ...channels, ...this.pagerFor(channels) } as State, () => {
      if (opensManager) this.moreMenuClick();
    });
  }

  /** The pager stays as it is while the channel in front keeps its place. */
  private pagerFor(channels: HomeNavigation | null): Partial<State> {
    const { showData, theKey } = this.state;
    const shown = this.shownChannel()?.id;
    const next = channels?.showData ?? showData ?? [];
    const place = next.findIndex(({ id }) => id === shown);
    const wanted = next.findIndex(({ id }) => id === this.ledTo);
    const initialPage = wanted >= 0 ? wanted : (this.rebuildsAt ?? (place < 0 ? START_PAGE : place));
    if (this.rebuildsAt === null && (!showData || place === this.changModule)) return {};
    this.rebuildsAt = null;
    this.changModule = initialPage;
    return { initialPage, theKey: theKey + 1 };
  }

  /** The channels are the user's; those of another one begin anew. */
  protected userDidChange(shown: () => void): void {
    const user = this.getUser()?.corpID;
    if (!user) this.isLogin = false;
    this.refresh(user === this.shownUser ? undefined : (this.rebuildsAt ?? this.changModule));
    this.shownUser = user;
    shown();
  }

  private readonly showChannel = (id?: number): void => {
    if (!id) return;
    this.ledTo = id;
    this.props.navigation.navigate('HomePage');
    const place = this.state.showData?.findIndex((channel) => channel.id === id) ?? -1;
    if (place >= 0) this.pager.current?.goToPage(place);
  };

  private openStartAd(page: { url: string }): void {
    if (!openOutside(page.url)) this.navigateWithoutAnimation('QuanPage', page);
  }

  private shownChannel(): Channel | undefined {
    const { showData } = this.state;
    return showData?.[Math.min(this.changModule, showData.length - 1)];
  }

  private readonly handleChangeTab = (change: TabChange): void => {
    const { i } = change;
    const channel = this.state.showData?.[i];
    if (channel?.id !== this.ledTo) this.ledTo = undefined;
    if (i === 0) {
      void storage.setItem('readTime', getCurrentTime());
      // The messages say by themselves when they are there to be read.
      if (channel?.id !== MESSAGES) events.emit('unreadMessage', null);
    }
    if (channel && channel.id !== VIDEOS) events.emit(__VIDEO_BLUR_STATE__);
    this.modules.change(this.state.showData ?? [], change);
    this.changModule = i;
  };

  /** A press on the tab that is shown already asks for what is new. */
  private readonly clickTabCallback = (): void => {
    if (this.props.navigation.isFocused()) this.modules.reload(this.shownChannel());
  };

  private readonly moreMenuClick = (): void => {
    if (!this.isLogin) {
      this.toNavMorePage = true;
      this.toLogin();
      return;
    }
    const { showData, moreData, roleName } = this.state;
    this.navigateWithHorizontal('NavMorePage', {
      showData: showData?.slice(FIXED_CHANNELS),
      moreData,
      roleName,
      notificationKey: 'index_subscribe_item_key',
      type: 'home',
    });
  };

  private toLogin(): void {
    HttpUtils.quickLogin(
      () => {
        // After a login on the login page the channels may have come by now.
        if (this.toNavMorePage) this.refresh();
      },
      (message, code) => {
        this.toNavMorePage = false;
        loginFailed(message, code);
      },
    );
  }

  render(): ReactNode {
    const { navigation } = this.props;
    const { showData, moreData, roleName, allWidth } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ customNavBar: <HomeTitle width={allWidth} navigation={navigation} requests={this.requests} /> }}
        overlay={
          <>
            <HomePopAd
              ref={this.popAd}
              navigation={navigation}
              whenFree={(action) => this.notice.current?.afterAnswer(action)}
              isInFront={() => this.isFocus}
            />
            <PrivacyNotice ref={this.notice} navigation={navigation} endsApp={() => this.popUp} />
          </>
        }
      >
        <TabPagerView
          key={this.state.theKey}
          ref={this.pager}
          initialPage={this.state.initialPage}
          autoResetCurrentPage={false}
          barHeight={40}
          activeColor="#3675fc"
          underline={false}
          rightItemFuc={this.moreMenuClick}
          handleChangeTab={this.handleChangeTab}
        >
          {showData?.map((channel) => (
            <TabPage key={channel.id} tabLabel={channel.text}>
              <ChannelContent
                channel={channel}
                moduleRef={this.modules.refOf(channel.id)}
                {...{ navigation, showData, moreData, roleName }}
              />
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
