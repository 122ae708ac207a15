/*
 * Shows groups of figures, each with a heading, a link for more and a row of cards that scrolls
 * sideways, and closes with a section title. Before drawing, a card's fields are renamed to those
 * of a DataSeries: name becomes shortName, datetime dateTime, avg priceStr and isRole role. The
 * other fields pass through unchanged, and a missing unit becomes 元/吨. The renamed fields come
 * after the spread, so they win over any the card already has under those names.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { DataCardView } from '@/components/quote/DataCardView';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { globals } from '@/base/globals';
import viewpoint from '@imgs/viewpoint.png';

import type { IndustryCard, IndustryGroup } from './channelParts';

type Props = {
  data: readonly IndustryGroup[];
  /**
   * A card takes a third of this: at 360 it is 120 wide, so three are in sight and further ones
   * are reached by scrolling.
   */
  width: number;
  onMore(group: IndustryGroup): void;
  /**
   * Gets the converted series, not the card as the server sent it, whereas onMore gets the group
   * untouched.
   */
  onPress(series: DataSeries): void;
};

/** The home tab's replies name the fields of a card otherwise than lists of data do. */
const seriesOf = ({ name, datetime, avg, unit, isRole, ...card }: IndustryCard): DataSeries => ({
  ...card,
  shortName: name,
  dateTime: datetime,
  priceStr: avg,
  unit: unit ?? '元/吨',
  role: isRole,
});

/** The figures of an industry by group, and the title of the news under them. */
export function IndustryData({ data, width, onMore, onPress }: Props) {
  // With no groups the grey band and the title below are still drawn. Groups and cards are keyed
  // by position, so after a change of order React reuses the views by place.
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
          <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
            {listOf<IndustryCard>(group.list)
              .map(seriesOf)
              .map((series, place) => (
                <DataCardView key={place} look="home" card={series} width={width / 3} onPress={() => onPress(series)} />
              ))}
          </ScrollView>
        </View>
      ))}
      <View style={styles.band} />
      <SectionTitleRow tag="泽沃视角" iconSource={viewpoint} showMore={false} textStyle={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { padding: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, fontSize: 16, color: 'black' },
  more: { fontSize: 14 },
  cards: { backgroundColor: '#F4F4F4', paddingVertical: 1 },
  band: { height: 10, backgroundColor: '#F4F4F4' },
  title: { fontSize: 18, fontWeight: 'bold' },
});
