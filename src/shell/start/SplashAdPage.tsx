/*
 * Shows a stored ad over the app for a while and then asks its owner, through `onClose`, to take
 * the page away. Mounting either prepares the ad or, without one, just starts a short timer. A
 * press on the logo band or the skip label closes early by the same path as the timer, and a press
 * on the picture also passes the ad's link on. Unmounting undoes what showing the ad did to the
 * status bar.
 */
import { Component } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { hideLaunchScreen } from '@/native/start/launchScreen';
import type { StartAdRecord } from '@/services/ads/storedAds';
import { AdUtils } from '@/services/ads/AdUtils';
import { measurePicture } from '@/services/images/measurePicture';
import { setStatusBarHidden, setStatusBarShow, statusBarSpace } from '@/services/device/device';
import bottomLogo from '@imgs/other/start_logo.png';

import { afterTransitions } from '@/base/afterTransitions';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

type Props = { ad: StartAdRecord | null; onClose(): void };
/**
 * `data` stays null until the ad may be drawn, and `imgLoaded` holds back the two labels until
 * there is a picture beneath them.
 */
type State = { data: StartAdRecord | null; imgLoaded: boolean };

const WITH_LINK_MS = 3500;
const WITHOUT_LINK_MS = 1000;

/**
 * The start page: a stored ad for a moment, or nothing at all. Until it has an ad to show it draws
 * nothing, so that what lies beneath stays in sight.
 */
export class SplashAdPage extends Component<Props, State> {
  state: State = { data: null, imgLoaded: false };

  private timer: ReturnType<typeof setTimeout> | undefined;
  /**
   * Set on unmounting, so that a measurement that ends later neither sets state nor starts a
   * timer.
   */
  private removed = false;

  componentDidMount(): void {
    const { ad } = this.props;
    if (ad) void this.showAd(ad);
    else this.createTimer(globals.__IS_ANDROID__ ? 1 : 500);
    AdUtils.queryStartPage();
  }

  componentWillUnmount(): void {
    this.removed = true;
    // Without an ad, or when the page goes before measuring ends, `showAd` never gets to hide the
    // launch screen, so it is done here.
    hideLaunchScreen();
    clearTimeout(this.timer);
    // The bar was hidden only if an ad came to be shown.
    if (this.state.data) setStatusBarShow();
  }

  private async showAd(ad: StartAdRecord): Promise<void> {
    // A width or height that is missing or 0 calls for measuring, except on Android, which goes
    // without.
    const isMeasured = globals.__IS_ANDROID__ || (ad.width && ad.height);
    // A failed measurement adds no size, and the ad is shown all the same.
    const size = isMeasured ? {} : await measurePicture(ad.imgUrl).catch(() => ({}));
    if (this.removed) return;
    hideLaunchScreen();
    if (statusBarSpace()) setStatusBarHidden();
    this.setState({ data: { ...ad, ...size } });
    // An ad without a link stays 1000 ms if its size was known at once; one that has a link, or
    // had to be measured, stays 3500 ms.
    this.createTimer(isMeasured && !ad.linkUrl ? WITHOUT_LINK_MS : WITH_LINK_MS);
  }

  private createTimer(ms: number): void {
    // The handle is kept so that unmounting can clear the timer; otherwise a page closed by a
    // press would call `onClose` again.
    if (!this.removed) this.timer = setTimeout(this.skipToHome, ms);
  }

  private readonly skipToHome = (): void => this.props.onClose();

  /** The home tab opens the link, since it stands only once this page has gone. */
  private readonly adAction = (): void => {
    const { data } = this.state;
    if (!data?.linkUrl) return;
    // Closing comes first, and the link is sent only after the transitions, when the screen that
    // is to open it can be there.
    this.skipToHome();
    const payload = {
      url: data.linkUrl,
      hideWebViewNavBar: true,
      showWebViewTitleBar: data.showTitleBar ?? false,
      swipeEnable: false,
    };
    afterTransitions(() => events.leave('mainViewListener', payload));
  };

  render() {
    const { data, imgLoaded } = this.state;
    if (!data) return null;
    const width = globals.__ScreenWidth__;
    // On Android a width of 414 gives a band about 112 high; elsewhere a screen height of 800
    // gives 160. The height also places the link label, 10 above the band.
    const bandHeight = globals.__IS_ANDROID__ ? (width * 335) / 1242 : globals.__ScreenHeight__ / 5;
    return (
      <View testID="start-page" style={styles.page}>
        <Pressable style={{ flex: globals.__IS_ANDROID__ ? 4 : 7 }} onPress={this.adAction}>
          <CachedImage
            source={{ uri: data.imgUrl }}
            resizeMode="stretch"
            style={styles.picture}
            loadingIndicatorStyle="none"
            onLoad={() => this.setState({ imgLoaded: true })}
          />
        </Pressable>
        <Pressable testID="start-logo" style={styles.band} onPress={this.skipToHome}>
          <Image source={bottomLogo} resizeMode="contain" style={{ width, height: bandHeight }} />
        </Pressable>
        {Boolean(data.linkUrl) && imgLoaded && (
          <>
            <ZVTouchableOpacity style={styles.skip} onPress={this.skipToHome}>
              <Text fixedSize style={[styles.label, styles.skipLabel]}>
                跳过广告
              </Text>
            </ZVTouchableOpacity>
            <ZVTouchableOpacity
              style={[
                styles.more,
                { width: Math.floor(width * 0.7), bottom: bandHeight + 10 },
              ]}
              onPress={this.adAction}
            >
              <Text fixedSize style={[styles.label, styles.moreLabel]}>
                点击按钮了解更多详情
              </Text>
            </ZVTouchableOpacity>
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  picture: { flex: 1 },
  band: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  skip: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 14, color: 'white', backgroundColor: '#4C431F', opacity: 0.7, overflow: 'hidden' },
  skipLabel: { borderRadius: 3.5, paddingHorizontal: 8, paddingVertical: 5 },
  more: { position: 'absolute', alignSelf: 'center', height: 35 },
  moreLabel: { height: 35, lineHeight: 35, borderRadius: 17.5, textAlign: 'center' },
});
