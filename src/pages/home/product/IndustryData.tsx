import { ScrollView, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { isToday } from '@/services/values/dates';
import { globals } from '@/base/globals';
import viewpoint from '@imgs/viewpoint.png';

import type { IndustryCard, IndustryGroup } from './channelParts';

type Props = {
  data: readonly IndustryGroup[];
  width: number;
  onMore(group: IndustryGroup): void;
  onPress(card: IndustryCard): void;
};

/** The figures of an industry by group, and the title of the news under them. */
export function IndustryData({ data, width, onMore, onPress }: Props) {
  return (
    <View>
      {data.map((group, index) => (
        <View key={index}>
          <View style={styles.head}>
            <Text style={styles.name}>{group.name}</Text>
            <ZVTouchableOpacity hitSlop={10} onPress={() => onMore(group)}>
              <Text style={[styles.more, { color: globals.__NAV_BAR_BG_COLOR__ }]}>{'查看更多 >'}</Text>
            </ZVTouchableOpacity>
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
            {listOf<IndustryCard>(group.list).map((card, place) => (
              <Card key={place} card={card} width={width / 3} onPress={() => onPress(card)} />
            ))}
          </ScrollView>
        </View>
      ))}
      <View style={styles.band} />
      <SectionTitleRow tag="泽沃视角" iconSource={viewpoint} showMore={false} textStyle={styles.title} />
    </View>
  );
}

function Card({ card, width, onPress }: { card: IndustryCard; width: number; onPress(): void }) {
  const color = getPriceColor(Number(card.uad), PRICE_PALETTES.industry);
  return (
    <ZVTouchableOpacity testID="industry-card" activeOpacity={0.9} style={[styles.card, { width }]} onPress={onPress}>
      <Text numberOfLines={2} style={styles.cardName}>
        {card.name}
      </Text>
      <Text style={[styles.date, isToday(card.datetime) && styles.today]}>{card.datetime}</Text>
      <Text numberOfLines={1} style={[styles.value, { color }]}>
        {card.avg}
        <Text style={styles.unit}>{card.unit ?? '元/吨'}</Text>
      </Text>
      {card.barChart ? (
        <CachedImage source={{ uri: card.barChart }} resizeMode="contain" style={{ width: width - 2, height: 40 }} />
      ) : null}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: { padding: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, fontSize: 16, color: 'black' },
  more: { fontSize: 14 },
  cards: { backgroundColor: '#F4F4F4', paddingVertical: 1 },
  card: {
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    backgroundColor: 'white',
    borderRightWidth: 1,
    borderRightColor: '#F4F4F4',
  },
  cardName: { paddingHorizontal: 4, fontSize: 14, lineHeight: 18, fontWeight: 'bold', textAlign: 'center', color: '#222222' },
  date: { fontSize: 12, textAlign: 'center', color: '#666666' },
  today: { color: 'red' },
  value: { fontSize: 18, fontWeight: 'bold' },
  unit: { fontSize: 12 },
  band: { height: 10, backgroundColor: '#F4F4F4' },
  title: { fontSize: 18, fontWeight: 'bold' },
});
