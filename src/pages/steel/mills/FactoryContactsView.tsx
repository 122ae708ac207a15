import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { regMobile } from '@/services/values/texts';

import type { FactoryContact } from './mill';
import { BORDERED, GREY, MillTableHead } from './MillTableHead';

type Props = { data: readonly FactoryContact[]; onPress(contact: FactoryContact): void };

const HEADERS = ['开户名称', '接货人', '电话'];

/** Who takes a mill's deliveries. */
export function FactoryContactsView({ data, onPress }: Props) {
  return (
    <View>
      <MillTableHead titles={HEADERS} columns={COLUMNS} backgroundColor="#c0d5f0" />
      {data.map((contact, index) => (
        <ZVTouchableOpacity
          key={index}
          testID="mill-contact"
          accessibilityRole="button"
          activeOpacity={0.7}
          style={styles.row}
          onPress={() => onPress(contact)}
        >
          <View style={[styles.cell, COLUMNS[0]]}>
            <Text numberOfLines={2} style={styles.name}>{contact.name}</Text>
          </View>
          <View style={[styles.cell, COLUMNS[1]]}>
            <Text numberOfLines={2} style={styles.name}>{contact.linkName}</Text>
          </View>
          <View style={[styles.cell, COLUMNS[2]]}>
            <PriceText style={styles.phone}>{regMobile(String(contact.corpSms ?? ''))}</PriceText>
            <Icon name="phone" size={18} color="#3675fc" />
          </View>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const COLUMNS = [{ flex: 3 }, { flex: 1.5, ...BORDERED }, { flex: 3, ...BORDERED }];

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: GREY,
    backgroundColor: '#e8f2fb',
  },
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 2 },
  name: { paddingHorizontal: 4, textAlign: 'center' },
  phone: { fontSize: 14, color: '#3675fc' },
});
