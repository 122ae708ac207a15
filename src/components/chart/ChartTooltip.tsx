/*
 * Shows a category's title and below it a row for each series it is given, with a mark, the name
 * if there is one, and the value at the index. It holds no state: the caller picks the category
 * and the series.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

import { colorOf, type Series, valueOf } from './chartLayout';
import { LineMark } from './LineMark';
import { groupDigits } from './scale';

type Props = {
  title: string;
  series: readonly Series[];
  index: number;
  defaultColor: string;
};

/** The values of all series at one category. */
export function ChartTooltip({ title, series, index, defaultColor }: Props) {
  return (
    <View testID="chart-tooltip" style={styles.box}>
      <Text style={styles.text}>{title}</Text>
      {series.map((item, order) => {
        const value = valueOf(item.data[index]);
        // A colour of the point itself goes before that of its series, and the default comes last.
        const backgroundColor = colorOf(item.data[index]) ?? item.color ?? defaultColor;
        // NaN and the infinities are written as "-", while 0 is finite and appears as a value.
        return (
          <View key={order} style={styles.row}>
            {item.type === 'line' ? (
              <LineMark color={backgroundColor} isDashed={Boolean(item.strokeDash)} length={item.strokeDash ? 7 : 18} height={3} />
            ) : (
              <View style={[styles.mark, { backgroundColor }]} />
            )}
            {item.name ? <Text style={styles.text}>{item.name}</Text> : null}
            <Text style={styles.value}>{Number.isFinite(value) ? groupDigits(value) : '-'}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The automatic left margin pushes the values to the right edge, where they line up whatever the
 * length of the names.
 */
const styles = StyleSheet.create({
  box: {
    padding: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(255,255,255,0.96)',
    boxShadow: '0 1px 6px rgba(0,0,0,0.25)',
  },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  mark: { width: 9, height: 9, borderRadius: 5, marginRight: 6 },
  text: { marginRight: 10, fontSize: 12, color: '#666666' },
  value: { marginLeft: 'auto', fontSize: 12, fontWeight: 'bold', color: '#333333' },
});
