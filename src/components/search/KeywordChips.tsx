/*
 * Draws words as rounded chips that wrap onto further lines, and hands the tapped word to
 * `onPress`. The caller picks one of three looks by its key in `LOOKS`, which also names the
 * `testID`, such as `hot-words`. The component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * Has to stay in the six-digit form, because `hot` appends an alpha to it: `#3675FC1A` is 26 of
 * 255, about 10 % opaque.
 */
const BLUE = '#3675FC';

const LOOKS = {
  /** What the user has searched for. */
  own: { color: '#666666', backgroundColor: '#F2F2F2' },
  /** What many search for; the first ones carry a flame. */
  hot: { color: BLUE, backgroundColor: `${BLUE}1A` },
  bordered: { color: '#666666', borderWidth: StyleSheet.hairlineWidth, borderColor: '#BBBBBB' },
};
/**
 * Counts from the start of `words`, so the order the caller gives decides which chips get a flame.
 */
const FLAMES = 3;

type Props = { words: readonly string[]; look: keyof typeof LOOKS; onPress(word: string): void };

/** Search words that a tap searches for. */
export function KeywordChips({ words, look, onPress }: Props) {
  // The colour belongs to the text, while the rest of the look styles the chip around it.
  const { color, ...ground } = LOOKS[look];
  return (
    <View testID={`${look}-words`} style={styles.chips}>
      {words.map((word, index) => (
        <ZVTouchableOpacity
          key={word}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.chip, ground]}
          onPress={() => onPress(word)}
        >
          {look === 'hot' && index < FLAMES && <Icon name="flame" size={13} color="#EF5D3D" filled />}
          <Text numberOfLines={1} style={[styles.word, { color }]}>
            {word}
          </Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { marginHorizontal: 15, flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    maxWidth: '100%',
    marginTop: 10,
    marginRight: 10,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  word: { flexShrink: 1, fontSize: 14 },
});
