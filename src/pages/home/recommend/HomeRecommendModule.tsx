/*
 * Runs the recommended channel: a feed of rows under a header of parts, with an offer that may lie
 * over both. The state starts from the kept first page, and each reply then passes through
 * `received`, which renews the header parts and the offer flag, while `rowsOf` picks the rows. Two
 * independent answers decide on the offer, the server's flag and the stored day, and they may
 * arrive in either order. Taps go from the header through one fixed `actions` object to the link
 * helpers or to navigation.
 */
import type { ReactElement, ReactNode } from 'react';

import type { NewsItem } from '@/components/feed/pressRow';
import type { AdRecord } from '@/services/ads/storedAds';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openLoginPage } from '@/services/http/loginPage';
import { listOf } from '@/services/http/paging';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openMiniProgramLink } from '@/services/links/miniProgramLink';
import { navigateLink } from '@/services/links/navigateLink';
import { wasRead } from '@/services/storage/readMarks';
import { storage } from '@/services/storage/storage';
import { getCurrentDate } from '@/services/values/dates';
import { navigate } from '@/services/links/navigation';
import { events, LISTING_READ, OWN_VIDEOS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { RouteName } from '@/base/navigationTypes';

import type { IconItem } from '../components/CategoryIconGridView';
import { type ChannelProps, FeedModule, type FeedState } from '../feed/FeedModule';
import { lastReading, recommendedFields } from '../feed/feedRequest';
import { HomeFeedRow } from '../feed/HomeFeedRow';
import { openHomeItem } from '../openHomeItem';
import { OfferPopUp } from './OfferPopUp';
import { type HeaderActions, type HeaderParts, RecommendHeader } from './RecommendHeader';

/**
 * Any field may be missing or null. `partsOf` takes what the header shows, `rowsOf` takes `box`,
 * and `received` handles the last two itself.
 */
type Reply = {
  ad?: AdRecord[] | null;
  subscription?: IconItem[] | null;
  topList?: NewsItem[] | null;
  mustRead?: NewsItem[] | null;
  adCenter?: AdRecord | null;
  hotList?: NewsItem[] | null;
  source?: unknown;
  sourceVideo?: HeaderParts['sourceVideo'];
  box?: NewsItem[] | null;
  unreadMessage?: number | null;
  fansBenefitsPop?: boolean | null;
};

/**
 * The offer needs `showOnSale` to be true and `sameDay` to be false.
 */
type State = FeedState<NewsItem> & {
  parts: HeaderParts;
  showOnSale: boolean;
  /** Whether this run or an earlier one has already had today's offer. */
  sameDay: boolean;
};

/** The rows that hold something, or nothing when there are none. */
function filled<Row>(rows?: Row[] | null): Row[] | null {
  const held = listOf<Row>(rows);
  // Null stands for an empty list because an empty array is truthy: a test such as `source ||
  // sourceVideo` in the header would let it through.
  return held.length ? held : null;
}

/**
 * `adCenter` and `source` are not lists and pass as they came; the header tests them itself.
 */
const partsOf = (reply: Reply): HeaderParts => ({
  adData: filled(reply.ad),
  cateData: filled(reply.subscription),
  topArticleData: filled(reply.topList),
  mustRead: filled(reply.mustRead),
  adCenter: reply.adCenter,
  hotList: filled(reply.hotList),
  source: reply.source,
  sourceVideo: filled(reply.sourceVideo),
});

/** The recommended channel: what everyone gets to see first. */
export class HomeRecommendModule extends FeedModule<Reply, NewsItem, State> {
  protected readonly moduleName = 'HomeRecommendModule';
  /** The header alone fills a phone's screen. */
  protected readonly firstRows = 0;

  constructor(props: ChannelProps) {
    super(props);
    // With a kept page the header and rows can be drawn before any reply. Without one the empty
    // object makes the lists null.
    const kept: Reply = globals.firstPageData ?? {};
    this.state = {
      ...FeedModule.startState(kept.box ?? null),
      parts: partsOf(kept),
      showOnSale: false,
      sameDay: true,
    };
  }

  /**
   * The check of the day is not awaited, so drawing goes on meanwhile; `sameDay` starts as true to
   * hold the offer back until the storage has answered.
   */
  protected moduleDidMount(): void {
    super.moduleDidMount();
    this.own(events.on(LISTING_READ, () => this.updateReadIds()));
    this.own(events.on('goBuyBottle', this.goBuyBottle));
    this.own(events.on(OWN_VIDEOS_CHANGED, () => void this.renewHeader(() => {})));
    void this.checkOfferDay();
  }

  /** The offer comes once a day, to the first who asks. */
  private async checkOfferDay(): Promise<void> {
    const today = getCurrentDate();
    // On an equal day `sameDay` simply stays true. Otherwise the new day is stored, so that a
    // module created later today finds it and shows no offer.
    if ((await storage.getItem('onSaleDay')) === today) return;
    void storage.setItem('onSaleDay', today);
    this.setState({ sameDay: false });
  }

  protected readonly requestFields = recommendedFields;
  protected readonly laterFields = lastReading;

  protected rowsOf = (reply: Reply) => listOf<NewsItem>(reply.box);

  /** A count from before the messages were read last would bring the badge back. */
  private async showUnread(count: Reply['unreadMessage'], lastTime?: string | null): Promise<void> {
    // Reading the messages moves the stored time. If a request went out with time A and the stored
    // time is B by now, its count is out of date and is dropped.
    if ((await lastReading()).lastTime === lastTime) events.emit('unreadMessage', count);
  }

  protected received(reply: Reply, page: number, { lastTime }: { lastTime?: string | null }): void {
    void this.showUnread(reply.unreadMessage, lastTime);
    // The updater form compares with the latest parts. From page 2 on the carousel keeps its
    // earlier ads, while the other parts are taken from the reply, so one that the reply lacks
    // disappears.
    this.setState(({ parts }) => ({
      parts: unlessSame(parts, { ...partsOf(reply), ...(page > 1 && { adData: parts.adData }) }),
      showOnSale: Boolean(reply.fansBenefitsPop),
    }));
    // Only page 1 is passed on for keeping, as its rows are the head of the feed; a later page
    // would make the feed start in the middle.
    if (page === 1) ActionUtils.saveFirstPageData({ result: reply });
  }

  /**
   * An arrow function, since it is also handed over as an event listener and needs its `this`. The
   * offer closes at once, before the answer, and the sale page opens only if a state comes back.
   */
  private readonly goBuyBottle = (): void => {
    this.setState({ showOnSale: false });
    // The login that may have led here replaces this module before the answer comes.
    void HttpUtils.post('corp/getCorpSMSState.do', null, (state, error) => {
      tellConnectionLost(error);
      if (state) HttpUtils.navigate('IndexOnSalePage', { isRole: state.role });
    });
  };

  /**
   * Buying needs a `corpID`; a user without one is sent to the login instead.
   */
  private readonly offerClick = (): void => {
    if (globals.userInfo?.corpID) this.goBuyBottle();
    else openLoginPage(this.props.navigation, { isFromModule0: true });
  };

  private readonly _pressRow = (item: NewsItem): void => openHomeItem(item, this);

  private readonly _adOnPress = (linkUrl?: string, showTitlebar?: boolean): void =>
    ActionUtils.intentAction(this, linkUrl, showTitlebar);

  private open(route: RouteName, data?: object): void {
    navigate(this.props.navigation, route, data);
  }

  /**
   * Class fields are set in the order they are written, so `_pressRow` and `_adOnPress` must stand
   * above this object, or it would copy undefined. It is created once per module, which lets the
   * memoised header recognise it as unchanged.
   */
  private readonly actions: HeaderActions = {
    carouselItemClick: ({ linkUrl, showTitlebar }) => {
      // The mini program gets the first try; the ordinary way is taken only when it did not handle
      // the link. Icons below work the same way.
      if (!openMiniProgramLink(linkUrl)) this._adOnPress(linkUrl, showTitlebar);
    },
    cateItemClick: (item) => {
      if (!openMiniProgramLink(item.pURL)) navigateLink(item.pURL, item);
    },
    _pressRow: this._pressRow,
    _adOnPress: this._adOnPress,
    // Reads the state at the moment of the tap, so it passes the current parts although `actions`
    // itself never changes.
    openMustRead: () => this.open('DailyReadPage', { data: this.state.parts.mustRead }),
    openHotRank: () => this.open('HotRankPage'),
    openResources: () => this.open('ResourcePage'),
    openVideo: ({ id }) => this.open('VideoIndexPage', { id, keyword: '' }),
  };

  protected renderHeader(): ReactElement {
    return (
      <RecommendHeader parts={this.state.parts} actions={this.actions} width={this.state.allWidth} />
    );
  }

  protected renderRow(item: NewsItem, index: number): ReactElement {
    // The marks are looked up in the state, so a row changes its look when `ids` is renewed.
    const isRead = wasRead(this.state.ids, item.id);
    return <HomeFeedRow item={item} index={index} isRead={isRead} onPress={this._pressRow} />;
  }

  protected renderOverlay(): ReactNode {
    const { showOnSale, sameDay, allWidth } = this.state;
    // Each reply can set `showOnSale` again, even after the user has closed the offer. The limit
    // on the request count keeps it from returning with later pages.
    if (!showOnSale || sameDay || this.requestCount > 1) return null;
    return (
      <OfferPopUp
        width={allWidth}
        onPress={this.offerClick}
        onClose={() => this.setState({ showOnSale: false })}
      />
    );
  }
}

/** Later pages bring the header again; what hasn't changed is not drawn anew. */
function unlessSame(before: HeaderParts, after: HeaderParts): HeaderParts {
  // Returning the old object keeps the reference, which is what the memoised header compares. Keys
  // with undefined values are left out of the text, so they count as equal to missing ones; the
  // order of keys matters, and `partsOf` keeps it constant.
  return JSON.stringify(before) === JSON.stringify(after) ? before : after;
}
