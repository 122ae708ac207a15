import { View } from 'react-native';

import { AuctionUtils } from '@/services/links/AuctionUtils';
import { globals } from '@/base/globals';

import { AdBanner, type AdBannerProps } from './AdBanner';

/** The full-width ad banner whose links are those of the disposal area. */
export function AdBannerPager({ adHeight, autoPlay = false, ...rest }: AdBannerProps & { autoPlay?: boolean }) {
  const width = globals.__ScreenWidth__;
  return (
    <View>
      <AdBanner
        {...rest}
        width={width}
        adHeight={adHeight ?? 0.3125 * width}
        autoPlay={autoPlay}
        openLink={AuctionUtils.intentAction}
      />
    </View>
  );
}
