/*
 * Draws one series of reports as a card with cover, title, price and a button. The flag isPay
 * decides three things together: whether the note about ordering through a specialist shows, what
 * the button says, and which callback it runs. The card neither pays nor calls by itself; both are
 * left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { ReportInfo } from './report';

type Props = {
  /** Nothing until it has arrived; the card is empty then. */
  info: ReportInfo | null;
  /**
   * Hands back the very info on the card, so the caller need not check its own state for null.
   */
  onSubscribe(info: ReportInfo): void;
  /**
   * Runs in place of onSubscribe when isPay is not set, that is, when the series is not sold
   * online.
   */
  onCall(): void;
};

/** A series of reports with its price, and the way to get it. */
export function SeriesCard({ info, onSubscribe, onCall }: Props) {
  return (
    <View style={styles.card}>
      {info && (
        <>
          <CachedImage source={{ uri: info.coverImage }} style={styles.cover} />
          <View style={styles.side}>
            <View>
              <Text numberOfLines={2} style={styles.title}>
                {info.title}
              </Text>
              {!info.isPay && <Text style={styles.note}>年报暂不线上售卖请联系业务专员订购</Text>}
            </View>
            <View style={styles.foot}>
              <View style={styles.sum}>
                <PriceText style={styles.price}>{info.price}</PriceText>
                <Text style={[styles.price, styles.year]}> /年</Text>
              </View>
              <ZVTouchableOpacity
                accessibilityRole="button"
                style={[styles.button, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
                onPress={() => (info.isPay ? onSubscribe(info) : onCall())}
              >
                <Text style={styles.buttonText}>{info.isPay ? '订阅' : '拨打电话'}</Text>
              </ZVTouchableOpacity>
            </View>
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The minimum height is the cover's 110 plus a padding of 10 above and below. The empty card
 * therefore has its 130 from the start, and the list under it moves less when the info arrives. In
 * the foot, the automatic left margin pushes the button to the right edge, and wrapping lets it
 * drop to a second line when a long price leaves too little room.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 130,
    margin: 18,
    padding: 10,
    borderRadius: 8,
    flexDirection: 'row',
    backgroundColor: 'white',
  },
  cover: { width: 80, height: 110, borderRadius: 4 },
  side: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: 'bold', color: '#222222' },
  note: { marginTop: 4, fontSize: 12, color: 'gray' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  sum: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline' },
  price: { fontSize: 21, fontWeight: 'bold', color: '#ef2a2e' },
  year: { fontSize: 12, fontWeight: 'normal' },
  button: {
    minWidth: 80,
    marginLeft: 'auto',
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 14, color: 'white' },
});
