/*
 * Shows a percentage in a round figure of the given size, with its text in the middle. Android
 * gets a progress ring from CircleProgressView; other platforms get three nested discs, the
 * innermost of which is filled from the bottom.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import { CircleProgressView } from './CircleProgressView';

type Props = { /** In per cent. */ share: number; color: string; size: number };

/**
 * Taken off both sides at each step: a size of 80 gives discs of 80, 70 and 60.
 */
const RIM = 5;

const disc = (size: number, backgroundColor: string) => ({ width: size, height: size, borderRadius: size / 2, backgroundColor });

/** A share of the votes: a ring that closes on Android phones, a glass that fills on iPhones. */
export function VoteFigure({ share, color, size }: Props) {
  const text = `${share}%`;
  if (globals.__IS_ANDROID__) {
    return (
      <CircleProgressView progress={share} size={size} progressColor={color}>
        <Text fixedSize style={[styles.text, styles.inRing]}>
          {text}
        </Text>
      </CircleProgressView>
    );
  }
  // The filling's height is a percentage of the inner disc: 25 of 60 points makes 15. It comes
  // before the text so that the number is drawn over it.
  return (
    <View style={[styles.centred, disc(size, '#D9D9D9')]}>
      <View style={[styles.centred, disc(size - 2 * RIM, 'white')]}>
        <View style={[styles.centred, styles.glass, disc(size - 4 * RIM, 'white')]}>
          <View style={[styles.filling, { height: `${share}%`, backgroundColor: color }]} />
          <Text fixedSize style={styles.text}>
            {text}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Hiding the overflow cuts the rectangular filling to the round glass.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  glass: { overflow: 'hidden' },
  filling: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  text: { fontSize: 20, fontWeight: 'bold', color: '#2B2B2B' },
  inRing: { fontSize: 18 },
});
