import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

/** Stands before the title of a pinned row, within its text. */
export function PinnedBadge() {
  return (
    <View style={styles.badge}>
      <Text fixedSize style={styles.text}>
        置顶
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 30,
    height: 15,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#EF5857',
  },
  text: { fontSize: 10, lineHeight: 13, color: 'white' },
});
