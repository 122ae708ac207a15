/*
 * Draws the city's name and a small triangle as one touchable, at least half the screen wide, and
 * leaves the choosing to onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = { city?: string | null; onPress(): void };

/** A bar's title that changes the city. */
export function CityTitle({ city, onPress }: Props) {
  return (
    <ZVTouchableOpacity
      testID="city-title"
      accessibilityRole="button"
      activeOpacity={0.7}
      style={[styles.title, { minWidth: globals.__ScreenWidth__ / 2 }]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={styles.city}>
        {city}
      </Text>
      <View style={styles.triangle} />
    </ZVTouchableOpacity>
  );
}

/**
 * The triangle has no content: its white top border between two transparent side borders forms a
 * point facing down, 12 wide and 7 high. The name may shrink, which leaves room for it beside a
 * long one.
 */
const styles = StyleSheet.create({
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  city: { flexShrink: 1, fontSize: 18, color: 'white' },
  triangle: {
    borderTopWidth: 7,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: 'white',
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
