/*
 * Draws a bar of two day fields and a button that searches between them. The chosen days live with
 * the owner: a change in one field goes up through onChange as a whole range, and the new values
 * come back as props. A press on the button passes through checkRange first, so onSearch runs for
 * a complete, ordered range; otherwise the user sees an alert.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import { DateField } from './DateField';

export type DateRange = { start?: string | null; end?: string | null };

type Props = DateRange & {
  /** Called for each day that is chosen. */
  onChange(range: DateRange): void;
  /** Called by the button, with a range that makes sense. */
  onSearch(start: string, end: string): void;
  buttonText?: string;
  placeholders?: readonly [start: string, end: string];
};

/** Tells what is wrong with a range of days; true when nothing is. */
export function checkRange({ start, end }: DateRange): boolean {
  // Days are compared as text, which orders them rightly for year-first, zero-padded dates such as
  // 2024-03-05. Equal days pass, so a range of one day is allowed.
  if (start && end && start <= end) return true;
  AlertUtils.alertWithMsg(
    start && end ? '开始时间不能晚于结束时间!' : '开始时间或者结束时间不能为空!',
  );
  return false;
}

/** From one day to another, and the button that searches between them. */
export function DateRangeBar({
  start,
  end,
  onChange,
  onSearch,
  buttonText = '搜索',
  placeholders = ['开始时间', '结束时间'],
}: Props) {
  // The assertions hold because checkRange returns true only when both days are non-empty.
  const search = () => checkRange({ start, end }) && onSearch(start!, end!);
  return (
    <View style={styles.bar}>
      <DateField
        value={start}
        placeholder={placeholders[0]}
        style={styles.field}
        onChange={(date) => onChange({ start: date, end })}
      />
      <Text style={styles.to}>至</Text>
      <DateField
        value={end}
        placeholder={placeholders[1]}
        style={styles.field}
        onChange={(date) => onChange({ start, end: date })}
      />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.button, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
        onPress={search}
      >
        <Text style={styles.buttonText}>{buttonText}</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, backgroundColor: 'white' },
  field: { flex: 1 },
  to: { fontSize: 14, color: '#808080' },
  button: { height: 32, paddingHorizontal: 14, justifyContent: 'center', borderRadius: 4 },
  buttonText: { fontSize: 14, color: 'white' },
});
