import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { GoodsSourcePost } from '@/services/market/goodsSource';

import { PhotoStrip } from './PhotoStrip';

/**
 * The fields of the post are props themselves, so a list spreads the post into the card. Without
 * callPhone there is no button; with it, the handler gets only the id and has to find the number
 * itself.
 */
type Props = GoodsSourcePost & { callPhone?(id: GoodsSourcePost['id']): void };

/** The card of goods that someone offers, with a button that calls them if the screen can. */
export function ResourceItemView({ id, content, tradeAddress, quantity, unit, photo, hits, updateTime, callPhone }: Props) {
  // Without an address the pin goes and a hint takes the text's place. Null hits count as 0, and a
  // null updateTime leaves the end of the last line blank.
  return (
    <View style={styles.card}>
      <Text lines={1} style={styles.content}>
        {content}
      </Text>
      <View style={styles.offer}>
        <View style={styles.facts}>
          <View style={styles.address}>
            {tradeAddress ? <Icon name="pin" size={12} color="#999999" /> : null}
            <Text lines={1} style={styles.small}>
              {tradeAddress || '详细地址请查看详情或电话联系'}
            </Text>
          </View>
          <Text style={styles.quantity}>
            {quantity}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
        </View>
        {callPhone && (
          <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => callPhone(id)}>
            <Text style={styles.callText}>拨打电话</Text>
          </ZVTouchableOpacity>
        )}
      </View>
      <PhotoStrip photo={photo} height={70} hasDefault />
      <Text style={styles.small}>{`${hits ?? 0}预览      ${updateTime ?? ''}`}</Text>
    </View>
  );
}

/**
 * `unit` sets only a size, because a nested text inherits the bold red of `quantity`.
 */
const styles = StyleSheet.create({
  card: { marginTop: 15, marginHorizontal: 15, padding: 10, borderRadius: 10, backgroundColor: 'white' },
  content: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  offer: { marginTop: 6, flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1, marginRight: 10 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  small: { flexShrink: 1, fontSize: 12, color: '#999999' },
  quantity: { marginTop: 2, fontSize: 18, fontWeight: 'bold', color: '#EC2626' },
  unit: { fontSize: 12 },
  call: {
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#3675FC',
  },
  callText: { fontSize: 14, color: '#3675FC' },
});
