/*
 * Lays out a card's buttons from a list of descriptions; the state and the effect of each stay
 * with the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * The icon also serves as the React key, so two actions of one row must not share an icon. Without
 * isOn an action is drawn as off.
 */
type Action = { icon: GlyphName; name: string; text: string | number; isOn?: boolean; onPress(): void };

/** The row of equal buttons under a card. */
export function FeedActions({ actions }: { actions: readonly Action[] }) {
  return (
    <View style={styles.bar}>
      {actions.map(({ icon, name, text, isOn, onPress }) => {
        // One colour for both icon and text, so they turn red together.
        const color = isOn ? '#F43530' : '#808489';
        return (
          <ZVTouchableOpacity
            key={icon}
            accessibilityRole="button"
            accessibilityLabel={name}
            style={styles.cell}
            onPress={onPress}
          >
            <Icon name={icon} size={18} color={color} />
            <Text style={[styles.text, { color }]}>{text}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Equal flex gives each cell the same width: three actions take a third of the row each.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
  },
  cell: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { fontSize: 13 },
});
