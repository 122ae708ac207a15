import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import type { LinkSource } from '@/services/links/serverLinks';
import { globals } from '@/base/globals';

import type { DisposalModuleItem } from '../disposalIndex';

type Props = {
  headData: readonly DisposalModuleItem[];
  /** Entries in a row. */
  count: number;
  screen: LinkSource;
};

/** The ways into the disposal board, each a picture over its name. */
export function AuctionCateHeaderView({ headData, count, screen }: Props) {
  const width = Math.floor((globals.__ScreenWidth__ - 10) / count);
  const open = ({ pURL, showTitlebar, pName, isRole }: DisposalModuleItem) =>
    AuctionUtils.intentAction(screen, pURL, showTitlebar, pName, isRole);
  return (
    <View style={[styles.grid, { width: width * count }]}>
      {headData.map((item) => (
        <ZVTouchableOpacity
          key={item.pName}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.cell, { width }]}
          onPress={() => open(item)}
        >
          <CachedImage source={{ uri: item.pLogo }} resizeMode="stretch" style={styles.picture} />
          <FittedText style={[styles.name, { fontSize: gridNameSize(12, width - 2 * PADDING) }]}>{item.pName}</FittedText>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const PADDING = 3;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center' },
  cell: { alignItems: 'center', gap: 6, paddingHorizontal: PADDING, paddingVertical: 7 },
  picture: { width: 40, height: 40 },
  name: { color: '#404040' },
});
