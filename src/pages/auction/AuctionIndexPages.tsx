import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { EmptyView, FirstLoadView } from '@/components/list/footers';
import { RefreshScrollView } from '@/components/list/RefreshScrollView';
import { ListingRow } from '@/components/lots/ListingRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { PagerTabBar } from '@/components/tabs/PagerTabBar';
import { auctionIndex } from '@/services/storage/cachedReplies';
import { userChanges } from '@/services/account/userChanges';
import { updateReadIdsByKey } from '@/services/CommonUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { type DisposalLotSummary, lotId } from '@/services/lots/lotSummary';
import { findPlace } from '@/services/regions/location';
import { type ReadIds } from '@/services/storage/readMarks';
import { __SYS_WIDTH_UPDATE__, events, LISTING_PUBLISHED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { AuctionCateHeaderView } from './components/AuctionCateHeaderView';
import { AdTiles, SpreadLine } from './components/DisposalAds';
import { DisposalTitle } from './components/DisposalTitle';
import { openPublishSheet } from './components/PublishSheet';
import {
  type DisposalAd,
  type DisposalCenterAd,
  type DisposalIndexReply,
  type DisposalModuleItem,
  modulesIn,
} from './disposalIndex';

/** Which listings are wanted. */
type Choice = { type: string; city?: string };

type State = {
  allWidth: number;
  /** Shown under the pull-to-refresh indicator; without any icons the screen is covered. */
  refreshing: boolean;
  moduleData: readonly DisposalModuleItem[] | null;
  reply: DisposalIndexReply | null;
  choice: Choice;
  ids?: ReadIds;
};

/** The disposal tab: the ways into the board, and the newest listings by city and kind. */
export default class AuctionIndexPages extends BasePage<ScreenProps, State> {
  static readonly storedReplies = [auctionIndex];

  private isCityChosen = false;
  /** Called with each load, of which a later one can overtake that for another user. */
  private shownAnew = () => {};
  /** The changes that the load under way takes account of. */
  private loadingFor?: number;
  /** What the listings in sight were chosen by. */
  private shown: Choice = { type: '全部' };

  state: State = {
    allWidth: globals.__ScreenWidth__,
    refreshing: false,
    moduleData: modulesIn(globals.zcModuleData),
    reply: null,
    choice: this.shown,
  };

  protected screenDidMount(): void {
    this.userWatch.loadFirst();
    this.own(events.on(LISTING_PUBLISHED, this._onRefresh));
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.setState({ allWidth: globals.__ScreenWidth__ })));
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  protected userDidChange(shown: () => void): void {
    this.shownAnew = shown;
    // Who taps while the rights are on their way would put them off with each tap.
    if (this.loadingFor === userChanges.count()) return;
    // Who has just chosen other listings still waits for them.
    if (this.state.choice === this.shown) this._onRefresh();
    else unasked.during(false, this._onRefresh);
  }

  /**
   * The listings come at once; once it is known where the reader is, those near him take their place.
   * Each load looks again, so that the next one tells where he has got to.
   */
  private findPlace(): void {
    const isKnown = Boolean(globals.latitude);
    void findPlace().then((isFound) => {
      if (isFound && !isKnown && !this.requests.isClosed && !this.isCityChosen) this.choose({ city: undefined });
    });
  }

  private readonly _onRefresh = (): void => {
    const { choice, moduleData } = this.state;
    const { latitude: lat, longitude: lng } = globals;
    const hasContent = moduleData !== null;
    const dropsContent = unasked.dropsContent();
    this.findPlace();
    this.loadingFor = unasked.isNow() ? undefined : userChanges.count();
    this.setState({ refreshing: hasContent && !unasked.isNow() });
    this.requests.load<DisposalIndexReply | null>(
      'disposalNew/index.do',
      { lat, lng, page: 1, pageSize: 20, ...choice },
      (reply) => this.show(reply!, choice),
      {
        accepts: (reply) => modulesIn(reply?.subscription) !== null,
        background: hasContent,
        // The listings in sight stay, and so does what they were chosen by.
        failed: (error) => {
          this.loadingFor = undefined;
          if (this.state.reply) tellConnectionLost(error);
          this.setState({ refreshing: false, choice: this.shown, reply: dropsContent ? null : this.state.reply });
        },
      },
    );
  };

  private show(reply: DisposalIndexReply, { type }: Choice): void {
    const { adTop, adCenter, subscription, city } = reply;
    AuctionUtils.saveAuctionIndex({ adTop, adCenter, moduleData: subscription });
    this.loadingFor = undefined;
    this.shown = { type, city: city || undefined };
    this.setState({ reply, moduleData: modulesIn(subscription), choice: this.shown, refreshing: false }, () => this.shownAnew());
  }

  private choose(change: Partial<Choice>): void {
    this.setState(({ choice }) => ({ choice: { ...choice, ...change } }), this._onRefresh);
  }

  private readonly chooseCity = (): void =>
    this.navigateWithVertical('AreaPickerPage', {
      type: 'AuctionIndex',
      title: '所在地',
      callback: (place: string) => {
        this.isCityChosen = true;
        this.choose({ city: place.split(' ')[1] });
      },
    });

  private readonly viewPagerItemClick = ({ linkUrl, showTitlebar }: DisposalAd | DisposalCenterAd): void => {
    if (linkUrl) AuctionUtils.intentAction(this, linkUrl, showTitlebar);
  };

  private renderKinds(kinds: readonly string[]): ReactNode {
    return (
      <PagerTabBar
        labels={kinds.map((name) => ({ name }))}
        page={kinds.indexOf(this.state.choice.type)}
        barHeight={40}
        fontSize={15}
        tabLineWidth={24}
        activeColor={globals.__NAV_BAR_BG_COLOR__}
        underlineColor={globals.__NAV_BAR_BG_COLOR__}
        normalColor="black"
        onPress={(index) => this.choose({ type: kinds[index] })}
      />
    );
  }

  private renderListings(): ReactNode {
    const { reply, choice, refreshing, ids, allWidth } = this.state;
    const { type, city = this.shown.city } = choice;
    // Those of the choice before don't stand under the new one.
    const isOlder = type !== this.shown.type || city !== this.shown.city;
    if (refreshing && (isOlder || !reply)) {
      return inPlaceOfListings(<FirstLoadView width={allWidth} height={NOTE_HEIGHT} text="加载中..." />);
    }
    if (!reply) {
      return (
        <View style={styles.failed}>
          <LoadFailedView onRetry={this._onRefresh} />
        </View>
      );
    }
    const rows = listOf<DisposalLotSummary>(reply.list);
    if (!rows.length) {
      return inPlaceOfListings(<EmptyView width={allWidth} height={NOTE_HEIGHT} text="暂无数据" />);
    }
    return rows.map((row) => <ListingRow key={lotId(row)} row={row} ids={ids} style={styles.listing} />);
  }

  private renderContent(modules: readonly DisposalModuleItem[]): ReactNode {
    const { reply, refreshing, allWidth } = this.state;
    const ads = listOf<DisposalAd>(reply?.adTop);
    const kinds = listOf<string>(reply?.type);
    const spread = reply?.spread;
    return (
      <RefreshScrollView refreshing={refreshing} onRefresh={this._onRefresh} showsVerticalScrollIndicator={false}>
        <View style={styles.content}>
          {ads.length > 0 && (
            <AdSwiperView<DisposalAd> width={allWidth} data={ads} autoPlay itemClick={this.viewPagerItemClick} />
          )}
          <AuctionCateHeaderView headData={modules} count={5} screen={this} />
          <AdTiles ads={listOf(reply?.adCenter)} width={allWidth} onPress={this.viewPagerItemClick} />
          {spread && (
            <SpreadLine
              spread={spread}
              onPress={() => AuctionUtils.intentAction(this, spread.url, Boolean(spread.title))}
            />
          )}
          {kinds.length > 0 && this.renderKinds(kinds)}
          {this.renderListings()}
        </View>
      </RefreshScrollView>
    );
  }

  private renderTitle(): ReactNode {
    return (
      <DisposalTitle
        city={this.state.choice.city}
        onCity={this.chooseCity}
        onSearch={() => this.navigateWithoutAnimation('AssetSearchPages')}
        onPublish={openPublishSheet}
      />
    );
  }

  render(): ReactNode {
    const { moduleData } = this.state;
    const bar = moduleData ? { customNavBar: this.renderTitle() } : { title: '处置', backButtonShow: false };
    return (
      <ScreenFrame screen={this} bar={bar} style={styles.page}>
        {moduleData && this.renderContent(moduleData)}
      </ScreenFrame>
    );
  }
}

/** Of what stands in the place of the listings. */
const NOTE_HEIGHT = 200;

/** As high as the screen, so that the kinds over it stay where they were tapped. */
const inPlaceOfListings = (note: ReactNode) => <View style={{ height: globals.__ScreenHeight__ }}>{note}</View>;

const styles = StyleSheet.create({
  failed: { height: NOTE_HEIGHT },
  page: { backgroundColor: '#F5F5F5' },
  content: { paddingVertical: 10, gap: 10 },
  listing: { marginHorizontal: 10 },
});
