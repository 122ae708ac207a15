/*
 * Renders up to two ads, each on its own condition, so both, one or neither can appear. The first
 * is a pager fed from the ad configuration in globals, the second an image that came with the
 * prices. With neither present, the fragment is empty and takes up no space.
 */
import { StyleSheet } from 'react-native';

import { AdBannerPager } from '@/components/ads/AdBannerPager';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import type { ProductTable } from '@/services/quotes/quote';
import { globals } from '@/base/globals';

const SLOT = 'IZelvoIQuoteAD';
/** Of its width. */
const BANNER_HEIGHT = 0.1484375;

type Props = {
  channelId?: number | string;
  /** The ad that came with the market's prices. */
  adMobile?: ProductTable['viewAdMobile'];
};

/** The ads over a market: those of its channel, then its own. */
export function MarketAds({ channelId, adMobile }: Props) {
  // The slot's name is used twice, as the group and as the start of the key: channel 21 is looked
  // up as 'IZelvoIQuoteAD21'. A missing level gives undefined, which the array test below turns
  // into no pager.
  const banner = globals.adConfig?.[SLOT]?.[`${SLOT}${channelId}`];
  return (
    <>
      {Array.isArray(banner) && banner.length > 0 && (
        <AdBannerPager adData={banner} adHeight={BANNER_HEIGHT * globals.__ScreenWidth__} />
      )}
      {!!adMobile?.imgUrl && (
        <ZVTouchableOpacity
          testID="market-ad"
          accessibilityRole="imagebutton"
          accessibilityLabel="广告"
          activeOpacity={0.9}
          onPress={() => openQuoteAd(adMobile.linkUrl, adMobile.showTitlebar ?? true)}
        >
          <CachedImage source={{ uri: adMobile.imgUrl }} resizeMode="contain" style={styles.ad} />
        </ZVTouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({ ad: { width: '100%', height: 70 } });
