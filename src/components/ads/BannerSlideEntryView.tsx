import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { globals } from '@/base/globals';

import { BannerSliderStyles } from './BannerSliderStyles';

type Props = { data: AdRecord; showShadow?: boolean; itemClick?(): void };

/** One ad of `BannerCarouselView`. */
export function BannerSlideEntryView({ data, showShadow = !globals.__IS_ANDROID__, itemClick }: Props) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="imagebutton"
      activeOpacity={1}
      style={styles.slide}
      onPress={itemClick}
    >
      <View style={[styles.box, showShadow && styles.shadow, globals.__IS_ANDROID__ && styles.androidBox]}>
        <CachedImage source={{ uri: data.imgUrl }} resizeMode="contain" style={styles.picture} />
      </View>
    </ZVTouchableOpacity>
  );
}

const { slideWidth, entryBorderRadius: borderRadius } = BannerSliderStyles;

const styles = StyleSheet.create({
  slide: { flex: 1, width: slideWidth, alignSelf: 'center' },
  box: { flex: 1, borderRadius, backgroundColor: 'white' },
  androidBox: { marginBottom: 1 },
  shadow: { boxShadow: '0 1px 2px rgba(167,209,247,0.2)' },
  picture: { width: '100%', height: '100%', borderRadius },
});
