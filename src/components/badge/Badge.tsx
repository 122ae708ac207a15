import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = { count?: number | string | null; isLarge?: boolean; style?: StyleProp<ViewStyle> };

/** A count on a red ground; nothing for 0 or none. */
export function Badge({ count, isLarge, style }: Props) {
  if (!count) return null;
  return (
    <View style={[styles.badge, isLarge && styles.largeBadge, style]}>
      <Text fixedSize style={[styles.count, isLarge && styles.largeCount]}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F43530',
  },
  count: { fontSize: 10, lineHeight: 14, color: 'white' },
  largeBadge: { minWidth: 20, height: 18, borderRadius: 9 },
  largeCount: { fontSize: 13, lineHeight: 17 },
});
