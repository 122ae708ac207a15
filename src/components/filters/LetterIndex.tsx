import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = {
  letters: readonly string[];
  letterSize: number;
  /** Told the place of each letter that the finger comes to. */
  onLetter(index: number): void;
};

/** A column of letters at the right edge; the one under the finger shows large in the middle. */
export function LetterIndex({ letters, letterSize, onLetter }: Props) {
  const [pressed, press] = useState<number | null>(null);
  const top = useRef(0);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const under = Math.floor((nativeEvent.pageY - top.current) / letterSize);
    const index = Math.min(Math.max(under, 0), letters.length - 1);
    if (index === pressed) return;
    press(index);
    onLetter(index);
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
        // The letters take no touches, so that places within the column count from its top.
        pointerEvents="box-only"
        style={[styles.column, { width: letterSize + 4 }, pressed !== null && styles.pressed]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
          follow(event);
        }}
        onResponderMove={follow}
        onResponderRelease={release}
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
              index === pressed && styles.chosen,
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
  column: { position: 'absolute', top: 16, right: 0, alignItems: 'center', borderRadius: 8 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  letter: { fontSize: 14, color: 'gray' },
  dark: { color: '#454545' },
  chosen: { fontWeight: 'bold', color: 'red' },
});
