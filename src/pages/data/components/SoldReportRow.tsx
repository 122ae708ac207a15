/*
 * Shows a report's title behind a member badge, with its price below, and opens its link in the
 * QuanPage screen when tapped.
 */
import { StyleSheet } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { TitleBadge } from '@/components/text/TitleBadge';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';

import type { SoldReport } from '../industryReport';

/** A report on sale; a tap opens its web page. */
export function SoldReportRow({ text, price, link }: SoldReport) {
  // A null, missing or empty link ends the expression early, so the tap does nothing. The row
  // still looks and reacts like a button then, as nothing in its style depends on link.
  const open = () => link && HttpUtils.navigate('QuanPage', { url: link, showWebViewTitleBar: true });
  return (
    <ZVTouchableOpacity testID="sold-report" accessibilityRole="button" style={styles.row} onPress={open}>
      <Text style={styles.title}>
        <TitleBadge text="会员" color="#C98A1B" />
        {'\u2005'}
        {text}
      </Text>
      <PriceText style={styles.price}>{price}</PriceText>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { gap: 5, padding: 10, backgroundColor: 'white' },
  title: { fontSize: 16, color: '#333333' },
  price: { marginLeft: 5, fontSize: 14, color: 'red' },
});
