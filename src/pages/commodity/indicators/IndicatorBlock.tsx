import { ScrollView, StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { RecordView } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { QuoteFigure } from '@/services/futures/quote';
import type { CategoryItem } from '@/services/links/navigateLink';
import { globals } from '@/base/globals';

import type { IndicatorKind } from './indicatorKinds';

type Props = { kind: IndicatorKind; entry: CategoryItem; indicators: readonly object[] };

const GAP = 10;

/** Indicators under their heading, three to the width of the screen. */
export function IndicatorBlock({ kind, entry, indicators }: Props) {
  const { onMore, scrolls, fixedSize, figureOf, onPress } = kind;
  const width = cellWidth(globals.__ScreenWidth__ - 4 * GAP, 3);
  const tiles = indicators.map((indicator, index) => (
    <RecordView
      key={index}
      record={indicator}
      render={() => (
        <ZVTouchableOpacity
          testID="indicator"
          activeOpacity={0.7}
          disabled={!onPress}
          onPress={() => onPress?.(indicator, entry)}
        >
          <Tile figure={figureOf(indicator)} width={width} fixedSize={fixedSize} />
        </ZVTouchableOpacity>
      )}
    />
  ));
  return (
    <View testID="indicators">
      <ZVTouchableOpacity activeOpacity={0.7} disabled={!onMore} style={styles.head} onPress={onMore}>
        <Icon name="report" size={18} color="#3675FC" />
        <Text style={styles.heading}>{kind.heading(entry.id)}</Text>
        {onMore && (
          <>
            <Text style={styles.more}>更多</Text>
            <Icon name="chevron-right" size={14} color="#aaaaaa" />
          </>
        )}
      </ZVTouchableOpacity>
      {scrolls ? (
        <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {tiles}
        </ScrollView>
      ) : (
        <View style={[styles.tiles, styles.wrapping]}>{tiles}</View>
      )}
      <View style={styles.band} />
    </View>
  );
}

function Tile({ figure, width, fixedSize }: { figure: QuoteFigure; width: number; fixedSize?: boolean }) {
  const { name, price, changes, color, background: backgroundColor } = figure;
  return (
    <View style={[styles.tile, { width, backgroundColor }]}>
      <Text numberOfLines={2} fixedSize={fixedSize} style={[fixedSize ? styles.small : styles.text, { color }]}>
        {name}
      </Text>
      <Text fixedSize={fixedSize} style={[styles.text, { color }]}>
        {price}
      </Text>
      <View style={styles.changes}>
        {changes.map((change, index) => (
          <Text
            key={index}
            fixedSize={fixedSize}
            style={[fixedSize ? styles.small : styles.text, { color }]}
          >
            {change}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: GAP, paddingHorizontal: GAP, gap: 5 },
  heading: { flex: 1, fontSize: 16, fontWeight: 'bold', color: 'black' },
  more: { fontSize: 16, color: '#aaaaaa' },
  tiles: { flexDirection: 'row', gap: GAP, padding: GAP },
  wrapping: { flexWrap: 'wrap' },
  tile: { flexGrow: 1, paddingVertical: GAP, paddingHorizontal: 5, alignItems: 'center', gap: 4 },
  text: { fontSize: 14, textAlign: 'center' },
  small: { fontSize: 12, textAlign: 'center' },
  // Large texts stand below one another.
  changes: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', columnGap: 4 },
  band: { height: 8, backgroundColor: '#EFEFEF' },
});
