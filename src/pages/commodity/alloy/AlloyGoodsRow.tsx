import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { SalesNote } from '@/services/market/salesNote';
import noPicture from '@imgs/no_pic.png';

export type AlloyGoods = Pick<SalesNote, 'note' | 'quantity' | 'province' | 'city' | 'datetime' | 'firstPhoto'> & {
  id: number | string;
  /** Whether the one who published it has proven who they are. */
  verification?: boolean | null;
};

export function AlloyGoodsRow({ goods, onPress }: { goods: AlloyGoods; onPress(): void }) {
  const { note, quantity, province, city, datetime, firstPhoto, verification } = goods;
  return (
    <ZVTouchableOpacity testID="alloy-goods" activeOpacity={0.7} style={styles.row} onPress={onPress}>
      <CachedImage
        source={firstPhoto ? { uri: firstPhoto } : noPicture}
        fallbackSource={noPicture}
        style={styles.photo}
      />
      <View style={styles.texts}>
        <Text lines={2} style={styles.note}>
          {note}
        </Text>
        <View style={styles.line}>
          {verification ? <Text style={styles.verified}>已实名</Text> : null}
          <Text style={styles.quantity}>
            {quantity}
            <Text style={styles.unit}> 吨</Text>
          </Text>
        </View>
        <View style={[styles.line, styles.ends]}>
          <Text style={styles.place}>{`${province ?? ''}${city ?? ''}`}</Text>
          <PriceText style={styles.time}>{datetime}</PriceText>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 10 },
  photo: { width: 102, height: 80, borderRadius: 5 },
  texts: { flex: 1, marginLeft: 5, justifyContent: 'space-between' },
  note: { fontSize: 16, color: 'black' },
  line: { flexDirection: 'row', alignItems: 'center' },
  verified: {
    paddingHorizontal: 3,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#F66506',
    fontSize: 10,
    color: '#F66506',
  },
  quantity: { marginLeft: 'auto', fontSize: 18, fontWeight: 'bold', color: '#E40405' },
  unit: { fontSize: 12 },
  ends: { flexWrap: 'wrap', columnGap: 8 },
  place: { fontSize: 12, color: '#3675FC' },
  time: { marginLeft: 'auto', fontSize: 12, color: '#999999' },
});
