import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';

/** Over each part of a report. */
export const ReportHeading = ({ text }: { text: string }) => <Text style={styles.heading}>{text}</Text>;

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 10, paddingTop: 15, paddingBottom: 8, fontSize: 16, fontWeight: 'bold', color: colors.text },
});
