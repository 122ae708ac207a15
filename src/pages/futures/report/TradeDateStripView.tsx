/*
 * Draws one row of cells for picking the day of a report. The days come from `tradeDates()` anew
 * at each render, and the row keeps no state: the parent holds `selected` and learns of a press
 * through `onSelected`, which gets the date as `YYYY-MM-DD`. A selected day that is older than the
 * strip marks no cell. The last cell only calls `onCalendar`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { type TradeDate, tradeDates } from './tradeDates';

type Props = {
  selected?: string | null;
  /** Whether today's report is there. */
  todayIsUpdate?: boolean | null;
  onSelected(date: string): void;
  /** Asks for a day further back. */
  onCalendar(): void;
};

/** The latest trading days, and the way to earlier ones. */
export function TradeDateStripView({ selected, todayIsUpdate, onSelected, onCalendar }: Props) {
  // Six equal cells fill the row: five days, as seven days in a row hold one Saturday and one
  // Sunday, and the calendar. The first 10 is the strip's padding, the second a cell's two
  // margins. On a screen 390 wide that is 380 / 6 - 10, about 53.3.
  const width = (globals.__ScreenWidth__ - 10) / 6 - 10;
  return (
    <View testID="trade-dates" style={styles.strip}>
      {tradeDates().map((date) => (
        <DateCell
          key={date.date}
          {...date}
          width={width}
          isSelected={date.date === selected}
          isMissing={date.name === '今日' && !todayIsUpdate}
          onPress={() => onSelected(date.date)}
        />
      ))}
      <IconButton
        label="选择日期"
        name="calendar"
        size={25}
        color={colors.softText}
        style={[styles.cell, styles.calendar, { width }]}
        onPress={onCalendar}
      />
    </View>
  );
}

type CellProps = TradeDate & { width: number; isSelected: boolean; isMissing: boolean; onPress(): void };

/**
 * While today's report is missing, its cell shows a notice in place of the day and can't be
 * pressed; a null or absent `todayIsUpdate` counts as missing too. The cell can still be the
 * selected one, and the selected colour comes last in the style lists so that it wins over the
 * others.
 */
function DateCell({ name, day, width, isSelected, isMissing, onPress }: CellProps) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      aria-selected={isSelected}
      disabled={isMissing}
      style={[styles.cell, { width }, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedText]}>
        {name}
      </Text>
      <Text fixedSize={isMissing} numberOfLines={1} style={[isMissing ? styles.missing : styles.day, isSelected && styles.selectedText]}>
        {isMissing ? '未更新' : day}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingHorizontal: 5, paddingVertical: 10, backgroundColor: colors.surface },
  cell: {
    minHeight: 50,
    marginHorizontal: 5,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f5f5f5',
  },
  selected: { backgroundColor: '#eff3ff' },
  selectedText: { color: '#365ae7' },
  name: { fontSize: 14, color: colors.softText },
  day: { fontSize: 14, color: colors.text },
  missing: { fontSize: 12, color: colors.text },
  calendar: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line, backgroundColor: colors.surface },
});
