/*
 * Draws a small red badge with one character, to be read out as a full term.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

/** Stands before the name of a base whose credit is certified. */
export function IntegrityMark() {
  // Being accessible as a whole, the badge is announced by its label and not by the single
  // character.
  return (
    <View accessible accessibilityLabel="诚信基地" style={styles.mark}>
      <Text fixedSize style={styles.text}>
        诚
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#E0362C',
  },
  text: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: 'white' },
});
