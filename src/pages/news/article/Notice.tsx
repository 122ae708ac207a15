/*
 * Centres a short text in the room its parent gives it.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

/** Says why there is no article. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * Without `flex: 1` the box would be only as high as its text.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '#606060' },
});
