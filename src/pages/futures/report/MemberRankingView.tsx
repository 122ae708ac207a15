import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PieChart } from '@/components/chart/PieChart';
import { colors } from '@/components/colors';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { Compute } from '@/services/values/Compute';
import { globals } from '@/base/globals';

import { type Member, memberBars, ranking, type RankingKey, type RankingRow } from './positions';
import { largestShares } from './shares';
import { TextTabsView } from './TextTabsView';

const TABS: { title: string; value: RankingKey }[] = [
  { title: '成交量', value: 1 },
  { title: '多单持仓', value: 2 },
  { title: '空单持仓', value: 3 },
];

const signed = (change: number) => (change > 0 ? `+${change}` : String(change));

/** Who trades and holds most of a contract. Its tab outlasts the rows, which go while others load. */
export function MemberRankingView({ rows }: { rows: readonly RankingRow[] }) {
  const [tab, setTab] = useState(TABS[0]);
  if (!rows.length) return null;
  const members = ranking(rows, tab.value);
  const total = Compute.reduceAdd(members.map(({ value }) => value)) ?? 0;
  const change = Compute.reduceAdd(members.map((member) => member.change)) ?? 0;
  // Large figures need more room behind the bars.
  const bars = memberBars(members, globals.__ScreenWidth__ / 3 - 8 * globals.font);
  return (
    <View style={styles.part}>
      <TextTabsView tabs={TABS} value={tab.value} onChange={setTab} />
      <PieChart isBar series={largestShares(members, true)} />
      <Text testID="position-total" style={styles.total}>
        {`合计成交(手）${total}\u00a0\u00a0\u00a0\u00a0`}
        <Text style={change > 0 ? styles.more : styles.less}>{`${signed(change)}${change > 0 ? '▲' : '▼'}`}</Text>
      </Text>
      <View style={styles.row}>
        <Text style={[styles.name, styles.title]}>会员简称</Text>
        <Text style={[styles.barTitle, styles.title]}>{`${tab.title}/增减`}</Text>
      </View>
      {members.map((member, index) => (
        <MemberRow key={`${member.name} ${index}`} {...member} bar={bars[index]} />
      ))}
    </View>
  );
}

function MemberRow({ name, value, change, bar }: Member & { bar: ReturnType<typeof memberBars>[number] }) {
  const room = (globals.__ScreenWidth__ * 2) / 3 - bar.kept - bar.added * Number(change > 0) - bar.lost - 40;
  return (
    <View testID="member" style={styles.row}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={styles.tick} />
      <View style={styles.bar}>
        <View style={[styles.kept, { width: bar.kept }]} />
        {change > 0 && <View style={[styles.added, { width: bar.added }]} />}
        <View style={[styles.lost, { width: bar.lost }]} />
        <View style={styles.figure}>
          <FigureText width={room} style={[styles.figureText, change > 0 && styles.more]}>
            {`${value}/${signed(change)}`}
          </FigureText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { paddingVertical: 15 },
  total: { paddingVertical: 10, textAlign: 'center', fontSize: 14, color: colors.text },
  more: { color: 'red' },
  less: { color: 'green' },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, color: colors.softText },
  name: { width: '33%', paddingRight: 8, textAlign: 'right', fontSize: 13, color: colors.text },
  tick: { width: 5, height: StyleSheet.hairlineWidth, backgroundColor: colors.softText },
  barTitle: { flex: 1, paddingLeft: 5 },
  // The line from which the bars start.
  bar: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: colors.softText,
  },
  kept: { height: 30, backgroundColor: 'rgb(255,180,131)' },
  added: { height: 30, backgroundColor: 'red' },
  lost: { height: 30, backgroundColor: '#8ff38e' },
  figure: { marginLeft: 6 },
  figureText: { fontSize: 12, color: colors.text },
});
