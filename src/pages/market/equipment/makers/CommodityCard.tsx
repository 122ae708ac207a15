/*
 * Draws one machine as a white card with two parts. The upper part shows the first photo, the note
 * and one line for each property, and a press on it calls onOpen. The grey foot holds the price
 * and the button for the comparison, outside of the touchable upper part, so a press there doesn't
 * open the machine. The card keeps no state: noteIds goes straight through to the button, together
 * with the id.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { photosOf } from '@/services/images/images';
import { propertiesOf } from '@/services/values/properties';
import { globals } from '@/base/globals';

import { PKJoinButton } from '../comparison/PKJoinButton';
import type { EquipmentCommodity } from '../equipment';
import { ParameterValue } from '../ParameterValue';

/**
 * noteIds may be null, so whoever draws the card needn't wait for the compared ids.
 */
type Props = EquipmentCommodity & { noteIds: readonly number[] | null; onOpen(): void };

/** A machine of a maker, which can be taken into the comparison. */
export function CommodityCard({ id, pics, note, propertyStrValues, price, noteIds, onOpen }: Props) {
  // When photosOf gives an empty list, photo is undefined: the picture is left out and the texts
  // take the whole width.
  const [photo] = photosOf(pics);
  return (
    <View testID="commodity" style={styles.card}>
      <ZVTouchableOpacity activeOpacity={0.7} style={styles.upper} onPress={onOpen}>
        {photo && <CachedImage source={{ uri: photo + globals.__IMG_COMPRESS__SUF }} style={styles.photo} />}
        <View style={styles.texts}>
          <Text numberOfLines={3} style={styles.title}>
            {note}
          </Text>
          {propertiesOf(propertyStrValues).map(({ name, value }) => (
            <ParameterValue key={name} style={styles.property}>{`${name}：${value}`}</ParameterValue>
          ))}
        </View>
      </ZVTouchableOpacity>
      <View style={styles.foot}>
        <Text style={styles.label}>价格：</Text>
        <View style={styles.priceArea}>
          <PriceText style={styles.price}>{price}</PriceText>
        </View>
        <PKJoinButton id={id} noteIds={noteIds} />
      </View>
    </View>
  );
}

/**
 * overflow on the card cuts the grey foot to the rounded corners; without it the foot's square
 * corners would show.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginTop: 10, borderRadius: 10, overflow: 'hidden', backgroundColor: 'white' },
  upper: { minHeight: 80, padding: 10, flexDirection: 'row', gap: 10 },
  photo: { width: 100, height: 75, borderRadius: 5 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.text },
  property: { fontSize: 14, color: colors.softText },
  foot: { minHeight: 46, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', backgroundColor: '#F8F8F8' },
  label: { fontSize: 14, color: colors.softText },
  priceArea: { flex: 1, marginRight: 8 },
  price: { fontSize: 20, color: colors.alert },
});
