import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  words: readonly string[];
  onWord(word: string): void;
  /** Spreads the words over the width. */
  isSpread?: boolean;
};

/** Words over a list, each a search of one tap. */
export function HotWords({ words, onWord, isSpread }: Props) {
  if (!words.length) return null;
  return (
    <View style={[styles.words, isSpread && styles.spread]}>
      {words.map((word) => (
        <ZVTouchableOpacity key={word} accessibilityRole="button" style={styles.word} onPress={() => onWord(word)}>
          <Text style={styles.text}>{word}</Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6, marginBottom: 6 },
  spread: { justifyContent: 'space-around' },
  word: { paddingVertical: 6, paddingHorizontal: 10 },
  text: { fontSize: 16, color: '#3084FA' },
});
