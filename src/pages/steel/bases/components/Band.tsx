/*
 * Draws a grey strip, 15 high with a hairline above and below, to separate blocks on both detail
 * pages.
 */
import { StyleSheet, View } from 'react-native';

/** Parts two groups of facts. */
export function Band() {
  return <View style={styles.band} />;
}

const styles = StyleSheet.create({
  band: {
    height: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#d8d8d8',
    backgroundColor: '#F5F5F5',
  },
});
