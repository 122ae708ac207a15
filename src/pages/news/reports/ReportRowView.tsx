import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { openReport, type ReportRow } from './report';

type Props = { row: ReportRow; /** A row of a series that the reader is about to buy leads nowhere. */ opens?: boolean };

/** An issue of a report in a list; the time of one of today is red. */
export function ReportRowView({ row, opens = true }: Props) {
  const isToday = String(row.updateTime).includes(':');
  return (
    <ZVTouchableOpacity
      testID="report-row"
      accessibilityRole={opens ? 'button' : undefined}
      disabled={!opens}
      style={styles.row}
      onPress={() => openReport(row)}
    >
      <Text numberOfLines={2} style={styles.name}>
        {row.infoItemName}
      </Text>
      <View style={styles.foot}>
        <Text style={styles.date}>{row.date}</Text>
        <Text style={[styles.time, !opens && styles.largerTime, isToday && styles.today]}>{row.updateTime}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 10, paddingHorizontal: 12 },
  name: { fontSize: 15, fontWeight: '600', color: '#222222' },
  foot: { paddingVertical: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { fontSize: 14, color: '#666666' },
  time: { fontSize: 13, color: '#666666' },
  largerTime: { fontSize: 14 },
  today: { color: 'red' },
});
