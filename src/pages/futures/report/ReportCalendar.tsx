import dayjs from 'dayjs';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { cellShare } from '@/components/grid/cells';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getCurrentDate } from '@/services/values/dates';
import { globals } from '@/base/globals';

import { type CalendarDay, calendarMonths, reportPeriod } from './tradeDates';

type Props = { open: boolean; /** The day that the report is of. */ selected?: string | null; onClose(): void; onSelected(date: string): void };

const TOP = 200;
const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];

/** The days of the last months, one of which is chosen by a tap. */
export function ReportCalendar({ open, selected, onClose, onSelected }: Props) {
  return (
    <ModalBox
      testID="calendar"
      open={open}
      onClose={onClose}
      closedBy={['backKey', 'backdrop']}
      height={Math.max(globals.__ScreenHeight__ - TOP, 320)}
    >
      <View style={styles.head}>
        <ZVTouchableOpacity accessibilityRole="button" onPress={onClose}>
          <Text style={styles.cancel}>取消</Text>
        </ZVTouchableOpacity>
        <View style={styles.middle}>
          <Text style={styles.title}>请选择日期</Text>
        </View>
      </View>
      <View style={styles.week}>
        {WEEKDAYS.map((name) => (
          <View key={name} style={styles.cell}>
            <Text style={styles.weekday}>{name}</Text>
          </View>
        ))}
      </View>
      <Months selected={selected} onSelected={onSelected} />
    </ModalBox>
  );
}

function Months({ selected, onSelected }: Pick<Props, 'selected' | 'onSelected'>) {
  const scroller = useRef<ScrollView>(null);
  const isPlaced = useRef(false);
  const [first, last] = reportPeriod();
  const marked = selected || last;
  // The list begins with the month that is farthest back.
  const isLate = Boolean(selected) && marked > dayjs(getCurrentDate()).subtract(1, 'month').format('YYYY-MM-01');
  const place = () => {
    if (!isPlaced.current && isLate) scroller.current?.scrollToEnd({ animated: false });
    isPlaced.current = true;
  };
  return (
    <ScrollView ref={scroller} onContentSizeChange={place}>
      {calendarMonths(first, last).map(({ title, days }) => (
        <View key={title}>
          <Text style={styles.month}>{title}</Text>
          <View style={styles.week}>
            {days.map((day, at) => (
              <View key={at} style={styles.cell}>
                {day && <Day {...day} isMarked={day.date === marked} onPress={() => onSelected(day.date)} />}
              </View>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const Day = ({ date, day, canBeChosen, isMarked, onPress }: CalendarDay & { isMarked: boolean; onPress(): void }) => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={date}
    aria-selected={isMarked}
    disabled={!canBeChosen}
    style={[styles.day, isMarked && styles.marked]}
    onPress={onPress}
  >
    <Text style={[styles.number, !canBeChosen && styles.closed]}>{day}</Text>
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  head: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 15 },
  cancel: { fontSize: 16, color: colors.softText },
  middle: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  title: { textAlign: 'center', fontSize: 16, color: colors.text },
  week: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: cellShare(WEEKDAYS.length), alignItems: 'center', justifyContent: 'center' },
  weekday: { fontSize: 13, color: colors.faintText },
  month: { paddingVertical: 10, textAlign: 'center', fontSize: 16, fontWeight: 'bold', color: colors.text },
  day: { width: 40, height: 40, borderRadius: 20, marginVertical: 2, alignItems: 'center', justifyContent: 'center' },
  marked: { backgroundColor: '#b3c1ea' },
  number: { fontSize: 15, color: colors.text },
  closed: { color: colors.line },
});
