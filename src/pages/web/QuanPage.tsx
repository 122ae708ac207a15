/*
 * Runs a web page inside the app. `openingOf` settles the first address and look, `WebFrame` loads
 * the page, and its callbacks feed the state from which the bars, the loading view and the failure
 * cover are drawn. Requests pass through `answerRequest`; messages go to the price history, to the
 * caller's `mapCallback` or to `answerMessage`, which acts through `controls`. The fields depend
 * on their order: `params` and `opening` must be set before `state` reads them.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { ShareButton } from '@/components/share/ShareButton';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { LoadingView } from '@/components/status/LoadingView';
import { type PageState, type Sender, WebFrame, type WebFrameHandle } from '@/components/web/WebFrame';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { needUserLogin } from '@/services/account/needUserLogin';
import { statusBarSpace } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { __SYS_NOTIFICATION_PRIVATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { openingOf, type OpeningParams } from './opening';
import { PageBarButtons, PageToolbar } from './PageButtons';
import { answerMessage } from './pageMessages';
import { answerRequest } from './pageRequests';

const QUOTE_DELAY_MS = 500;

/** Has the page tell what it is about; the answer comes as a message. */
const ASK_FOR_SHARE = `(function () {
  function content(name) {
    var meta = document.querySelector('meta[name="' + name + '" i]');
    return meta ? meta.content : '';
  }
  if (typeof window.postMessage !== 'function') return alert('postMessage接口还未注入');
  window.postMessage(JSON.stringify({
    type: 'toShare', thumb: content('thumb'), description: content('Description')
  }));
})()`;

type State = PageState & {
  showWebViewTitleBar: boolean;
  hideWebViewNavBar: boolean;
  canShare: boolean;
  loading: boolean;
  failed: boolean;
};

/** Shows a web page, which can talk to the app. */
export default class QuanPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  private readonly opening = openingOf((this.props.navigation.state.params ?? {}) as OpeningParams);
  private readonly frame = createRef<WebFrameHandle>();
  /**
   * The type of message the app last asked the page for; `askForShare` sets it and `hasAskedFor`
   * uses it up.
   */
  private asked: string | null = null;
  private answered = false;

  state: State = {
    url: this.opening.homeUrl,
    title: '',
    canGoBack: false,
    showWebViewTitleBar: this.opening.showWebViewTitleBar,
    hideWebViewNavBar: this.params.hideWebViewNavBar ?? true,
    canShare: false,
    loading: this.opening.startInLoadingState,
    failed: false,
  };

  /**
   * Only a missing `swipeEnable` becomes true; an explicit false stays.
   */
  protected screenDidMount(): void {
    this.props.navigation.setSwipeBack(this.params.swipeEnable ?? true);
  }

  /** The map of base prices loads anew; other pages may hold what the user has typed. */
  protected userDidChange(shown: () => void): void {
    const { isDuvavav, quote } = this.opening;
    // A linked quote would open once more.
    if (isDuvavav && !quote) this.controls.reload();
    shown();
  }

  protected screenWillUnmount(): void {
    // Looks at the address the screen was opened with, so moving on to another page inside the
    // frame changes nothing.
    if (/agreement\.jsp|privacy\.html/.test(this.opening.homeUrl)) {
      events.emit(__SYS_NOTIFICATION_PRIVATE__);
    }
  }

  /**
   * Answers true when the page had history and was sent one step back. `goBack` then leaves the
   * screen open; on false it closes it.
   */
  protected ignoreBack(): boolean {
    if (this.state.canGoBack) this.frame.current?.goBack();
    return this.state.canGoBack;
  }

  goBack(): void {
    if (!this.ignoreBack()) this.close();
  }

  /**
   * Goes past the override of `goBack` above, so it leaves the screen even when the page still has
   * history.
   */
  private readonly close = (): void => super.goBack();

  /**
   * The functions look up `frame.current` at each call, so before the frame is mounted they do
   * nothing instead of failing.
   */
  private readonly controls = {
    reload: () => this.frame.current?.reload(),
    goHome: () => this.frame.current?.load(this.opening.homeUrl),
    goForward: () => this.frame.current?.goForward(),
    goBack: () => this.goBack(),
    loadUrl: (url: string) => this.frame.current?.load(url),
    /** A page that has closed, or lies under another screen, has nothing to say. */
    alert: (message: unknown) => {
      if (this.controls.isOnTop()) AlertUtils.alertFromPage(this, message);
    },
    isOnTop: (): boolean => this.props.navigation.isFocused(),
    // The page supplies description and picture; title and address come from the state when the
    // answer arrives.
    share: (description: string, thumb: string) =>
      toShare(null, description, this.state.title, this.state.url, thumb),
    // Clears the request on a match, so one tap on the share button covers one answer. A second
    // `toShare` message finds null here.
    hasAskedFor: (type: string) => {
      const asked = type === this.asked;
      if (asked) this.asked = null;
      return asked;
    },
  };

  private readonly onChange = ({ url, title, canGoBack }: PageState): void => {
    this.setState({ url, title, canGoBack });
  };

  /**
   * The bars only ever get added: after one address with topBar=true the title bar stays for later
   * pages, and bottomBar=true does the same for the buttons. `canShare` is judged anew at each
   * load and can go away again.
   */
  private readonly onLoad = ({ url }: PageState): void => {
    this.setState(({ showWebViewTitleBar, hideWebViewNavBar }) => ({
      loading: false,
      failed: false,
      canShare: url.includes('isShare=true'),
      showWebViewTitleBar: showWebViewTitleBar || url.includes('topBar=true'),
      hideWebViewNavBar: hideWebViewNavBar && !url.includes('bottomBar=true'),
    }));
    this.openLinkedQuote();
  };

  private readonly onFail = (): void => this.setState({ loading: false, failed: true });

  private openLinkedQuote(): void {
    const { id, title } = this.opening.quote ?? {};
    // '12' gives 12, while a missing id gives NaN and '0' gives 0, and both of these stop here.
    const quoteId = parseInt(String(id), 10);
    if (!quoteId || !title) return;
    // The delay starts only once `needUserLogin` has called back. It runs on the screen's own
    // timer, which ends with the screen, so no quote opens after the user has left.
    needUserLogin(this.props.navigation, () =>
      this.after(QUOTE_DELAY_MS, () => this.turnToSpotHistory(quoteId, title)),
    );
  }

  private turnToSpotHistory(id: number | string, name: string): void {
    this.navigateWithHorizontal('SpotHistoryTrendPage', { id, item: [name] });
  }

  /**
   * The order of the branches decides who gets the text. The price map comes first, then a caller
   * with `isIndex`, who hears each message, then a caller who wants one answer, and last the
   * general messages.
   */
  private readonly handlerMessage = (text: string, from: Sender): void => {
    const { mapCallback, isIndex } = this.params;
    if (this.opening.isDuvavav && text) {
      // '重废,12' opens the history of 12 under the name 重废. A text with no comma or with more than
      // one is dropped.
      const [name, id, ...more] = text.split(',');
      if (id === undefined || more.length) return;
      needUserLogin(this.props.navigation, () => this.turnToSpotHistory(id, name));
    } else if (mapCallback && isIndex) {
      mapCallback(text);
    } else if (mapCallback) {
      // The page may send again before the screen is gone. Setting the mark before the callback
      // keeps the caller at one answer.
      if (this.answered) return;
      this.answered = true;
      mapCallback(text);
      this.close();
    } else {
      answerMessage(text, from, this.controls);
    }
  };

  /**
   * `asked` is set before the script runs, so the page's answer finds it.
   */
  private readonly askForShare = (): void => {
    this.asked = 'toShare';
    this.frame.current?.run(ASK_FOR_SHARE);
  };

  private createTitleBar(): ReactNode {
    const { title, showWebViewTitleBar, hideWebViewNavBar, canShare } = this.state;
    if (!showWebViewTitleBar) {
      // Without a title bar a coloured strip fills the height of the status bar, if the device
      // needs that space.
      if (!statusBarSpace()) return null;
      const backgroundColor = globals.__NAV_BAR_BG_COLOR__;
      return <View style={{ height: globals.__SYS_STATE_BAR_HEIGHT__, backgroundColor }} />;
    }
    // Style 1 puts the buttons into the title bar, other styles put them into the toolbar in
    // `render`. The bar's own back button gives way to them; unlike theirs, it closes the screen
    // without stepping through the page's history.
    const buttonsInBar = !hideWebViewNavBar && this.params.quanNavigationBarStyle === 1;
    return (
      <ZVNavigatorBar
        title={title}
        backButtonShow={!buttonsInBar}
        leftItemFunc={this.close}
        leftItemView={buttonsInBar && <PageBarButtons steps={this.controls} onClose={this.close} />}
        rightItemView={canShare && <ShareButton onPress={this.askForShare} />}
      />
    );
  }

  /**
   * Brings its own bar when the screen shows none, so that the user can still leave. A retry
   * changes no state itself: the cover stays until `onLoad` clears `failed`.
   */
  private errorView(): ReactNode {
    return (
      <View style={styles.cover}>
        {!this.state.showWebViewTitleBar && (
          <ZVNavigatorBar
            title={this.state.title}
            iosStatusbarShow={false}
            leftItemFunc={this.close}
          />
        )}
        <LoadFailedView onRetry={this.controls.reload} />
      </View>
    );
  }

  /**
   * The source stays the first address however often the state changes; later addresses go through
   * `frame.load`. The frame stays mounted under the loading view and the failure cover, which a
   * reload needs.
   */
  render(): ReactNode {
    const hasToolbar = !this.state.hideWebViewNavBar && this.params.quanNavigationBarStyle !== 1;
    return (
      <View style={styles.page}>
        {this.createTitleBar()}
        <View style={styles.content}>
          <WebFrame
            ref={this.frame}
            source={{ uri: this.opening.homeUrl }}
            onRequest={(url) => answerRequest(url, this, this.params.boxData)}
            onMessage={this.handlerMessage}
            onChange={this.onChange}
            onLoad={this.onLoad}
            onFail={this.onFail}
          />
          <LoadingView isVisible={this.state.loading} />
          {this.state.failed && this.errorView()}
        </View>
        {hasToolbar && <PageToolbar steps={this.controls} onClose={this.close} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
