/*
 * Lays a bar with a back button and a search pill over the videos, each drawn only if its handler
 * is given.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/bars/BackButton';
import { SearchPill } from '@/components/bars/SearchPill';
import { globals } from '@/base/globals';

type Props = {
  /** Missing where there is no way back. */
  onBack?(): void;
  /**
   * Left out, it takes the pill away and moves the bar 20 down and 13 in.
   */
  onSearch?(): void;
};

/** Lies over the videos, whichever is shown. */
export const FeedBar = ({ onBack, onSearch }: Props) => (
  <View style={[styles.bar, { height: globals.__SYS_NAV_TITLE_BAR_HEIGHT__ }, !onSearch && styles.inset]}>
    {onBack && <BackButton extraWidth={0} onPress={onBack} />}
    {onSearch && (
      <SearchPill
        text="输入关键词汇搜索"
        color="white"
        style={{ ...styles.pill, marginLeft: onBack ? 5 : 15 }}
        onPress={onSearch}
      />
    )}
  </View>
);

/**
 * With `box-none` the bar itself takes no touches, so a tap beside its buttons reaches the video
 * under it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 15, pointerEvents: 'box-none' },
  inset: { marginTop: 20, marginLeft: 13 },
  pill: { height: 34, borderRadius: 17, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
