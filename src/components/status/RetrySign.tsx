import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

const COLOR = '#8f8f8f';

/** Stands, inside what a tap loads again, in the place of content that is missing. */
export const RetrySign = ({ text }: { text: string }) => (
  <View style={styles.sign}>
    <Icon name="refresh" size={28} color={COLOR} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  sign: { alignItems: 'center', gap: 12, padding: 10 },
  text: { fontSize: 14, textAlign: 'center', color: COLOR },
});
