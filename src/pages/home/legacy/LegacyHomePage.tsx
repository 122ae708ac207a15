import { createRef, type ReactNode } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import type { BannerAd } from '@/components/ads/AdBanner';
import { PopAdView } from '@/components/ads/PopAdView';
import { DislikeMenu } from '@/components/dialogs/DislikeMenu';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { LineView } from '@/components/lines/LineView';
import { RefreshScrollView } from '@/components/list/RefreshScrollView';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import { NoNetWorkView } from '@/components/status/NoNetWorkView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AdUtils } from '@/services/ads/AdUtils';
import { homeData, inboxTime } from '@/services/storage/cachedReplies';
import type { InboxItem } from '@/services/storage/inbox';
import { DBManager } from '@/services/storage/DBManager';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { ActionUtils } from '@/services/links/ActionUtils';
import { inboxAction } from '@/services/links/inboxAction';
import { loginFailed } from '@/services/links/loginFailed';
import { saveDuvavavUrl } from '@/services/regions/maps';
import { __INBOX_DATA_CHANGE_NOTIFICATION__, __SYS_APP_STATE_CHANGE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { drawPopAd } from '../popAd';
import { InboxPreviewView } from './InboxPreviewView';
import { type CategoryEntry, type LegacyHome, textAds, withTextAds } from './legacyHome';
import { BANNER_SHARE, LegacyHomeHeaderView } from './LegacyHomeHeaderView';
import { LegacyInboxRow, TextAdRow } from './LegacyInboxRow';
import { openMessageMenu } from './messageMenu';

type State = {
  ads: readonly BannerAd[];
  /** The entries of the icon grid; null until some are known. */
  quanData: readonly CategoryEntry[] | null;
  messages: readonly InboxItem[];
  page: number;
  isLogin: boolean;
  myAd?: readonly BannerAd[] | null;
  yearData?: readonly BannerAd[] | null;
  autoPlay: boolean;
  isRefreshing: boolean;
};

const PAGE = 15;
const NEAR_END = 50;

/** An earlier home tab: entries of the service, and the messages that it has pushed to this phone. */
export default class LegacyHomePage extends BasePage<ScreenProps, State> {
  private readonly popAd = createRef<PopAdView>();
  private readonly scrolled = new Animated.Value(0);
  /** One silent login for each return to the app. */
  private mayLogIn = true;

  state: State = {
    ads: listOf<BannerAd>(globals.ads),
    quanData: globals.quanData ?? null,
    messages: [],
    page: 1,
    isLogin: true,
    autoPlay: true,
    isRefreshing: false,
  };

  protected screenDidMount(): void {
    const stopListening = this.own(
      events.on('mainViewListener', (page) => {
        this.navigateWithoutAnimation('QuanPage', page);
        this.after(0, () => stopListening());
      }),
    );
    this.own(events.on(__INBOX_DATA_CHANGE_NOTIFICATION__, this.readMessages));
    this.own(events.on(__SYS_APP_STATE_CHANGE__, this.appStateChanged));
    void this.readMessages().then(() => this.getIndex());
  }

  private readonly readMessages = async (): Promise<void> => {
    const messages = await DBManager.queryInboxs();
    if (!this.requests.isClosed) this.setState({ messages });
  };

  private readonly getIndex = (background = false): void => {
    const time = globals.inboxLastTime || this.state.messages[0]?.time || '';
    this.requests.load<LegacyHome | null>('business/index.do', { api: '2020', time }, (reply) => void this.take(reply ?? {}), {
      background: background || this.state.quanData !== null,
      keepsContent: true,
      failed: () => this.setState({ isRefreshing: false }),
    });
  };

  private async take(reply: LegacyHome): Promise<void> {
    const { subscription, isLogin = true, myAd, nian: yearData } = reply;
    void this.showPopAd(reply.popAd?.[0]);
    saveDuvavavUrl({ subscription } as Parameters<typeof saveDuvavavUrl>[0]);
    this.setState({ isLogin, isRefreshing: false });
    if (subscription) {
      const ads = listOf<BannerAd>(reply.ad);
      homeData.save({ ads, quanData: subscription });
      this.setState({ ads, quanData: subscription, myAd, yearData, page: 1 });
    }
    const box = listOf<NonNullable<LegacyHome['box']>[number]>(reply.box);
    if (box[0]?.time) inboxTime.save(box[0].time);
    await DBManager.saveInboxs(box);
    await DBManager.updateZVNews(listOf(reply.box2));
    await this.readMessages();
    if (await AdUtils.canLoadConfig()) AdUtils.queryAdConfig(() => !this.requests.isClosed && this.forceUpdate());
    if (isLogin) this.mayLogIn = true;
    else if (this.mayLogIn) this.login();
  }

  private readonly login = (): void => {
    if (this.state.isLogin) return;
    this.mayLogIn = false;
    HttpUtils.quickLogin(() => this.getIndex(), loginFailed);
  };

  private async showPopAd(ad?: NonNullable<LegacyHome['popAd']>[number] | null): Promise<void> {
    const drawn = ad?.remark ? await drawPopAd(ad).catch(() => null) : null;
    if (!drawn) return;
    const show = () => {
      if (!this.props.navigation.isFocused()) return;
      const { imgUrl, linkUrl, showTitlebar } = drawn;
      this.popAd.current?.loadImage(imgUrl, 0, 0, linkUrl, showTitlebar, () => this.popAd.current?.show());
    };
    const corpID = this.getUser()?.corpID;
    if (!corpID) show();
    else this.requests.send('corp/isShowAD.do', { corpID, url: drawn.imgUrl }, (isShown) => isShown === true && show(), { background: true, hidesLostConnection: true });
  }

  private readonly appStateChanged = (state: string): void => {
    this.setState({ autoPlay: state === 'active' });
    if (state !== 'active') return;
    this.mayLogIn = true;
    this.getIndex(true);
  };

  /** A logout has emptied the inbox by then. */
  protected userDidChange(shown: () => void): void {
    if (this.getUser()) this.getIndex();
    else this.setState({ isLogin: false }, () => void this.readMessages());
    shown();
  }

  /** Told by the list of self-media articles that all of them were seen. */
  zelvoCallback(index: unknown): void {
    this.setState(({ quanData }) => ({
      quanData: quanData && quanData.map((entry, place) => (place === index ? { ...entry, tipCount: 0 } : entry)),
    }));
  }

  private readonly open = async (message: InboxItem): Promise<void> => {
    inboxAction(message);
    if (message.isRead) return;
    await DBManager.markPushRead(message);
    await this.readMessages();
  };

  private readonly openMenu = (message: InboxItem): void => {
    if (message.type === 'news' || message.type === 'zvhNew') DislikeMenu.menuClick(this, message, this.readMessages);
    else openMessageMenu(message, this.readMessages);
  };

  private readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    this.scrolled.setValue(contentOffset.y);
    const isAtTop = contentOffset.y >= 0;
    if (isAtTop !== this.state.autoPlay) this.setState({ autoPlay: isAtTop });
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (below < NEAR_END && this.hasMore()) this.setState(({ page }) => ({ page: page + 1 }));
  };

  private hasMore(): boolean {
    return this.state.messages.length > this.state.page * PAGE;
  }

  private renderNotices(): ReactNode {
    const { myAd, isLogin } = this.state;
    const ad = myAd?.[0];
    const openAd = () => ad && ActionUtils.intentAction(this, ad.linkUrl, ad.showTitlebar);
    return (
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={isLogin ? openAd : this.login}>
        {ad && <CachedImage source={{ uri: ad.imgUrl }} style={styles.myAd} />}
        {!isLogin && <Text style={styles.visitor}>您当前状态未登录，请点击登录！</Text>}
      </ZVTouchableOpacity>
    );
  }

  private renderContent(entries: readonly CategoryEntry[]): ReactNode {
    const { ads, messages, page, isLogin, yearData, autoPlay, isRefreshing } = this.state;
    const [topAd] = textAds('TIndexTextAD');
    return (
      <RefreshScrollView
        refreshing={isRefreshing}
        onRefresh={() => {
          this.setState({ isRefreshing: true });
          this.getIndex();
        }}
        scrollEventThrottle={16}
        onScroll={this.onScroll}
      >
        <LegacyHomeHeaderView screen={this} ads={ads} entries={entries} yearData={yearData} autoPlay={autoPlay} />
        {this.renderNotices()}
        <View style={styles.bar}>
          <Text style={styles.heading}>订阅</Text>
          <ZVTouchableOpacity accessibilityRole="button" style={styles.more} onPress={() => this.navigateWithHorizontal('InboxPage')}>
            <Text style={styles.moreText}>更多</Text>
            <Icon name="chevron-right" size={13} color="#999999" />
          </ZVTouchableOpacity>
        </View>
        {topAd && <TextAdRow isPlain ad={topAd} screen={this} />}
        {withTextAds(messages, page * PAGE).map((row, index) => (
          <View key={'ad' in row ? `ad ${index}` : row.id}>
            {index > 0 && <LineView style={styles.line} />}
            <LegacyInboxRow row={row} screen={this} onPress={this.open} onMenu={this.openMenu} />
          </View>
        ))}
        <InboxPreviewView isEmpty={!messages.length} isLogin={isLogin} hasMore={this.hasMore()} onLogin={this.login} />
      </RefreshScrollView>
    );
  }

  render(): ReactNode {
    const { quanData } = this.state;
    const banner = globals.__ScreenWidth__ * BANNER_SHARE;
    const opacity = this.scrolled.interpolate({ inputRange: [0, banner], outputRange: [0, 1], extrapolate: 'clamp' });
    const bar = { height: globals.__SYS_NAV_BAR_HEIGHT__, backgroundColor: globals.__NAV_BAR_BG_COLOR__, opacity };
    return (
      <View style={styles.page}>
        <RequestCover requests={this.requests}>
          {quanData ? this.renderContent(quanData) : <NoNetWorkView callback={() => this.getIndex()} />}
        </RequestCover>
        <Animated.View style={[styles.title, bar]}>
          <Text fixedSize style={styles.titleText}>
            {globals.__SYS_APP_NAME__}
          </Text>
        </Animated.View>
        <PopAdView ref={this.popAd} navigation={this.props.navigation} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  title: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: 12,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  titleText: { fontSize: 18, color: 'white' },
  myAd: { width: '100%', height: 80 },
  visitor: { paddingVertical: 12, fontSize: 14, textAlign: 'center', color: 'red' },
  bar: {
    height: 40,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#F4F4F4',
  },
  heading: { fontSize: 16, color: '#333333' },
  more: { height: 40, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 4 },
  moreText: { fontSize: 14, color: '#999999' },
  line: { marginLeft: 20 },
});
