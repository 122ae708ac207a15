import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';

/** Heads a part of a screen that sells single things. */
export function PayHeading({ text }: { text: string }) {
  return <Text style={styles.heading}>{text}</Text>;
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    fontSize: 18,
    color: '#2f4f4f',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
});
