/*
 * Draws a market post as a row: an optional picture, then title, place, price and time. isSale
 * decides about the price and, unless hasPicture is given, about the picture too, so an explicit
 * false hides the picture of an offer. The row keeps no state and leaves both taps and read marks
 * to the list.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { QuanPostRow } from '@/services/market/quanPost';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

type Props = {
  row: QuanPostRow;
  /** Offers have a price, and a picture. */
  isSale: boolean;
  /** Shows the picture of a request, too. */
  hasPicture?: boolean;
  /** Leaves title and place uncut. */
  isUncut?: boolean;
  /**
   * Greys the title and the price; null counts as unread. The time keeps timeColor either way.
   */
  isRead?: boolean | null;
  timeColor?: string;
  onPress(row: QuanPostRow): void;
};

/**
 * Replaces a leading '..' with the base address, so '../a/b.jpg' becomes that base followed by
 * '/a/b.jpg'. Other addresses stay as they are, and null gives undefined.
 */
const addressOf = (photo?: string | null) => photo?.replace(/^\.\./, globals.__SYS_BASE_HTTP_URL__);

/** Something offered, with its picture and price, or something wanted. */
export function BizItemView({ row, isSale, hasPicture = isSale, isUncut, isRead, timeColor = colors.faintText, onPress }: Props) {
  const lines = isUncut ? undefined : 1;
  // A retailPrice of 12 with the unit 'kg' reads '¥12/kg', and '¥12' without a unit. A missing or
  // zero price leaves the text empty, so no '¥0' appears.
  const { title, tradeAddress, retailPrice, unit, datetime, firstPhoto } = row;
  return (
    <ZVTouchableOpacity testID="offer" style={styles.row} onPress={() => onPress(row)}>
      {hasPicture && (
        <CachedImage
          source={{ uri: addressOf(firstPhoto) }}
          fallbackSource={noPicture}
          style={styles.picture}
        />
      )}
      <View style={styles.facts}>
        <Text lines={lines} style={[styles.title, isRead && styles.read]}>
          {title}
        </Text>
        <Text numberOfLines={lines} style={[styles.place, isUncut && styles.wholePlace]}>
          {tradeAddress}
        </Text>
        <View style={styles.ends}>
          {isSale && (
            <PriceText style={[styles.price, isRead && styles.read]}>
              {retailPrice ? `¥${[retailPrice, unit].filter(Boolean).join('/')}` : ''}
            </PriceText>
          )}
          <Text style={[styles.time, { color: timeColor }]}>{datetime}</Text>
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
  wholePlace: { fontSize: 16 },
  read: { color: colors.readText },
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  price: { fontSize: 15, color: '#F54100' },
  time: { marginLeft: 'auto', fontSize: 13 },
});
