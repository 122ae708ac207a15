import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import type { AdRecord } from '@/services/ads/storedAds';

import { BannerSlideEntryView } from './BannerSlideEntryView';
import { BannerSliderStyles } from './BannerSliderStyles';

type Props = {
  data?: readonly AdRecord[];
  /** Seconds for each ad. */
  interval?: number;
  loop?: boolean;
  itemClick?(ad: AdRecord, index: number): void;
};

const SIDE_SCALE = 0.88;

/** Ads in turn; those on both sides of the one in front peek in, a little smaller. */
export function BannerCarouselView({ data = [], interval = 4, loop = true, itemClick }: Props) {
  return (
    <View style={styles.frame}>
      <Carousel
        {...{ data, interval, loop }}
        autoPlay
        marks="none"
        sideScale={SIDE_SCALE}
        style={styles.carousel}
        renderPage={(ad, index) => <BannerSlideEntryView data={ad} itemClick={() => itemClick?.(ad, index)} />}
      />
    </View>
  );
}

const { sliderWidth, itemWidth, slideHeight } = BannerSliderStyles;

const styles = StyleSheet.create({
  frame: { width: sliderWidth, alignItems: 'center', overflow: 'hidden' },
  carousel: { width: itemWidth, height: slideHeight, overflow: 'visible' },
});
