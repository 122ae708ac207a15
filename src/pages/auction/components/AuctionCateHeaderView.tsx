import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { UserWatch } from '@/services/account/UserWatch';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import type { LinkSource } from '@/services/links/serverLinks';
import { globals } from '@/base/globals';

import type { DisposalModuleItem } from '../disposalIndex';

type Props = {
  headData: readonly DisposalModuleItem[];
  /** Entries in a row. */
  count: number;
  screen: LinkSource & { readonly userWatch: UserWatch };
};

/** The ways into the disposal board, each a picture over its name. */
export function AuctionCateHeaderView({ headData, count, screen }: Props) {
  const width = Math.floor((globals.__ScreenWidth__ - 10) / count);
  const present = useRef(headData);
  useLayoutEffect(() => {
    present.current = headData;
  });
  const open = (name: string, afterVisit?: () => void) => {
    const item = present.current.find(({ pName }) => pName === name);
    if (item) AuctionUtils.intentAction(screen, item.pURL, item.showTitlebar, name, item.isRole, afterVisit);
  };
  const tap = ({ pName, isRole }: DisposalModuleItem) => {
    // What a visitor may is not what the account may: after a login its own right decides, once that has come.
    const whenKnown = () => screen.userWatch.whenCurrent(() => open(pName, whenKnown));
    const isInFront = () => screen.props?.navigation?.isFocused() ?? true;
    if (isRole === undefined) open(pName);
    // Who went elsewhere while the rights were on their way stays there.
    else screen.userWatch.whenCurrent(() => isInFront() && open(pName, whenKnown));
  };
  return (
    <View style={[styles.grid, { width: width * count }]}>
      {headData.map((item) => (
        <ZVTouchableOpacity
          key={item.pName}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.cell, { width }]}
          onPress={() => tap(item)}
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
