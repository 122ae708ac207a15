/*
 * Frames one example in the gallery with its name above it; the name is also the `testID`, so it
 * should be unique within a section.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

/** One state of a piece under its name. */
export function Case({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View testID={name} style={styles.case}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  case: { padding: 12 },
  name: { marginBottom: 8, fontSize: 12, color: '#808080' },
});
