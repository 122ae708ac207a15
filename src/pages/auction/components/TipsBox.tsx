/*
 * Draws a red-bordered box with a warning icon and, beside it, a fixed reminder line above the
 * caller's text. The text is printed in red between quotation marks, so an empty one would still
 * leave the marks.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

/** Warns of fraud over an item. */
export const TipsBox = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <Icon name="warning" size={22} color="red" />
    <View style={styles.words}>
      <Text style={styles.text}>泽沃提醒您:</Text>
      <Text style={[styles.text, styles.tip]}>{`"${text}"`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    margin: 15,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'red',
    backgroundColor: '#FFFEE6',
  },
  words: { flex: 1 },
  text: { fontSize: 15, lineHeight: 20, color: 'black' },
  tip: { color: 'red' },
});
