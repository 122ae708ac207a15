import { useEffect, useState } from 'react';
import type { ImageStyle } from 'react-native';

import type { AdRecord } from '@/services/ads/storedAds';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import type { ScreenProps } from '@/base/navigationTypes';

import { AdPicture } from './AdPicture';

type Props = {
  /** The number under which the server keeps this place's ad. */
  slot: number;
  /** The screen or tab that the ad stands on. */
  screen: { readonly props: ScreenProps; readonly requests: ScreenRequests };
  style: ImageStyle;
  activeOpacity?: number;
};

/** The ad of a place that has its own; nothing while there is none. */
export function SlotAd({ slot, screen, ...look }: Props) {
  const [ad, setAd] = useState<AdRecord | null>(null);
  const { requests } = screen;
  useEffect(
    () => requests.load<AdRecord | null>('corp/getADMobile.do', { id: slot }, setAd, { background: true }),
    [requests, slot],
  );
  return <AdPicture testID="slot-ad" ad={ad} screen={screen} {...look} />;
}
