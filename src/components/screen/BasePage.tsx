import { Component, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import watermark from '@imgs/logo_watermark.png';
import { globals, type UserRecord } from '@/base/globals';
import type { RouteName, ScreenNavigation, ScreenProps, Transition } from '@/base/navigationTypes';
import { Releases } from '@/base/Releases';
import { PaginationViews } from '@/components/list/PaginationViews';
import { onBackKey } from '@/native/input/backKey';
import { type ReloadForUser, UserWatch } from '@/services/account/UserWatch';
import { HttpUtils } from '@/services/http/HttpUtils';
import { pageViewRecord } from '@/services/http/pageViewRecord';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { setStatusBarShow } from '@/services/device/device';
import { navigate } from '@/services/links/navigation';

import type { StoredReply } from './PartBoundary';

const LEAVE_WINDOW_MS = 2000;

/**
 * The base of every screen. It owns the mounting and unmounting steps; screens use the hooks
 * `componentDidFocus`, `componentWillBlur`, `screenDidMount` and `screenWillUnmount`, and hand
 * what must end with them to `own`, `after` and `every`. Its own members are private to the language,
 * so that a screen is free in the names it gives.
 */
export class BasePage<
  Props extends ScreenProps = ScreenProps,
  State extends object = object,
> extends Component<Props, State> {
  /** What the screen is drawn from until the server has answered; forgotten when it can't be drawn. */
  static readonly storedReplies?: readonly StoredReply[];

  readonly routeName: string;
  /** The screen's way to the data server; `ScreenFrame` shows what it is doing. */
  readonly requests = new ScreenRequests();
  /** Calls `userDidChange`; gates and toggles wait with it for what the present user may see. */
  readonly userWatch = new UserWatch(this.props.navigation, (shown) => this.userDidChange(shown));
  #openedAt: number | null = null;
  #lastBackPressed: number | null = null;
  #removeBackListener: (() => void) | null = null;
  #focused = false;
  readonly #releases = new Releases();
  /** Keeps a release function, such as the one a listener returns, for the screen's end. */
  protected readonly own = this.#releases.own;
  /** A timer that ends with the screen; returns its canceller. */
  protected readonly after = this.#releases.after;
  /** A repeating timer that ends with the screen; returns its canceller. */
  protected readonly every = this.#releases.every;

  constructor(props: Props) {
    super(props);
    this.routeName = props.navigation.state.routeName;
    HttpUtils.setNavigation(props.navigation);
  }

  componentDidMount(): void {
    const { navigation } = this.props;
    this.#openedAt = Date.now();
    this.own(this.userWatch.start());
    this.own(navigation.addListener('didFocus', this.#onFocus));
    this.own(navigation.addListener('willBlur', this.#onBlur));
    this.showStatusBar();
    this.screenDidMount();
    if (navigation.isFocused()) this.#onFocus();
  }

  componentWillUnmount(): void {
    this.screenWillUnmount();
    this.#onBlur();
    this.requests.close();
    this.#releases.releaseAll();
    if (this.logsPageView()) {
      const record = pageViewRecord(this.props.navigation.state, this.#openedAt, this.getUser());
      HttpUtils.logService(null, record);
    }
  }

  /** Called after the first draw. */
  protected screenDidMount(): void {}
  /** Called when the screen is removed. */
  protected screenWillUnmount(): void {}
  /** Called each time the screen comes to the top. */
  protected componentDidFocus(): void {}
  /**
   * Called after a login, a logout or a purchase, for the screen to load again what depends on the user and
   * their rights. A covered screen is called when it is shown again. `shown` is called once that is done.
   * A screen that loads nothing of the kind is drawn anew, since it may show the user.
   */
  protected userDidChange(shown: Parameters<ReloadForUser>[0]): void {
    this.forceUpdate(shown);
  }
  /** Called each time the screen is covered or about to close. */
  protected componentWillBlur(): void {}
  /** A screen that answers true has dealt with the back key itself. */
  protected ignoreBack(): boolean {
    return false;
  }
  /** Gives the phone's status bar the look that goes with the screen. */
  protected showStatusBar(): void {
    setStatusBarShow();
  }
  protected logsPageView(): boolean {
    return true;
  }

  readonly #onFocus = (): void => {
    if (this.#focused) return;
    this.#focused = true;
    this.#removeBackListener = onBackKey(() => this.onBackAndroid());
    this.componentDidFocus();
  };

  readonly #onBlur = (): void => {
    if (!this.#focused) return;
    this.#focused = false;
    this.#removeBackListener?.();
    this.#removeBackListener = null;
    this.componentWillBlur();
  };

  /** Answers whether the press is consumed; otherwise the top screen closes, or the app is left. */
  onBackAndroid(): boolean {
    if (this.requests.status.submitting) return true;
    if (this.routeName !== 'HomePage') return this.ignoreBack();
    const now = Date.now();
    if (this.#lastBackPressed !== null && now - this.#lastBackPressed <= LEAVE_WINDOW_MS) {
      return false;
    }
    this.#lastBackPressed = now;
    ToastUtils.show('再按一次退出应用');
    return true;
  }

  goBack(): void {
    this.props.navigation.goBack(this.props.navigation.state.key);
  }

  navigateWithHorizontal(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'forHorizontal');
  }
  navigateWithVertical(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'forVertical');
  }
  navigateWithoutAnimation(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'null');
  }
  replaceWithHorizontal(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'forHorizontal', true);
  }
  replaceWithVertical(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'forVertical', true);
  }
  replaceWithoutAnimation(routeName: RouteName, data?: unknown): void {
    this.#open(routeName, data, 'null', true);
  }

  #open(routeName: RouteName, data: unknown, transition: Transition, replace = false): void {
    navigate(this.props.navigation as ScreenNavigation, routeName, data, transition, replace);
  }

  getUser(): UserRecord | null {
    return globals.userInfo;
  }

  isSelf(corpID?: number | string | null): boolean {
    return Boolean(corpID) && this.getUser()?.corpID === corpID;
  }

  /** An overlay for the screen to lay over its content; it takes no touches. */
  waterMark(): ReactNode {
    return (
      <View
        pointerEvents="none"
        style={[styles.watermark, { top: globals.__SYS_NAV_BAR_HEIGHT__ }]}
      >
        <Image source={watermark} resizeMode="stretch" style={styles.watermarkPicture} />
      </View>
    );
  }

  _renderPaginationFetchingView = PaginationViews._renderPaginationFetchingView;
  _renderPaginationWaitingView = PaginationViews._renderPaginationWaitingView;
  _renderPaginationAllLoadedView = PaginationViews._renderPaginationAllLoadedView;
  _renderPaginationAllLoadedViewWithEmpty = PaginationViews._renderPaginationAllLoadedViewWithEmpty;
  _renderPaginationLoadViewWithError = PaginationViews._renderPaginationLoadViewWithError;
  _renderSeparatorView = PaginationViews._renderSeparatorView;
  _renderEmptyView = PaginationViews._renderEmptyView;

  render(): ReactNode {
    return <View />;
  }
}

const styles = StyleSheet.create({
  watermark: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  watermarkPicture: { width: 210, height: 127, opacity: 0.7 },
});
