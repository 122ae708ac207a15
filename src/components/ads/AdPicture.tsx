import type { ImageStyle } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { LinkSource } from '@/services/links/serverLinks';

export type AdPictureProps = {
  ad?: Partial<AdRecord> | null;
  /** The screen or tab that the ad stands on. */
  screen: LinkSource;
  style: ImageStyle;
  activeOpacity?: number;
  testID?: string;
};

/** An ad that opens its link; nothing without a picture. */
export function AdPicture({ ad, screen, style, activeOpacity = 0.9, testID }: AdPictureProps) {
  if (!ad?.imgUrl) return null;
  return (
    <ZVTouchableOpacity
      testID={testID}
      accessibilityRole="imagebutton"
      accessibilityLabel="广告"
      activeOpacity={activeOpacity}
      onPress={() => ActionUtils.intentAction(screen, ad.linkUrl, ad.showTitlebar)}
    >
      <CachedImage source={{ uri: ad.imgUrl }} resizeMode="stretch" style={style} />
    </ZVTouchableOpacity>
  );
}
