/*
 * Draws a small coloured box with white text in its middle.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from './Text';

type Props = { text: string; color: string };

/** Stands before a title, within its text. */
export function TitleBadge({ text, color }: Props) {
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Text fixedSize style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The box does not grow, so its text has to keep its design size to stay within a height of 15.
 */
const styles = StyleSheet.create({
  badge: { width: 30, height: 15, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 10, lineHeight: 13, color: 'white' },
});
