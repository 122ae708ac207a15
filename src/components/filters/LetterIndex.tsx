import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ownPresses } from '@/native/input/ownPresses';

type Props = {
  letters: readonly string[];
  letterSize: number;
  /** Told the place of each letter that the finger comes to. */
  onLetter?(index: number): void;
  /** Told the place of the letter that the finger leaves from. */
  onRelease?(index: number): void;
  /** Marked while no finger is on the column. */
  chosen?: string | null;
  top?: number;
};

/** A column of letters at the right edge; the one under the finger shows large in the middle. */
export function LetterIndex({ letters, letterSize, onLetter, onRelease, chosen, top: marginTop = 16 }: Props) {
  const [pressed, press] = useState<number | null>(null);
  const top = useRef(0);

  const indexAt = ({ nativeEvent }: GestureResponderEvent) => {
    const under = Math.floor((nativeEvent.pageY - top.current) / letterSize);
    return Math.min(Math.max(under, 0), letters.length - 1);
  };
  const follow = (event: GestureResponderEvent) => {
    const index = indexAt(event);
    if (index === pressed) return;
    press(index);
    onLetter?.(index);
  };
  const release = () => press(null);
  return (
    <>
      {pressed !== null && (
        <View pointerEvents="none" style={styles.center}>
          <View style={styles.tip}>
            <Text fixedSize style={styles.large} testID="letter-tip">
              {letters[pressed]}
            </Text>
          </View>
        </View>
      )}
      <View
        testID="letter-index"
        // A browser gives a finger to the nearest view that can be pressed.
        {...ownPresses}
        // The letters take no touches, so that places within the column count from its top.
        pointerEvents="box-only"
        style={[styles.column, { top: marginTop, width: letterSize + 4 }, pressed !== null && styles.pressed]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
          follow(event);
          // Android's scrolling views leave a touch alone only then.
          return true;
        }}
        onResponderMove={follow}
        onResponderRelease={(event) => {
          release();
          onRelease?.(indexAt(event));
        }}
        onResponderTerminate={release}
      >
        {letters.map((letter, index) => (
          <Text
            key={index}
            fixedSize
            style={[
              styles.letter,
              { height: letterSize, lineHeight: letterSize },
              pressed !== null && styles.dark,
              (pressed === null ? letter === chosen : index === pressed) && styles.chosen,
            ]}
          >
            {letter}
          </Text>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  tip: {
    width: 80,
    height: 80,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  large: { fontSize: 60, color: 'white' },
  column: { position: 'absolute', right: 0, alignItems: 'center', borderRadius: 8 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  letter: { fontSize: 14, color: 'gray' },
  dark: { color: '#454545' },
  chosen: { fontWeight: 'bold', color: 'red' },
});
