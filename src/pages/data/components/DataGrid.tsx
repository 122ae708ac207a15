/*
 * Loads the series that match a query and lays them out as cards in two columns. The caller
 * decides what a press does and may give a `pick` to dig the cards out of a nested reply.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { QueryList } from '@/components/list/QueryList';
import { DataCardView } from '@/components/quote/DataCardView';
import { isIphoneX } from '@/services/device/device';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { globals } from '@/base/globals';

type Props = {
  query: Record<string, unknown>;
  /** Finds the cards in the reply when they aren't the reply itself. */
  pick?(reply: unknown): unknown;
  onPress(card: DataSeries): void;
};

/**
 * Stands to the left of each card. On a screen 390 wide a card is 195 - 23 = 172, so two cards
 * with their gaps take 374 and leave 16 at the right edge, nearly the same as the gap.
 */
const GAP = 15;

/** All data series of a group, two side by side. */
export function DataGrid({ query, pick, onPress }: Props) {
  return (
    <View style={[styles.area, isIphoneX() && styles.aboveEdge]}>
      <QueryList<DataSeries>
        action="index/dataList.do"
        isWhole
        query={query}
        pick={pick}
        numColumns={2}
        renderItem={(card) => (
          <View style={styles.card}>
            <DataCardView card={card} width={globals.__ScreenWidth__ / 2 - 23} onPress={() => onPress(card)} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.page },
  aboveEdge: { paddingBottom: 20 },
  card: { marginTop: 10, marginLeft: GAP },
});
