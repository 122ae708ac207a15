import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { propertiesOf } from '@/services/values/properties';

import type { EquipmentSalesNote } from '../equipment';

/** One way to have a machine fitted out, with its price. */
export function SalesNoteRow({ propValues, price, onPress }: EquipmentSalesNote & { onPress(): void }) {
  return (
    <ZVTouchableOpacity testID="equipment-note" activeOpacity={0.7} style={styles.row} onPress={onPress}>
      <View style={styles.properties}>
        {propertiesOf(propValues).map(({ name, value }, index) => (
          <Text key={name} style={[styles.property, index === 0 && styles.first]}>{`${name}：${value}`}</Text>
        ))}
      </View>
      <View style={styles.end}>
        <PriceText style={styles.price}>{`${price ?? ''}元`}</PriceText>
        <View style={styles.join}>
          <Text fixedSize style={styles.joinText}>
            加入对比
          </Text>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  properties: { flex: 1, gap: 4 },
  property: { fontSize: 14, color: colors.faintText },
  first: { color: colors.text },
  end: { minWidth: 100, maxWidth: '45%', alignItems: 'center', gap: 6 },
  price: { fontSize: 16, color: colors.accent },
  join: { width: 85, height: 25, borderRadius: 13, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.label },
  joinText: { fontSize: 13, color: 'white' },
});
