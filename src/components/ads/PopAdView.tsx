import { Component } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { measurePicture } from '@/services/images/measurePicture';
import { storage } from '@/services/storage/storage';
import { getCurrentDate } from '@/services/values/dates';
import { navigate } from '@/services/links/navigation';
import { __TAB__MASTLAYER__, events, LAYER_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Ad = { imgUrl: string; linkUrl?: string; showTitleBar: boolean; heightToWidth: number };
type Props = { navigation: ScreenNavigation };
type State = { isVisible: boolean; /** The height of the host screen, once it is known. */ room?: number };

const FULL_SCALE = 0.8;
/** The close button stands out above the picture, and as much stays free below it. */
const AROUND_PICTURE = 60;

/** An ad that springs up over its screen; its host decides whether and how often. */
export class PopAdView extends Component<Props, State> {
  state: State = { isVisible: false };

  private ad: Ad | null = null;
  private isShow = false;
  private readonly bounceValue = new Animated.Value(0);
  private removers: (() => void)[] = [];

  componentDidMount(): void {
    const { navigation } = this.props;
    // A message or a link can open another screen over the ad, or another tab beside it.
    this.removers = [
      navigation.addListener('willBlur', () => this.isShow && this.coverTabs(false)),
      navigation.addListener('didFocus', () => this.isShow && this.coverTabs(true)),
    ];
  }

  /** Keeps the ad and calls back once its picture has been measured; not at all when it cannot be. */
  loadImage(
    imgUrl: string,
    _baseWidth: number,
    _baseHeight: number,
    linkUrl?: string,
    showTitleBar = false,
    onReady?: () => void,
  ): void {
    measurePicture(imgUrl).then(
      ({ width, height }) => {
        this.ad = { imgUrl, linkUrl, showTitleBar, heightToWidth: height / width };
        onReady?.();
      },
      () => {},
    );
  }

  show(): void {
    if (this.ad) this.setState({ isVisible: true }, () => this.startAnimation());
  }

  startAnimation(): void {
    if (this.isShow) return;
    this.isShow = true;
    this.bounceValue.setValue(0);
    this.coverTabs(true);
    const spring = { toValue: FULL_SCALE, friction: 2, tension: 40, useNativeDriver: nativeDriver };
    Animated.spring(this.bounceValue, spring).start();
  }

  private coverTabs(show: boolean): void {
    events.emit(LAYER_CHANGED);
    events.emit(__TAB__MASTLAYER__, { show, style: { backgroundColor: 'black', opacity: 0.4 } });
  }

  toAdLink(): void {
    if (!this.ad?.linkUrl) return;
    const { linkUrl: url, showTitleBar: showWebViewTitleBar } = this.ad;
    navigate(this.props.navigation, 'QuanPage', { url, showWebViewTitleBar });
    this.close(true);
  }

  /** Notes the day, and whether the user followed the ad, for the host's next decision. */
  close(hide = false): void {
    this.coverTabs(false);
    this.isShow = false;
    this.setState({ isVisible: false }, () => {
      storage.save({ key: 'popAds', data: { time: getCurrentDate(), hide } }).catch(() => {});
    });
  }

  componentWillUnmount(): void {
    this.removers.forEach((remove) => remove());
    if (this.isShow) this.coverTabs(false);
  }

  render() {
    if (!this.state.isVisible || !this.ad) return null;
    const highest = (this.state.room || globals.__ScreenHeight__) / FULL_SCALE - AROUND_PICTURE;
    const width = Math.min(globals.__ScreenWidth__, highest / this.ad.heightToWidth);
    const height = width * this.ad.heightToWidth;
    return (
      <View
        testID="pop-ad"
        style={styles.cover}
        onLayout={({ nativeEvent }) => this.setState({ room: nativeEvent.layout.height })}
      >
        <View style={styles.shade} />
        <Animated.View
          style={[
            styles.box,
            { width: width + 40, height: height + 40, transform: [{ scale: this.bounceValue }] },
          ]}
        >
          <Pressable accessibilityRole="imagebutton" onPress={() => this.toAdLink()}>
            <CachedImage
              source={{ uri: this.ad.imgUrl }}
              resizeMode="stretch"
              style={{ width, height }}
            />
          </Pressable>
          <ZVTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={() => this.close()}
          >
            <View style={styles.closeDisc}>
              <Icon name="close" size={24} color="white" />
            </View>
          </ZVTouchableOpacity>
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 50, alignItems: 'center', justifyContent: 'center' },
  // The hidden back gives it a layer of its own: without one, the springing box leaves dark streaks in Chromium.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.4, backfaceVisibility: 'hidden' },
  box: { alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: -10,
    right: -10,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeDisc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
