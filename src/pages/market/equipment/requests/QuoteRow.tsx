/*
 * Draws one quote as a row with the supplier's name, the price and a phone button. The button
 * passes nothing about the supplier on: it calls toPelko without arguments.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { toPelko } from '@/services/sharing/handOffs';

import type { EquipmentQuote } from '../equipment';

/** What a supplier asks; the call is up to the sibling app. */
export function QuoteRow({ corpName, price }: EquipmentQuote) {
  // A quote without a price shows a bare ¥ instead of the word "undefined" or "null".
  return (
    <View testID="equipment-quote" style={styles.row}>
      <Text fixedSize numberOfLines={2} style={styles.name}>
        {corpName}
      </Text>
      <PriceText fixedSize style={styles.price}>{`¥${price ?? ''}`}</PriceText>
      <IconButton label="拨打电话" name="phone" size={20} color="white" style={styles.phone} onPress={() => toPelko()} />
    </View>
  );
}

/**
 * The height is fixed, which is why the name is cut after two lines; it takes whatever width the
 * price and the button leave.
 */
const styles = StyleSheet.create({
  row: { height: 50, marginBottom: 4, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', gap: 10, backgroundColor: 'white' },
  name: { flex: 1, fontSize: 14, color: 'black' },
  price: { fontSize: 16, color: colors.alert },
  phone: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.done },
});
