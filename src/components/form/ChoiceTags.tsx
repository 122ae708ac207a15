/*
 * Lays out texts as a wrapping row of tags that act as radio buttons. It keeps no state: the
 * parent passes the chosen index and must update it after `onChoose` for the highlight to move.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  label: string;
  /**
   * The position identifies a choice, both as the React key and in `onChoose`. Equal texts can
   * therefore stand side by side, but reordering the list changes which text `chosen` points to.
   */
  choices: readonly string[];
  /** The place of the chosen one; -1 for none yet. */
  chosen: number;
  /**
   * Also called for the tag that is chosen already.
   */
  onChoose(index: number): void;
};

/** One of several texts in a form, all of them in sight. */
export const ChoiceTags = ({ label, choices, chosen, onChoose }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.row}>
    {choices.map((text, index) => (
      <ZVTouchableOpacity
        key={index}
        accessibilityRole="radio"
        aria-checked={index === chosen}
        style={[styles.tag, index === chosen && styles.chosen]}
        onPress={() => onChoose(index)}
      >
        <Text style={[styles.text, index === chosen && styles.chosenText]}>{text}</Text>
      </ZVTouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { minWidth: 56, paddingVertical: 7, paddingHorizontal: 12, borderRadius: 4, alignItems: 'center', backgroundColor: colors.page },
  chosen: { backgroundColor: colors.accentGround },
  text: { fontSize: 14, color: colors.softText },
  chosenText: { color: colors.accent },
});
