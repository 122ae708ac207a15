import { StyleSheet, View } from 'react-native';

import { CategoryChart } from '@/components/chart/CategoryChart';
import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import { ChoiceField } from './ChoiceField';
import { dayOf, type PositionDay, positionBounds } from './positions';
import { dateText } from './tradeDates';

type Props = { contract?: string; dateTime: string | null; chartsData: readonly PositionDay[]; onChooseContract(): void };

const SERIES = [
  { name: '多单持仓', field: 'multiOrder', color: 'rgb(251,107,143)' },
  { name: '空单持仓', field: 'blankOrder', color: '#5ccdaa' },
  { name: '多空比', field: 'scale', color: '#333333', type: 'line', axis: 'right' },
] as const;

const RATIO =
  '多空比是品种的多单持仓与空单持仓之比值，用于衡量品种的多空持仓力量对比。多空比上升意味着多单相对于空单力量增强，反之意味着多单相对于空单力量减弱。';

/** How much of a contract is held long and short, day by day. */
export function PositionChartView({ contract, dateTime, chartsData, onChooseContract }: Props) {
  const day = dayOf(chartsData, dateTime);
  return (
    <View style={styles.part}>
      <View style={styles.head}>
        <ChoiceField text={contract || '全部'} onPress={onChooseContract} />
        <Text style={styles.date}>{`数据日期：${dateTime ?? ''}`}</Text>
      </View>
      {chartsData.length > 0 && (
        <>
          <View testID="position-legend" style={styles.legend}>
            {SERIES.map((series) => (
              <View key={series.name} style={styles.entry}>
                <View style={[series.field === 'scale' ? styles.line : styles.square, { backgroundColor: series.color }]} />
                <Text style={styles.text}>{`${series.name} ${day?.[series.field] ?? ''}`}</Text>
              </View>
            ))}
            <IconButton
              label="什么是多空比"
              name="question"
              size={16}
              color={colors.faintText}
              hitSlop={10}
              onPress={() => AlertUtils.alertWithMsg(RATIO)}
            />
          </View>
          <CategoryChart
            width={globals.__ScreenWidth__}
            height={250}
            categories={chartsData.map(({ tradeDate }) => dateText(tradeDate))}
            bounds={positionBounds(chartsData)}
            series={SERIES.map(({ field, ...series }) => ({ ...series, data: chartsData.map((point) => point[field] ?? null) }))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { paddingBottom: 10 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 10 },
  date: { fontSize: 14, color: colors.softText },
  legend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6, paddingHorizontal: 10 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  square: { width: 12, height: 12 },
  line: { width: 14, height: 2 },
  text: { fontSize: 12, color: colors.text },
});
