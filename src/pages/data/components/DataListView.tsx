/*
 * Lists the groups of one category, each as a heading over a strip of cards that scrolls sideways.
 * A single query brings the groups together with their cards. A card opens its history, or a
 * notice if its figure is withheld, and the link in the heading leads to the page with the whole
 * group.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { DataCardView } from '@/components/quote/DataCardView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import { globals } from '@/base/globals';

import type { DataGroup, DataNavTab } from '../dataGroup';

/** Stands for the figure of a series that the user has not subscribed to. */
const CLOSED = '***';

/**
 * The test is for exactly this text in `priceStr`, so any other value, even a missing one, goes on
 * to the history.
 */
function open(card: DataSeries): void {
  if (card.priceStr === CLOSED) AlertUtils.alertWithMsg('查看产业数据，请联系您的客服专员开通订阅');
  else openHistory(historyOf(card));
}

/** The groups of a category of data, each as a strip of cards. */
export function DataListView({ params }: { params: DataNavTab }) {
  return (
    <QueryList<DataGroup>
      action="index/dataList.do"
      isWhole
      query={{ mvnIds: params.mvnIds, hasChild: params.hasChild }}
      separatorView={() => null}
      renderItem={(group) => <GroupStrip group={group} />}
    />
  );
}

function GroupStrip({ group }: { group: DataGroup }) {
  const { name: title, mvnId, hasChild, pattern } = group;
  // These become the query of the grid on `ReferralsListPage`, which asks the same action as this
  // list. The group's `name` travels as `title` and serves only as the heading there.
  const toAll = () => HttpUtils.navigate('ReferralsListPage', { mvnId, title, hasChild, all: true, pattern });
  // A card takes a third of the screen. At a width of 390, two cards of 130 with the padding and
  // gaps end at 305, so part of the third card is visible and shows that the strip scrolls.
  return (
    <View testID="data-group" style={styles.group}>
      <View style={styles.head}>
        <Text style={styles.name}>{title}</Text>
        <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} onPress={toAll}>
          <Text style={[styles.more, { color: globals.__NAV_BAR_BG_COLOR__ }]}>{'查看更多 >'}</Text>
        </ZVTouchableOpacity>
      </View>
      <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {listOf<DataSeries>(group.list).map((card) => (
          <DataCardView key={card.pid} card={card} width={globals.__ScreenWidth__ / 3} onPress={() => open(card)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: 10 },
  head: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 15 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: '#222222' },
  more: { fontSize: 14 },
  cards: { gap: 15, paddingHorizontal: 15 },
});
