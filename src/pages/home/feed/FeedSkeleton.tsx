import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { swiperSizes } from '@/components/ads/AdSwiperView';
import { cellShare } from '@/components/grid/cells';

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Holds the places of a channel's banner, icons and rows until they arrive. */
export const FeedSkeleton = memo(function FeedSkeleton({ width }: { width: number }) {
  const banner = swiperSizes({ width });
  return (
    <View testID="feed-skeleton" style={styles.page}>
      <View style={[styles.grey, styles.banner, { width: banner.imageWidth, height: banner.height }]} />
      <View style={styles.icons}>
        {times(10).map((icon) => (
          <View key={icon} style={styles.cell}>
            <View style={[styles.grey, styles.icon]} />
            <View style={[styles.grey, styles.name]} />
          </View>
        ))}
      </View>
      {times(5).map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.words}>
            <View style={[styles.grey, styles.line]} />
            <View style={[styles.grey, styles.line, styles.shortLine]} />
            <View style={[styles.grey, styles.facts]} />
          </View>
          <View style={[styles.grey, styles.picture]} />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  grey: { backgroundColor: '#F1F2F4', borderRadius: 4 },
  banner: { marginTop: 8, marginHorizontal: 10, borderRadius: 10 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 10, marginBottom: 10 },
  cell: { width: cellShare(5), height: 71, alignItems: 'center' },
  icon: { width: 36, height: 36, borderRadius: 11 },
  name: { width: 44, height: 10, marginTop: 10 },
  row: { flexDirection: 'row', padding: 10, borderTopWidth: 1, borderTopColor: '#F4F4F4' },
  words: { flex: 1 },
  line: { height: 14, marginTop: 4, marginBottom: 6 },
  shortLine: { width: '60%' },
  facts: { width: '40%', height: 10, marginTop: 8 },
  picture: { width: 100, height: 77, marginLeft: 10, borderRadius: 5 },
});
