import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { withNote } from '@/services/values/texts';

export type OreOffer = {
  /** The product. */
  name: string;
  factoryName: string;
  describe?: string | null;
  /** The company whose people take calls. */
  factoryCorpId: number | string;
};

type Props = { offer: OreOffer; onCall(offer: OreOffer): void };

export function OreOfferRow({ offer, onCall }: Props) {
  return (
    <View testID="ore-offer" style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.name}>{withNote(offer.name, offer.factoryName)}</Text>
        <Text style={styles.name}>{offer.describe}</Text>
      </View>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="拨打电话"
        hitSlop={12}
        style={styles.call}
        onPress={() => onCall(offer)}
      >
        <Icon name="phone" size={13} color="white" />
        <Text fixedSize style={styles.callText}>
          电话咨询
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: '#d8d8d8',
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, color: 'black' },
  call: {
    width: 80,
    height: 24,
    marginLeft: 10,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    backgroundColor: '#3675FC',
  },
  callText: { fontSize: 12, color: 'white' },
});
