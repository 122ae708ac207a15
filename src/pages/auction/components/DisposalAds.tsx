/*
 * Draws the promotions of the disposal board in two forms: picture tiles that wrap into rows, and
 * a line of text with a badge. Both hold no state and report a tap to the parent, which decides
 * where it leads.
 */
import { StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { Text } from '@/components/text/Text';
import { TitleBadge } from '@/components/text/TitleBadge';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import type { DisposalCenterAd, DisposalSpread } from '../disposalIndex';

/**
 * The caller works out the tile width. In a container 390 wide, the side margins of 15 and the gap
 * of 10 leave 350, so two tiles fit in a row up to a width of 175.
 */
type TilesProps = { ads: readonly DisposalCenterAd[]; width: number; onPress(ad: DisposalCenterAd): void };

/** Ads in two columns. */
export function AdTiles({ ads, width, onPress }: TilesProps) {
  // Without ads nothing is drawn, so no empty row with margins is left behind.
  if (!ads.length) return null;
  // Every ad gets a swiper of its own. Its click handler ignores which picture was hit and reports
  // the whole ad.
  return (
    <View style={styles.tiles}>
      {ads.map((ad, index) => (
        <AdSwiperView
          key={index}
          fromCenterAd
          autoPlay
          width={width}
          data={listOf<string>(ad.imgUrl)}
          itemClick={() => onPress(ad)}
        />
      ))}
    </View>
  );
}

/** One promoted line of text. */
export function SpreadLine({ spread, onPress }: { spread: DisposalSpread; onPress(): void }) {
  // The title stands before the content with a colon; when it is missing or empty, the colon goes
  // with it.
  return (
    <ZVTouchableOpacity accessibilityRole="link" style={styles.spread} onPress={onPress}>
      <Text style={styles.text}>
        <TitleBadge text="推广" color="#F2711C" />
        {' \u2005'}
        {!!spread.title && <Text style={{ color: globals.__NAV_BAR_BG_COLOR__ }}>{spread.title}:</Text>}
        {spread.content}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tiles: { marginHorizontal: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  spread: { marginHorizontal: 10, padding: 10, borderRadius: 8, backgroundColor: 'white' },
  text: { fontSize: 14, lineHeight: 20, color: 'black' },
});
