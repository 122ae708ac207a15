import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Shows what is chosen; a tap asks for another. */
export const ChoiceField = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" style={styles.field} onPress={onPress}>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    <Icon name="chevron-down" size={12} color={colors.softText} />
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  text: { flexShrink: 1, fontSize: 14, color: colors.text },
});
