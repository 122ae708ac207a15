/*
 * Sizes quote cards so that a given number fits across the screen, and draws them in wrapping rows
 * under a marked title. The drawing of a card is left to renderItem, which gets the computed size
 * and the click handler.
 */
import { StyleSheet, View } from 'react-native';

import { renderItem } from '@/components/quote/PriceCardSwiper';
import type { QuoteItem } from '@/components/quote/QuoteCard';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

type Props = { title?: string | null; data: unknown; /** Cards in a row. */ num?: number; itemClick(item: QuoteItem): void };

const GAP = 10;
/**
 * Height of a card for each unit of its width.
 */
const SHAPE = 237 / 336;

/** Quote cards under a title. */
export function ProductGridSection({ title, data, num = 2, itemClick }: Props) {
  // Counts a gap at both edges and between cards: at width 375 with two cards, (375 - 30) / 2 =
  // 172.5 becomes 172. Rounding down keeps the last card from wrapping.
  const itemWidth = Math.floor((globals.__ScreenWidth__ - GAP * (num + 1)) / num);
  // A width of 172 gives 121, plus twice globals.font.
  const itemHeight = Math.floor(itemWidth * SHAPE) + 2 * globals.font;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={styles.mark} />
        <Text fixedSize style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.cards}>
        {listOf<QuoteItem>(data).map((item, index) =>
          renderItem(item, index, { itemWidth, itemHeight, itemClick, style: styles.card }),
        )}
      </View>
    </View>
  );
}

/**
 * The gap and the left margin must stay GAP, since itemWidth is worked out from it.
 */
const styles = StyleSheet.create({
  section: { marginBottom: GAP, backgroundColor: '#F7F7F8' },
  head: { flexDirection: 'row', alignItems: 'center', marginLeft: GAP },
  mark: { width: 3, height: 15, marginRight: 7, backgroundColor: '#3675FC' },
  title: { fontSize: 16, fontWeight: 'bold', color: '#000000' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 8, marginLeft: GAP },
  card: { borderRadius: 6, backgroundColor: 'white' },
});
