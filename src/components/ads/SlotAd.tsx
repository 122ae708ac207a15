import { useEffect, useState } from 'react';
import type { ImageStyle } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { ScreenProps } from '@/shell/navigationTypes';

type Props = {
  /** The number under which the server keeps this place's ad. */
  slot: number;
  /** The screen or tab that the ad stands on. */
  screen: { readonly props: ScreenProps; readonly requests: ScreenRequests };
  style: ImageStyle;
  activeOpacity?: number;
};

/** The ad of a place that has its own; nothing while there is none. */
export function SlotAd({ slot, screen, style, activeOpacity = 0.9 }: Props) {
  const [ad, setAd] = useState<AdRecord | null>(null);
  const { requests } = screen;
  useEffect(
    () => requests.load<AdRecord | null>('corp/getADMobile.do', { id: slot }, setAd, { background: true }),
    [requests, slot],
  );
  if (!ad?.imgUrl) return null;
  return (
    <ZVTouchableOpacity
      accessibilityRole="imagebutton"
      activeOpacity={activeOpacity}
      onPress={() => ActionUtils.intentAction(screen, ad.linkUrl, ad.showTitlebar)}
    >
      <CachedImage source={{ uri: ad.imgUrl }} resizeMode="stretch" style={style} />
    </ZVTouchableOpacity>
  );
}
