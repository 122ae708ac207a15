/*
 * Draws a choice's channels as a wrapping grid, four to a row, and hands each tap back to that
 * same choice, keeping no state here.
 */
import { StyleSheet, View } from 'react-native';

import { useObserved } from '@/services/state/Observed';
import { globals } from '@/base/globals';

import type { ChannelChoice } from '../ChannelChoice';
import { PayChannelChip } from './PayChannelChip';

const A_ROW = 4;
const GAP = 10;
const MARGIN = 15;

/** The channels that can be bought, to tap on. */
export function ChannelChips({ choice }: { choice: ChannelChoice }) {
  // Checked is decided by object identity, so checkedData has to hold the very objects of allData,
  // not equal copies.
  const { allData, checkedData } = useObserved(choice);
  // At a screen width of 375: (375 - 30 - 30) / 4 = 78.75, floored below to 78 so that the fourth
  // chip still fits.
  const width = (globals.__ScreenWidth__ - 2 * MARGIN - (A_ROW - 1) * GAP) / A_ROW;
  return (
    <View style={styles.chips}>
      {allData.map((channel) => (
        <PayChannelChip
          key={channel.id}
          data={channel}
          width={Math.floor(width)}
          isCheck={Boolean(checkedData?.includes(channel))}
          itemDidSelected={choice.itemDidSelected}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: MARGIN, paddingTop: 5 },
});
