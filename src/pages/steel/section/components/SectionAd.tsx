/*
 * Loads a single ad and shows it as a picture that opens the ad's link when tapped. Only a section
 * with the pid `SCRAP_STEEL` or a menu entry with the id `FORECASTS` asks for it. Any other place
 * renders nothing, and so does a fitting one until a reply with an `imgUrl` has arrived.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import { SCRAP_STEEL } from '@/services/quotes/sections';

import type { SectionPlace } from '../sectionKinds';

const AD = 1287;
const FORECASTS = 5;

/** The ad above the tabs of scrap steel and of the forecasts. */
export function SectionAd({ id, pid }: SectionPlace) {
  const [ad, setAd] = useState<AdRecord | null>(null);
  const hasAd = pid === SCRAP_STEEL || id === FORECASTS;
  useEffect(() => {
    if (hasAd) void HttpUtils.post('corp/getADMobile.do', { id: AD }, (reply: AdRecord | null) => setAd(reply));
  }, [hasAd]);
  // `hasAd` is checked again because an ad already loaded stays in the state when the place
  // changes to one without ads.
  if (!hasAd || !ad?.imgUrl) return null;
  return (
    <ZVTouchableOpacity
      testID="section-ad"
      accessibilityRole="imagebutton"
      accessibilityLabel="广告"
      activeOpacity={0.9}
      onPress={() => openQuoteAd(ad.linkUrl, true)}
    >
      <CachedImage source={{ uri: ad.imgUrl }} resizeMode="contain" style={styles.picture} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 70 } });
