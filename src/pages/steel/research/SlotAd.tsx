/*
 * Draws the first ad of a named slot as a picture that opens its link, or nothing at all.
 */
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { LinkSource } from '@/services/links/serverLinks';
import { globals } from '@/shell/globals';

type Props = {
  /** The slot's name, under which its ads stand, too. */
  slot: string;
  screen: LinkSource;
  /** Room around the picture. */
  inset?: number;
};

/** The first ad of a slot as a banner. */
export function SlotAd({ slot, screen, inset = 0 }: Props) {
  // The slot's name is the key on two levels, and the ads are a list below the second. A config
  // not there yet, an unknown slot and an empty list all end in `undefined`.
  const ad: AdRecord | undefined = globals.adConfig?.[slot]?.[slot]?.[0];
  // Returns before the padded view, so an absent ad leaves no gap.
  if (!ad?.imgUrl) return null;
  return (
    <View style={{ paddingTop: inset, paddingHorizontal: inset }}>
      <ZVTouchableOpacity
        testID="slot-ad"
        accessibilityRole="imagebutton"
        accessibilityLabel="广告"
        activeOpacity={0.9}
        onPress={() => ActionUtils.intentAction(screen, ad.linkUrl, ad.showTitlebar)}
      >
        <CachedImage source={{ uri: ad.imgUrl }} resizeMode="stretch" style={styles.picture} />
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The ratio fixes the height from the width alone: 320 wide gives 55 high.
 */
const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 640 / 110 } });
