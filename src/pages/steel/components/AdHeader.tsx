import { StyleSheet } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { BasePage } from '@/shell/BasePage';

export type HeaderAd = Pick<AdRecord, 'imgUrl' | 'linkUrl' | 'showTitlebar'>;

type Props = { ad?: HeaderAd | null; page: BasePage; heightToWidth: number; sideMargin?: number };

/** An ad above a list; nothing without one. */
export function AdHeader({ ad, page, heightToWidth, sideMargin = 0 }: Props) {
  if (!ad?.imgUrl) return null;
  return (
    <ZVTouchableOpacity
      testID="list-ad"
      accessibilityRole="imagebutton"
      accessibilityLabel="广告"
      activeOpacity={0.9}
      style={{ marginHorizontal: sideMargin }}
      onPress={() => ActionUtils.intentAction(page, ad.linkUrl, ad.showTitlebar)}
    >
      <CachedImage
        source={{ uri: ad.imgUrl }}
        resizeMode="stretch"
        style={[styles.picture, { aspectRatio: 1 / heightToWidth }]}
      />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
