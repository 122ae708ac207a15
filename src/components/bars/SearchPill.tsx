import { StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { text: string; color?: string; style?: ViewStyle; onPress(): void; testID?: string };

/** Looks like the field of a search and leads to one. */
export function SearchPill({ text, color = '#999999', style, onPress, testID }: Props) {
  return (
    <ZVTouchableOpacity
      testID={testID}
      accessibilityRole="search"
      activeOpacity={1}
      style={[styles.pill, style]}
      onPress={onPress}
    >
      <Icon name="search" size={16} color={color} />
      <Text fixedSize numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  text: { flexShrink: 1, maxWidth: 250, marginLeft: 6, fontSize: 14 },
});
