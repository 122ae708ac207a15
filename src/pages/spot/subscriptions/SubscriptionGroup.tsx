/*
 * Draws a market as a card: its title above, one row with a star for each of its prices below. A
 * press on the card hands over the whole market, a star the id of a single price.
 */
import { StyleSheet, View } from 'react-native';

import { QuoteSubscribeRowView } from '@/components/quote/QuoteStarRow';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { MarketItem, QuoteMarketRow } from '@/services/quotes/markets';
import { HIDDEN_PRICE } from '@/services/quotes/quote';

type Props = {
  group: QuoteMarketRow;
  onPress(group: QuoteMarketRow): void;
  /**
   * Receives the `pid` of an entry, not an id of the market.
   */
  onStar(product: number | string): void;
};

/** A market with the prices that can be subscribed to at once. */
export function SubscriptionGroup({ group, onPress, onStar }: Props) {
  // Without the right to the market each price is replaced by the hidden one, though the rows and
  // stars remain. An entry without a `pid` is drawn too, but its star does nothing.
  return (
    <ZVTouchableOpacity testID="subscription-group" activeOpacity={0.7} onPress={() => onPress(group)}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {group.title}
        </Text>
        <View style={styles.more}>
          <Text style={styles.moreText}>查看全部</Text>
          <Icon name="chevron-right" size={14} color="#999999" />
        </View>
      </View>
      {listOf<MarketItem>(group.items).map(({ pid, text, price, uad }, index) => (
        <QuoteSubscribeRowView
          key={index}
          title={text}
          price={group.hasRight ? price : HIDDEN_PRICE}
          uad={uad}
          isConfig={false}
          callback={() => pid && onStar(pid)}
        />
      ))}
    </ZVTouchableOpacity>
  );
}

/**
 * The title's greatest width leaves room for the link beside it.
 */
const styles = StyleSheet.create({
  head: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12 },
  title: { maxWidth: 200, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  moreText: { fontSize: 14, color: '#999999' },
});
