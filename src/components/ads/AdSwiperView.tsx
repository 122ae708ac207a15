import { StyleSheet } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { cellWidth } from '@/components/grid/cells';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { MutedVideo } from '@/components/video/MutedVideo';
import { globals } from '@/base/globals';

/** A picture or a video; tiles are given as plain addresses. */
export type SwiperItem = string | { imgUrl: string; isVideo?: boolean };

type Look = {
  /** The space that the carousel fills; the screen's width unless given. */
  width?: number;
  imageWidth?: number;
  /** Height to width of the pictures. */
  aspectRatio?: number;
  /** Photos of a lot, which keep their proportions: 200 high, with a counter in place of the dots. */
  fromAucttion?: boolean;
  /** A tile beside another one. */
  fromCenterAd?: boolean;
};

type Props<Item extends SwiperItem> = Look & {
  data?: readonly Item[] | null;
  itemClick?(item: Item, index: number): void;
  autoPlay?: boolean;
  /** Seconds for each page. */
  interval?: number;
  loop?: boolean;
  /** Puts the dots at the right edge of the picture instead of its middle. */
  dotRight?: boolean;
};

const TILE_HEIGHT = 100;
const LOT_HEIGHT = 200;

export function swiperSizes({
  width = globals.__ScreenWidth__,
  imageWidth = width - 20,
  aspectRatio,
  fromAucttion,
  fromCenterAd,
}: Look) {
  if (fromCenterAd) {
    const tile = cellWidth(width - 40, 2);
    return { width: tile, imageWidth: tile, height: TILE_HEIGHT };
  }
  const usual = fromAucttion ? LOT_HEIGHT : (300 * (width - 20)) / 640 - 30;
  return { width, imageWidth, height: aspectRatio ? imageWidth * aspectRatio : usual };
}

/** Pictures and videos in turn: ads, and the photos of a lot. */
export function AdSwiperView<Item extends SwiperItem>(props: Props<Item>) {
  const { data, itemClick, autoPlay, interval, loop, dotRight = true } = props;
  const { width, imageWidth, height } = swiperSizes(props);
  const dotsStyle = dotRight && {
    justifyContent: 'flex-end' as const,
    paddingRight: (width - imageWidth) / 2 + 10,
  };
  const corners = { borderRadius: props.fromCenterAd ? 5 : 10 };

  const drawPage = (item: Item, index: number, isShown: boolean) => {
    const open = () => itemClick?.(item, index);
    const { imgUrl, isVideo = false } = typeof item === 'string' ? { imgUrl: item } : item;
    if (isVideo) {
      return <MutedVideo {...{ width, height: LOT_HEIGHT, url: imgUrl, isShown, onExpand: open }} />;
    }
    return (
      <ZVTouchableOpacity
        accessibilityRole="imagebutton"
        activeOpacity={0.9}
        style={[styles.page, !props.fromAucttion && !props.fromCenterAd && styles.centered]}
        onPress={open}
      >
        <CachedImage
          source={{ uri: imgUrl }}
          resizeMode={props.fromAucttion ? 'cover' : 'stretch'}
          style={[{ width: imageWidth, height }, corners]}
        />
      </ZVTouchableOpacity>
    );
  };

  return (
    <Carousel
      data={data ?? []}
      renderPage={drawPage}
      style={[{ width, height }, corners]}
      {...{ autoPlay, interval, loop, dotsStyle }}
      marks={props.fromAucttion ? 'counter' : 'dots'}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centered: { alignItems: 'center' },
});
