import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import type { LinkSource } from '@/services/links/serverLinks';
import { measurePicture } from '@/services/images/measurePicture';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

export type BannerAd = Pick<AdRecord, 'imgUrl' | 'linkUrl' | 'showTitlebar'>;

/** What every ad banner is given. */
export type AdBannerProps = {
  adData?: readonly (BannerAd | null)[] | null;
  /** The height until the first picture has been measured. */
  adHeight?: number;
  /** Told the banner's size once the first picture has been measured. */
  sizeCallback?(size: { adHeight: number; adWidth: number }): void;
  navigation?: ScreenNavigation;
};

type Props = AdBannerProps & {
  width: number;
  adHeight: number;
  autoPlay: boolean;
  openLink(banner: LinkSource, link?: string, showTitlebar?: boolean): void;
};

/** Ads in turn, as high as the first one's picture asks for. */
export function AdBanner({ adData, width, adHeight, autoPlay, navigation, ...props }: Props) {
  const [firstPicture] = useState(adData?.[0]?.imgUrl);
  const [heightToWidth, setHeightToWidth] = useState<number>();

  useEffect(() => {
    if (!firstPicture) return;
    let wanted = true;
    measurePicture(firstPicture).then(
      (picture) => {
        if (!wanted || !picture.width) return;
        const ratio = picture.height / picture.width;
        setHeightToWidth(ratio);
        props.sizeCallback?.({ adHeight: width * ratio, adWidth: width });
      },
      () => {},
    );
    return () => {
      wanted = false;
    };
    // The banner keeps the shape of the ad that it began with.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const height = heightToWidth ? width * heightToWidth : adHeight;
  const open = (ad: BannerAd | null) => {
    if (ad) props.openLink({ props: { navigation } }, ad.linkUrl, ad.showTitlebar);
  };
  return (
    <Carousel
      data={adData ?? []}
      style={[styles.banner, { width, height }]}
      autoPlay={autoPlay}
      dot={styles.dot}
      activeDot={{ ...styles.activeDot, backgroundColor: globals.__NAV_BAR_BG_COLOR__ }}
      renderPage={(ad) => (
        <ZVTouchableOpacity accessibilityRole="imagebutton" activeOpacity={0.9} onPress={() => open(ad)}>
          <CachedImage
            source={{ uri: ad?.imgUrl }}
            resizeMode="stretch"
            style={{ width, height }}
          />
        </ZVTouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  banner: { backgroundColor: 'white' },
  dot: { backgroundColor: '#E0E1E2' },
  activeDot: { width: 8, height: 8 },
});
