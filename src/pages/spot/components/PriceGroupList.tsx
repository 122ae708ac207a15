/*
 * Draws a price history as sections: a sticky head with the range and figures of a group, then the
 * days of that group. The figures arrive ready in the groups, and nothing is calculated here. A
 * null value means that they are still awaited, while an empty array is a finished result without
 * sections.
 */
import { SectionList, StyleSheet, View } from 'react-native';

import { PaginationViews } from '@/components/list/PaginationViews';
import { RecordView } from '@/components/status/ErrorBoundary';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import type { PriceGroup, PriceHistoryRow } from '@/services/quotes/priceHistory';
import { getPriceColor } from '@/services/values/priceColors';

/** The days of a history under the figures of the groups that they belong to; nothing while these are counted. */
export function PriceGroupList({ groups }: { groups: readonly PriceGroup[] | null }) {
  // The test is for null, not for length: an empty array passes it and gives an empty list, not an
  // endless loading view.
  if (!groups) return PaginationViews._renderPaginationFetchingView();
  // SectionList expects the rows of a section under data, so they are copied there from rows. The
  // other fields stay on the section, where GroupHead reads them. The index is part of the key
  // because two rows may share a datetime.
  return (
    <SectionList
      testID="price-groups"
      style={styles.list}
      sections={groups.map((group) => ({ ...group, data: group.rows }))}
      keyExtractor={({ datetime }, index) => `${datetime} ${index}`}
      stickySectionHeadersEnabled
      initialNumToRender={15}
      renderSectionHeader={({ section }) => <GroupHead {...section} />}
      renderItem={({ item }) => <RecordView record={item} render={() => <Day {...item} />} />}
    />
  );
}

/**
 * Receives the whole section by spreading, so a field added to PriceGroup is available here
 * without changing the list.
 */
function GroupHead({ start, end, max, min, avg }: PriceGroup) {
  return (
    <View testID="price-group" style={styles.head}>
      <Text style={styles.range}>{`${start} 至 ${end}`}</Text>
      <View style={styles.figures}>
        <PriceText style={styles.figure}>{`最高：${max}`}</PriceText>
        <PriceText style={styles.figure}>{`最低：${min}`}</PriceText>
        <PriceText style={styles.figure}>{`平均：${avg}`}</PriceText>
      </View>
    </View>
  );
}

/**
 * The change is both the text and the source of its colour, and a missing showDatetime leaves just
 * the date.
 */
function Day({ datetime, showDatetime, priceStr, uad }: PriceHistoryRow) {
  return (
    <View style={styles.day}>
      <PriceText style={styles.date}>{`${datetime} ${showDatetime ?? ''}`}</PriceText>
      <PriceText style={styles.price}>{priceStr}</PriceText>
      <PriceText style={[styles.change, { color: getPriceColor(uad) }]}>{uad}</PriceText>
    </View>
  );
}

/**
 * The columns of a day share the width as 1.4 : 1 : 0.7. A list 356 wide loses 30 to margins and
 * 16 to gaps, which leaves 310, or 140, 100 and 70.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  head: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: '#F2F6FF' },
  range: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 4 },
  figure: { fontSize: 13, color: '#666666' },
  day: {
    minHeight: 40,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  date: { flex: 1.4, fontSize: 14, color: '#666666' },
  price: { flex: 1, fontSize: 15, textAlign: 'right', color: '#333333' },
  change: { flex: 0.7, fontSize: 14, textAlign: 'right' },
});
