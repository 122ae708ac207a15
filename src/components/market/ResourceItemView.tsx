import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { GoodsSourcePost } from '@/services/market/goodsSource';
import { getImageUrls, photosOf } from '@/services/images/images';
import { globals } from '@/base/globals';

type Props = GoodsSourcePost & { callPhone(id: GoodsSourcePost['id']): void };

const PHOTOS = 3;
const PHOTO_HEIGHT = 70;
/** What the card and its surroundings take of the screen's width beside the photos. */
const SIDES = 60;

/** The card of goods that someone offers, with a button that calls them. */
export function ResourceItemView({ id, content, tradeAddress, quantity, unit, photo, hits, updateTime, callPhone }: Props) {
  const width = (globals.__ScreenWidth__ - SIDES) / PHOTOS;
  const cut = `?x-oss-process=image/resize,h_${2 * PHOTO_HEIGHT},w_${2 * Math.trunc(width)},m_fill`;
  const photos = photosOf(photo).slice(0, PHOTOS);
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.content}>
        {content}
      </Text>
      <View style={styles.offer}>
        <View style={styles.facts}>
          <View style={styles.address}>
            {tradeAddress ? <Icon name="pin" size={12} color="#999999" /> : null}
            <Text numberOfLines={1} style={styles.small}>
              {tradeAddress || '详细地址请查看详情或电话联系'}
            </Text>
          </View>
          <Text style={styles.quantity}>
            {quantity}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
        </View>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => callPhone(id)}>
          <Text style={styles.callText}>拨打电话</Text>
        </ZVTouchableOpacity>
      </View>
      <View style={styles.photos}>
        {(photos.length ? photos : [null]).map((address, index) => (
          <CachedImage
            key={index}
            source={address ? { uri: `${getImageUrls(address)}${cut}` } : noPicture}
            fallbackSource={noPicture}
            style={[styles.photo, { width }]}
          />
        ))}
      </View>
      <Text style={styles.small}>{`${hits ?? 0}预览      ${updateTime ?? ''}`}</Text>
    </View>
  );
}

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
  photos: { marginVertical: 5, flexDirection: 'row', gap: 5 },
  photo: { height: PHOTO_HEIGHT, borderRadius: 5 },
});
