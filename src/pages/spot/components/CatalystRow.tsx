import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { CatalystProductRow } from '../catalyst';

type Props = { row: CatalystProductRow; onPress(row: CatalystProductRow): void };

export function CatalystRow({ row, onPress }: Props) {
  const { picture, productName, specification, price } = row;
  return (
    <ZVTouchableOpacity
      testID="catalyst-row"
      accessibilityRole="button"
      activeOpacity={0.7}
      style={styles.row}
      onPress={() => onPress(row)}
    >
      <CachedImage source={{ uri: picture ?? undefined }} resizeMode="stretch" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {productName}
        </Text>
        <Text numberOfLines={1} style={styles.specification}>
          {specification}
        </Text>
        <PriceText style={styles.price}>{typeof price === 'number' ? `￥${price}` : price}</PriceText>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 15, backgroundColor: 'white' },
  picture: { width: 105, height: 80, borderRadius: 4 },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: { fontSize: 15, color: '#333333' },
  specification: { fontSize: 13, color: '#999999' },
  price: { fontSize: 16, color: '#F5403E' },
});
