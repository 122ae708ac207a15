/*
 * Draws the given words as a wrapping row of buttons and passes the tapped one to `onWord`; it
 * remembers no choice.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { words: readonly string[]; onWord(word: string): void };

/** Words over a list, each a search of one tap. */
export function HotWords({ words, onWord }: Props) {
  // The words serve as keys below, so each may occur only once: ['a', 'b', 'a', null] becomes
  // ['a', 'b']. Values that aren't strings are dropped despite the declared type.
  const shown = [...new Set(words)].filter((word) => typeof word === 'string');
  if (!shown.length) return null;
  return (
    <View style={styles.words}>
      {shown.map((word) => (
        <ZVTouchableOpacity key={word} accessibilityRole="button" style={styles.word} onPress={() => onWord(word)}>
          <Text style={styles.text}>{word}</Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    paddingHorizontal: 6,
    marginBottom: 6,
  },
  word: { paddingVertical: 6, paddingHorizontal: 10 },
  text: { fontSize: 16, color: '#3084FA' },
});
