/*
 * Shows the reward tips in a gradient pill through RowCarousel, one row at a time. The sentence is
 * built from sms and time without a check, so the caller has to drop tips that lack either.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { RowCarousel } from '@/components/carousel/RowCarousel';
import { FittedText } from '@/components/text/FittedText';
import { globals } from '@/base/globals';

import { GOLD } from './GoldHeading';
import type { InviteRewardTip } from './friends';

/** Tells in turn who was rewarded lately. */
export function RewardTicker({ tips }: { tips: readonly InviteRewardTip[] }) {
  // One height serves the pill and the carousel's row, so that they match; with globals.font at 2
  // it is 34.
  const height = 32 + globals.font;
  return (
    <LinearGradient colors={['#4A517E', '#242848']} style={[styles.pill, { height }]}>
      <RowCarousel
        data={tips}
        rowNum={1}
        height={height}
        renderRow={({ sms, time }) => (
          <FittedText style={styles.text}>{`用户：${sms}领取泽沃小程序会员${time}天`}</FittedText>
        )}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', marginTop: 15, marginHorizontal: 10, paddingHorizontal: 20, borderRadius: 20 },
  text: { textAlign: 'center', fontSize: 14, color: GOLD },
});
