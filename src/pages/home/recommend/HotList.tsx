/*
 * Draws the most read items as a row of cards that scrolls sideways under a heading, with a grey
 * band closing the section. It holds no state: a tap on a card hands its item to the caller, and
 * the heading calls `onMore`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import icon from '@imgs/hotRank.png';

import { SectionHead } from './SectionHead';

type Props = { data: readonly NewsItem[]; onMore(): void; onPress(item: NewsItem): void };

/**
 * The row lies inside a feed that scrolls vertically, hence `nestedScrollEnabled`. Keys are
 * positions, which works because the cards keep no state of their own.
 */
export function HotList({ data, onMore, onPress }: Props) {
  return (
    <View testID="hot-list" style={styles.section}>
      <SectionHead title="热榜" icon={icon} height={30} onMore={onMore} />
      <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {data.map((item, index) => (
          <ZVTouchableOpacity key={index} activeOpacity={0.9} style={styles.card} onPress={() => onPress(item)}>
            <Text numberOfLines={3} style={styles.text}>
              {item.text}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

/**
 * Three lines of 20 and twice 8 of padding make 76, which fits the minimum height of 80, so cards
 * with short and long texts are equally high at the normal font size. The padding of the row
 * leaves room for the shadows, which reach beyond the cards.
 */
const styles = StyleSheet.create({
  section: { marginTop: 10 },
  cards: { paddingHorizontal: 10, paddingTop: 8, paddingBottom: 14, gap: 10 },
  card: {
    width: 140,
    minHeight: 80,
    padding: 8,
    borderRadius: 5,
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0,0,0,0.12)',
  },
  text: { fontSize: 14, lineHeight: 20, color: '#333333' },
  band: { height: 8, backgroundColor: '#F4F4F4' },
});
