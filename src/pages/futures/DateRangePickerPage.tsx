/*
 * Keeps a first and a last day in the state, beginning with those from the params, and lets a
 * field change each. The button in the bar checks the pair, hands both days to the callback and
 * goes back. If the check fails, the screen stays open with the days as they are.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { checkRange, type DateRange } from '@/components/dates/DateRangeBar';
import { DateField } from '@/components/dates/DateField';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

type Params = DateRange & { callback?(start: string, end: string): void };

/** Lets the user choose a first and a last day, and hands them to whoever asked. */
export default class DateRangePickerPage extends BasePage<ScreenProps, DateRange> {
  private readonly params: Params = getParams(this);

  /**
   * Reads `params`, which must therefore be initialised above. A day left out of them stays
   * undefined until it is chosen.
   */
  state: DateRange = { start: this.params.start, end: this.params.end };

  private readonly confirm = (): void => {
    const { start, end } = this.state;
    if (!checkRange(this.state)) return;
    // The types still allow a missing day here; the `!` relies on `checkRange` having refused such
    // a range.
    this.params.callback?.(start!, end!);
    this.goBack();
  };

  render(): ReactNode {
    const { start, end } = this.state;
    const confirm = (
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={this.confirm}>
        <Text style={styles.confirm}>确定</Text>
      </ZVTouchableOpacity>
    );
    return (
      <ScreenFrame screen={this} bar={{ title: '请选择日期', rightItemView: confirm }}>
        <View style={styles.range}>
          <View style={styles.day}>
            <Text style={styles.label}>开始日期</Text>
            <DateField value={start} placeholder="开始时间" onChange={(date) => this.setState({ start: date })} />
          </View>
          <Text style={styles.label}>至</Text>
          <View style={styles.day}>
            <Text style={styles.label}>结束日期</Text>
            <DateField value={end} placeholder="结束时间" onChange={(date) => this.setState({ end: date })} />
          </View>
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * `flex-end` puts 至 level with the date fields and not with the labels above them, and `flex: 1`
 * gives both days the same width.
 */
const styles = StyleSheet.create({
  range: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 15 },
  day: { flex: 1, gap: 8 },
  label: { fontSize: 16, lineHeight: 32, color: colors.text },
  confirm: { fontSize: 16, color: 'white' },
});
