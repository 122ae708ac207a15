type Listener = (payload: any) => void;

const listeners = new Map<string, Listener[]>();
/** Payloads left for whoever listens first. */
const left = new Map<string, unknown>();

/** The app-wide event bus: named events with one payload. */
export const events = {
  /** Adds a listener and returns its remover. */
  on(name: string, listener: Listener): () => void {
    const entry: Listener = (payload) => listener(payload);
    listeners.set(name, [...(listeners.get(name) ?? []), entry]);
    if (left.has(name)) {
      const payload = left.get(name);
      left.delete(name);
      listener(payload);
    }
    return () => {
      const rest = (listeners.get(name) ?? []).filter((item) => item !== entry);
      if (rest.length) listeners.set(name, rest);
      else listeners.delete(name);
    };
  },

  /** Each round runs over the listeners as they were when it began. */
  emit(name: string, payload?: unknown): void {
    for (const listener of listeners.get(name) ?? []) listener(payload);
  },

  /** Emits the event now, or once someone listens to it. */
  leave(name: string, payload?: unknown): void {
    if (listeners.has(name)) events.emit(name, payload);
    else left.set(name, payload);
  },
};

// An event is known by its text, so a constant and that text are the same event. Not every constant is named like its text.

export const __SYS_APP_STATE_CHANGE__ = '__SYS_APP_STATE_CHANGE__';
export const __TAB__MASTLAYER__ = '__TAB__MASTLAYER__';
export const __NAV_BAR_UPDATE__ = '__NAV_BAR_UPDATE__';
export const __APP_MODAL_BOX_NOTIFICATION__ = '__APP_MODAL_BOX_NOTIFICATION__';
export const __INBOX_DATA_CHANGE_NOTIFICATION__ = '__INBOX_DATA_CHANGE_NOTIFICATION__';
export const __SYS_NOTIFICATION_USER_UPDATE__ = '__SYS_NOTIFICATION_USER_UPDATE__';
export const __INDEX_MODULES_RELOAD_NOTIFICATION__ = '__INDEX_MODULES_RELOAD_NOTIFICATION__';
export const __VERARODA_MODULES_RELOAD_NOTIFICATION__ = '__VERARODA_MODULES_RELOAD_NOTIFICATION__';
export const __VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__ =
  '__VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__';
export const __DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__ =
  '__DUVAVAV_SPOT_MODULES_RELOAD_NOTIFICATION__';
export const __VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__ =
  '__VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__';
/** An article was opened, so that lists which show it as read look again; its payload is the id. */
export const __DUVAVAV_PRICETABLE_RELOAD_PAGE__ = '__DUVAVAV_PRICETABLE_RELOAD_PAGE__';
export const __VERARODA_MODULES_RELOAD_PAGE__ = '__VERARODA_MODULES_RELOAD_PAGE__';
/** Which product the report on receipts, and that on positions, is to show. */
export const REPORT_MODULES_RELOAD_NOTIFICATION__ = 'REPORT_MODULES_RELOAD_NOTIFICATION__';
export const ANALYSIS_MODULES_RELOAD_NOTIFICATION__ = 'ANALYSIS_MODULES_RELOAD_NOTIFICATION__';
/** Which tab the futures screen is to show, by its name. */
export const __VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__ = '__VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__';
export const __VERARODA_VIP_MODULES_RELOAD_NOTIFICATION__ =
  '__VERARODA_VIP_MODULES_RELOAD_NOTIFICATION__';
export const __LOGIN_CODE_RELOAD_NOTIFICATION__ = '__LOGIN_CODE_RELOAD_NOTIFICATION__';
/** A listing of the disposal board was opened from a list that can't see its screen close. */
export const LISTING_READ = 'news';
/** The user has published a listing on the disposal board. */
export const LISTING_PUBLISHED = 'listingPublished';
/** The monitoring of companies was changed where their lists can't see it, so that these load again. */
export const MONITOR_LISTENER = 'monitorListener';
/** A company is monitored now, or no longer; its payload tells which. */
export const COMPANY_MONITORED = 'companyMonitored';
/** The saved categories of disposal notices are in another order, or one of them is gone. */
export const __SYS_NOTIFICATION_BIDDING_TAG_UPDATE__ = '__SYS_NOTIFICATION_BIDDING_TAG_UPDATE__';
/** Opens and closes a card over the screen, as the modal boxes do. */
export const POP_MENU = 'popMenu';
/** Shows a view over the whole app, without the card, and takes it away. */
export const PUBLISH_SHEET = 'chuzhiPublish';
export const __SYS_NOTIFICATION_PRIVATE__ = '__SYS_NOTIFICATION_PRIVATE__';
export const __SYS_WIDTH_UPDATE__ = '__SYS_WIDTH_UPDATE__';
/** The reader chose another font size. */
export const __SYS_FONT_UPDATE__ = '__SYS_FONT_UPDATE__';
export const __SYS_NOTIFICATION_SUBSCRIBE__ = '__SYS_NOTIFICATION_SUBSCRIBE__';
export const __VIDEO_BLUR_STATE__ = '__VIDEO_BLUR_STATE__';
/** The star of a price was turned on its history screen. */
export const SPOT_DETAIL_REFRESH_DATA = 'SPOT_DETAIL_REFRESH_DATA';
/** The channels of reports are to be asked for again: after a login, a logout or a purchase. */
export const REPORT_CHANNELS_CHANGED = 'VipNewsRefresh';
/** The right to price certificates was paid for. */
export const PAY_REFRESH_DATA = 'PAY_REFRESH_DATA';
/** Someone follows a self-media account now, or no longer; the payload is an `AuthorFollowed`. */
export const AUTHOR_FOLLOWED = 'authorFollowed';
/** The user has changed how their self-media account appears; the payload is an `AuthorProfile`. */
export const AUTHOR_CHANGED = 'authorChanged';
/** A self-media article was praised, or no longer is; the payload is an `ArticlePraised`. */
export const ARTICLE_PRAISED = 'articlePraised';
/** The user voted on how mills run or where prices go. */
export const MARKET_VOTED = 'marketVoted';
/** The user has published a self-media article, or deleted one. */
export const OWN_ARTICLES_CHANGED = 'ownArticlesChanged';
/** The user has published a video of goods, or deleted one. */
export const OWN_VIDEOS_CHANGED = 'ownVideosChanged';
/** The user has put a post into a circle. */
export const POST_PUBLISHED = 'postPublished';
/** A comment was published; the payload is the `generalID` of its article. */
export const ARTICLE_COMMENTED = 'articleCommented';
/** A dialog or an ad has come over the screens, or has uncovered them again. */
export const LAYER_CHANGED = 'layerChanged';
