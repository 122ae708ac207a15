import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

import type { SupplyPurchaseRow } from './olderLists';

type Props = { row: SupplyPurchaseRow; isSale: boolean; onPress(row: SupplyPurchaseRow): void };

const addressOf = (photo?: string | null) => photo?.replace(/^\.\./, globals.__SYS_BASE_HTTP_URL__);

/** Something offered, with its picture and price, or something wanted. */
export function OfferRow({ row, isSale, onPress }: Props) {
  const { title, tradeAddress, retailPrice, unit, datetime, firstPhoto } = row;
  return (
    <ZVTouchableOpacity testID="offer" style={styles.row} onPress={() => onPress(row)}>
      {isSale && (
        <CachedImage
          source={{ uri: addressOf(firstPhoto) }}
          fallbackSource={noPicture}
          resizeMode="stretch"
          style={styles.picture}
        />
      )}
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.place}>
          {tradeAddress}
        </Text>
        <View style={styles.ends}>
          {isSale && <PriceText style={styles.price}>{retailPrice ? `¥${retailPrice}/${unit ?? ''}` : '面议'}</PriceText>}
          <Text style={[styles.time, { color: AuctionUtils.getTimeColor2(datetime) }]}>{datetime}</Text>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', gap: 10 },
  picture: { width: 60, height: 60 },
  facts: { flex: 1, gap: 4 },
  title: { fontSize: 16, color: '#404040' },
  place: { fontSize: 14, color: '#9DA1A2' },
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  price: { fontSize: 15, color: '#F54100' },
  time: { marginLeft: 'auto', fontSize: 13 },
});
