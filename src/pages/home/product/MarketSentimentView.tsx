/*
 * Draws a bar chart of how many mills changed their prices by how much, with slanted labels below
 * and four totals at the foot. Values and labels come as two lists that belong together by
 * position, and the colours and label shifts are tables read by that same position. The bars are
 * scaled to the highest value and share the screen's width. The heading's link and the bars both
 * call moreClick with the whole data, while the totals for falls and rises open a detail page
 * themselves.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { getRandomColor } from '@/services/values/random';
import { globals } from '@/base/globals';

import type { Sentiment } from './channelParts';

type Props = {
  data: Sentiment;
  title?: string;
  moreText?: string;
  moreClick(data: Sentiment): void;
};

/**
 * The bars' row, their computed width and the label margins all use this gap, so bars and labels
 * move together.
 */
const GAP = 5;
const TALLEST = 60;
const GREEN = '#2AAB5A';
const RED = '#EF3A2D';

/** From deep cuts on the left over steady prices to strong rises on the right. */
const COLORS = [
  ...Array<string>(5).fill(GREEN), '#B9B9B9', RED, '#EF6F2D', '#FF884B', '#FFA475', '#FFA475',
];
/** How far each turned label is moved along and across its own line, to stand under its bar. */
const SIDEWAYS = [-15, -5, -5, -5, -5, 10, -5, -5, -5, -15, -20];
/**
 * This table, SIDEWAYS and COLORS hold eleven entries, one for each expected bar. Beyond them a
 * label is not shifted and a bar gets a random colour.
 */
const UPWARDS = [0, 0, 0, 0, 0, 0, 0, 0, 0, -10, -5];

/**
 * Eleven values on a screen 420 wide give bars of (420 - 40 - 50) / 11 = 30. If the highest value
 * is 12, it stands 60 high and a value of 3 stands 60 * 3 / 12 = 15. When all are zero the heights
 * are 0, which avoids dividing by zero, and an empty list gives no bars.
 */
export function sentimentBars(values: readonly number[], screenWidth: number) {
  const highest = Math.max(0, ...values);
  const width = (screenWidth - 40 - GAP * (values.length - 1)) / values.length;
  return values.map((value) => ({ width, height: highest ? (TALLEST * value) / highest : 0 }));
}

/** The room of a label: those at the ends reach out over their bars. */
function labelRoom(index: number, count: number, bar: number) {
  // With bars 30 wide the first label runs from -10 to 60; the gap of 5 and the next margin of -30
  // then start the second label at 35, exactly where its bar starts. The tests run from the left,
  // so in a very short list the rules for the first two places win over those for the last two.
  if (index === 0) return { width: bar + 40, marginLeft: -10, marginRight: GAP };
  if (index === 1) return { width: bar + 10, marginLeft: -30, marginRight: GAP };
  if (index === count - 2) return { width: bar + 10, marginLeft: 10, marginRight: GAP };
  if (index === count - 1) return { width: bar + 40, marginLeft: -30, marginRight: -10 };
  return { width: bar, marginRight: GAP };
}

/** How many steel mills cut or raised their prices, and by how much. */
export function MarketSentimentView({ data, title = '市场情绪', moreText = '调价汇总', moreClick }: Props) {
  // The lists may differ in length: a label without a bar is laid out as if its bar were 0 wide.
  const values = listOf<number>(data.xData);
  const labels = listOf<string>(data.xList);
  const bars = sentimentBars(values, globals.__ScreenWidth__);
  const openMore = () => moreClick(data);
  return (
    <View testID="market-sentiment" style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <ZVTouchableOpacity style={styles.more} hitSlop={10} onPress={openMore}>
          <Text style={styles.moreText}>{moreText}</Text>
          <Icon name="chevron-right" size={14} color="#808080" />
        </ZVTouchableOpacity>
      </View>
      <ZVTouchableOpacity activeOpacity={0.9} style={styles.bars} onPress={openMore}>
        {bars.map((bar, index) => {
          // Drawn anew at each render, so a bar beyond the table can change its colour.
          const color = COLORS[index] ?? getRandomColor();
          return (
            <View key={index} style={{ width: bar.width }}>
              <Text fixedSize style={[styles.value, { color }]}>
                {values[index]}
              </Text>
              <View style={[bar, { backgroundColor: color }]} />
            </View>
          );
        })}
      </ZVTouchableOpacity>
      <View style={styles.base} />
      <View style={styles.labels}>
        {labels.map((label, index) => (
          <View key={index} style={[styles.label, labelRoom(index, labels.length, bars[index]?.width ?? 0)]}>
            <Text fixedSize numberOfLines={1} style={[styles.labelText, turned(index)]}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.counts}>
        <Count name="下跌" count={data.下跌} color={GREEN} opens />
        <Count name="上涨" count={data.上涨} color={RED} opens />
        <Count name="持稳" count={data.持稳} />
        <Count name="停收" count={data.停收} />
      </View>
    </View>
  );
}

/**
 * The rotation comes first, so the shifts follow the turned line and not the screen. The 10 of the
 * sixth label moves it about 6.4 to the right and 7.7 up.
 */
const turned = (index: number) => ({
  transform: [{ rotate: '-50deg' }, { translateX: SIDEWAYS[index] ?? 0 }, { translateY: UPWARDS[index] ?? 0 }],
});

/**
 * Without opens the total is plain text that cannot be tapped; without a count the number is left
 * blank before 家.
 */
type CountProps = { name: string; count?: number; color?: string; opens?: boolean };

function Count({ name, count, color, opens }: CountProps) {
  // The name shown is also the type sent to the detail page, so rewording it changes the request
  // as well.
  const open = () => HttpUtils.navigate('SteelPriceSummaryDetailPage', { type: name });
  return (
    <ZVTouchableOpacity disabled={!opens} hitSlop={10} onPress={open}>
      <Text style={styles.count}>
        {`${name} `}
        <Text style={color ? { color } : undefined}>{`${count ?? ''} 家`}</Text>
      </Text>
    </ZVTouchableOpacity>
  );
}

/**
 * Bars, base line and labels share a side margin of 20, which is the 40 that sentimentBars takes
 * off the screen's width. Aligning the bars to flex-end stands them all on the base line, whatever
 * their height.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: 'white' },
  head: { padding: 10, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: '#565656' },
  more: { flexDirection: 'row', alignItems: 'center' },
  moreText: { fontSize: 14, color: '#808080' },
  bars: { marginHorizontal: 20, flexDirection: 'row', alignItems: 'flex-end', gap: GAP },
  value: { fontSize: 12, textAlign: 'center' },
  base: { height: 1, marginHorizontal: 20, backgroundColor: 'black' },
  labels: { height: 50, marginTop: 5, marginBottom: 8, marginHorizontal: 20, flexDirection: 'row' },
  label: { height: 50, alignItems: 'center', justifyContent: 'center' },
  // Wider than its bar: turned, it takes less room.
  labelText: { width: 70, maxWidth: 70, fontSize: 13, textAlign: 'center', color: '#808080' },
  counts: {
    marginHorizontal: 10,
    paddingVertical: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
  },
  count: { fontSize: 12, fontWeight: 'bold', color: '#565656' },
});
