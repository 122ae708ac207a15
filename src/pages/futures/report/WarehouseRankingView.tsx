/*
 * Lists the ten largest warehouses by today's volume, each with a bar measured against the first.
 * The parent view sorts and works out the ratios, and `ProgressRowView` only draws what it is
 * given. An empty ranking draws nothing, not even the heading.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';

import { countOf } from './positions';
import { ReportHeading } from './ReportHeading';
import type { Warehouse } from './receipts';

const SHOWN = 10;

/** The warehouses in which most lies. */
export function WarehouseRankingView({ ranking }: { ranking: readonly Warehouse[] }) {
  if (!ranking.length) return null;
  // The copy keeps the caller's list as it was, since `sort` works in place. Volumes are compared
  // through `countOf`, because texts such as "3,850" would not subtract as numbers.
  const sorted = [...ranking].sort((one, other) => countOf(other.volume) - countOf(one.volume));
  const most = countOf(sorted[0].volume);
  return (
    <>
      <ReportHeading text="持仓排名" />
      {sorted.slice(0, SHOWN).map(({ warehouse, volume }, index) => (
        <ProgressRowView key={index} title={warehouse ?? ''} exTitle={`${volume ?? '--'}吨`} ratio={countOf(volume) / most} />
      ))}
    </>
  );
}

type ProgressProps = { title: string; exTitle: string; ratio?: number; progressColor?: string };

function ProgressRowView({ title, exTitle, ratio = 0, progressColor = colors.accent }: ProgressProps) {
  // When the largest volume is 0 the ratio is 0 / 0, and `|| 0` turns that NaN into an empty bar;
  // the default value would only catch undefined. The clamp keeps the width from 0% to 100%. With
  // 3850 as the largest, 850 gives about 22%.
  const filled = Math.min(Math.max(ratio || 0, 0), 1);
  return (
    <View testID="ranked-warehouse" style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.amount}>{exTitle}</Text>
      </View>
      <View style={[styles.track, { borderColor: progressColor }]}>
        <View style={[styles.bar, { width: `${filled * 100}%`, backgroundColor: progressColor }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, paddingVertical: 6, gap: 5 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1, fontSize: 13, color: colors.text },
  amount: { fontSize: 13, color: colors.softText },
  track: { height: 8, borderRadius: 4, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
  bar: { height: '100%' },
});
