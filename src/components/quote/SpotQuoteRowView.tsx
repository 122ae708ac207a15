/*
 * Draws one row of a market list, which is either an ad picture or a card with a market's title,
 * time and prices. The kind is settled first, so the code after it can treat the row as a market.
 * Font sizes, text colours and the gap below come from the chosen look, the fixed layout from the
 * style sheet. The row keeps no state; a tap goes to the parent through one of two callbacks, with
 * the whole row for a market and just three fields for an ad.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { PriceName } from '@/components/text/PriceName';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { newTimeColor } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { isListAd, type MarketItem, type MarketListRow, type QuoteMarketRow } from '@/services/quotes/markets';
import { HIDDEN_PRICE } from '@/services/quotes/quote';

type Look = {
  title: number;
  /**
   * Without it the title is '#333333'; the tag likewise falls back to red.
   */
  titleColor?: string;
  tagColor?: string;
  text: number;
  price: number;
  uad: number;
  /**
   * For the name, the price and `uad` of an item, unless the item brings a colour of its own for
   * `uad`.
   */
  color: string;
  /**
   * Margin below the row; with 0 the rows adjoin.
   */
  gap: number;
  /** Marks a market that has a tag at its corner, too. */
  hasCorner?: boolean;
};

/** How the lists of markets differ. */
const LOOKS = {
  /** The quotes tab, whose prices stand out. */
  tab: { title: 17, text: 14, price: 18, uad: 16, color: '#333333', gap: 0 },
  /** The results of a search. */
  search: { title: 18, text: 14, price: 18, uad: 16, color: '#333333', gap: 10 },
  plain: { title: 18, text: 15, price: 15, uad: 15, color: '#454545', gap: 10 },
  /** What building projects pay. */
  project: {
    title: 16,
    titleColor: '#4971B2',
    tagColor: '#999999',
    text: 15,
    price: 15,
    uad: 15,
    color: '#454545',
    gap: 0,
    hasCorner: true,
  },
} satisfies Record<string, Look>;

/** Of its width. */
const AD_HEIGHT = 0.1484375;

type Props = {
  data: MarketListRow;
  index?: number;
  look?: keyof typeof LOOKS;
  onClick(row: QuoteMarketRow): void;
  /**
   * Gets the ad's own fields in this order; an ad may lack some of them.
   */
  adOnPress(linkUrl?: string, showTitlebar?: boolean, imgUrl?: string): void;
};

/** A market with some of its prices, or an ad among the markets. */
export function SpotQuoteRowView({ data, look = 'plain', onClick, adOnPress }: Props) {
  // This has to stay ahead of the code below: the return narrows `data` to a market, which has the
  // fields read next.
  if (isListAd(data)) {
    const { linkUrl, showTitlebar, imgUrl } = data.ad;
    return (
      <ZVTouchableOpacity
        testID="list-ad"
        accessibilityRole="imagebutton"
        accessibilityLabel="广告"
        activeOpacity={0.9}
        onPress={() => adOnPress(linkUrl, showTitlebar, imgUrl)}
      >
        <CachedImage source={{ uri: imgUrl }} resizeMode="stretch" style={styles.ad} />
      </ZVTouchableOpacity>
    );
  }
  // `lastTime` decides three things at once: whether the tag shows, whether the corner may show,
  // and whether the time is set in 14 or 16. Without `hasRight` the prices are masked, while names
  // and `uad` stay readable.
  const { title, lastTime, time, hasRight, items } = data;
  // Typed as `Look` so that the optional fields can be read whichever entry was picked, since not
  // all entries have them.
  const style: Look = LOOKS[look];
  const { color } = style;
  return (
    <ZVTouchableOpacity
      testID="quote-market"
      accessibilityRole="button"
      activeOpacity={0.7}
      style={[styles.row, { marginBottom: style.gap }]}
      onPress={() => onClick(data)}
    >
      {style.hasCorner && lastTime ? <View testID="market-corner" style={styles.corner} /> : null}
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.title, { fontSize: style.title, color: style.titleColor ?? '#333333' }]}>
          {title}
        </Text>
        {lastTime ? <Text style={[styles.tag, { color: style.tagColor ?? 'red' }]}>{lastTime}</Text> : null}
        <View style={styles.space} />
        <Text style={{ fontSize: lastTime ? 14 : 16, color: newTimeColor(time) ? 'red' : '#999999' }}>{time}</Text>
        <Icon name="chevron-right" size={14} color="#BBBBBB" />
      </View>
      {listOf<MarketItem>(items).map((item, index) => (
        <View key={index} style={styles.item}>
          <PriceName style={[styles.text, { fontSize: style.text, color }]}>{item.text}</PriceName>
          <PriceText style={[styles.price, { fontSize: style.price, color }]}>
            {hasRight ? item.price : HIDDEN_PRICE}
          </PriceText>
          <PriceText style={[styles.change, { fontSize: style.uad, color: item.color || color }]}>{item.uad}</PriceText>
        </View>
      ))}
    </ZVTouchableOpacity>
  );
}

/**
 * The ad's ratio is width over height, so a width of 320 gives a height of 47.5. The corner is a
 * view without content whose red top border meets a transparent right one, which leaves a triangle
 * of 14 by 14.
 */
const styles = StyleSheet.create({
  ad: { width: '100%', aspectRatio: 1 / AD_HEIGHT },
  row: { paddingLeft: 15, paddingRight: 10, paddingVertical: 10, backgroundColor: 'white' },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderTopWidth: 14,
    borderRightWidth: 14,
    borderTopColor: '#F0443C',
    borderRightColor: 'transparent',
  },
  head: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flexShrink: 1, fontWeight: 'bold' },
  tag: { alignSelf: 'flex-start', fontSize: 10 },
  space: { flexGrow: 1 },
  item: { minHeight: 30, flexDirection: 'row', alignItems: 'baseline' },
  text: { flex: 1 },
  // Prices and changes stand in columns, whatever their lengths.
  price: { marginLeft: 10 },
  change: { minWidth: 62, marginLeft: 8, textAlign: 'right' },
});
