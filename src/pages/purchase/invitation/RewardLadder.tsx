/*
 * Draws five reward badges, a progress bar and the matching numbers of friends, one below the
 * other. Badges and numbers both come from STEPS, with equal widths and spacing, so each badge
 * stands over its number. The fill comes from progressOf in fixed points rather than as a share of
 * the track, and the track clips what goes beyond its end.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';

import badge from '@imgs/bg_days.png';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';

import { GOLD } from './GoldHeading';
import { progressOf } from './friends';

/**
 * Days first, friends second; both serve as keys in their rows, so neither may repeat. The bar's
 * widths are a separate table in progressOf, which a new step here would not change.
 */
const STEPS = [
  ['30天', '1人'],
  ['60天', '2人'],
  ['90天', '3人'],
  ['120天', '4人'],
  ['一年', '10人'],
];

/** What so many friends bring, and how far the user has come. */
export function RewardLadder({ subCount }: { subCount: number }) {
  // For example, a subCount of 2 fills 106 points, and one of 5 or more fills 317.
  return (
    <View style={styles.ladder}>
      <View style={styles.steps}>
        {STEPS.map(([days]) => (
          <ImageBackground key={days} source={badge} style={styles.badge}>
            <FittedText fixedSize style={styles.days}>
              {days}
            </FittedText>
          </ImageBackground>
        ))}
      </View>
      <Text fixedSize style={[styles.more, styles.moreDays]}>
        30*n
      </Text>
      <View style={styles.track}>
        <View testID="invitation-progress" style={[styles.fill, { width: progressOf(subCount) }]} />
      </View>
      <View style={styles.steps}>
        {STEPS.map(([, friends]) => (
          <Text key={friends} fixedSize style={styles.friends}>
            {friends}
          </Text>
        ))}
      </View>
      <Text fixedSize style={[styles.more, styles.moreFriends]}>
        ...
      </Text>
    </View>
  );
}

/**
 * The two "more" texts are placed by hand just left of the last 30-point column, so a change to
 * the badge width means moving them too.
 */
const styles = StyleSheet.create({
  ladder: { marginHorizontal: 10 },
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
  badge: { width: 30, height: 24, paddingBottom: 4, alignItems: 'center', justifyContent: 'center' },
  days: { fontSize: 10, color: '#5A3A0E' },
  track: { height: 5, marginVertical: 7, borderRadius: 2.5, backgroundColor: 'white', overflow: 'hidden' },
  fill: { height: 5, borderRadius: 2.5, backgroundColor: GOLD },
  friends: { width: 30, textAlign: 'center', fontSize: 11, color: 'white' },
  more: { position: 'absolute', fontSize: 11, color: 'white' },
  moreDays: { right: 38, top: 4 },
  moreFriends: { right: 45, bottom: 0 },
});
