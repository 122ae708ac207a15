import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { ChoiceList, type ChoiceListHandle } from '@/components/filters/ChoiceList';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type DateRequest, PICK_DATE_EVENT } from '@/services/alerts/pickDate';
import { getCurrentDate } from '@/services/values/dates';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { dateChoices, type DatePart, startingDate, withPart } from './dateParts';

const PARTS: readonly { part: DatePart; unit: string }[] = [
  { part: 'year', unit: '年' },
  { part: 'month', unit: '月' },
  { part: 'day', unit: '日' },
];
const HEIGHT = 300;
const MIN = '2010-01-01';

const boundsOf = ({ min = MIN, max }: DateRequest) => ({ min, max: max ?? `${Number(getCurrentDate().slice(0, 4)) + 1}-12-31` });

/** The one date picker of the app, which `pickDate` opens. */
export function DatePickerHost() {
  const [request, setRequest] = useState<DateRequest | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [date, setDate] = useState('');
  useEffect(
    () =>
      events.on(PICK_DATE_EVENT, (next: DateRequest) => {
        setRequest(next);
        setDate(startingDate(next.value, boundsOf(next)));
        setOpen(true);
      }),
    [],
  );
  const close = () => setOpen(false);
  const confirm = () => {
    close();
    request?.onPick(date);
  };

  return (
    <ModalBox
      testID="date-picker"
      open={isOpen}
      onClose={close}
      closedBy={['backKey', 'backdrop']}
      height={HEIGHT}
      backdropOpacity={0.3}
    >
      {request && (
        <>
          <View style={styles.head}>
            <HeadButton text="取消" color="#808080" onPress={close} />
            <Text style={styles.title}>{request.title}</Text>
            <HeadButton text="确定" color={globals.__NAV_BAR_BG_COLOR__} onPress={confirm} />
          </View>
          <Columns request={request} date={date} onChange={setDate} />
        </>
      )}
    </ModalBox>
  );
}

function HeadButton({ text, color, onPress }: { text: string; color: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Text style={{ fontSize: 16, color }}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

type ColumnsProps = { request: DateRequest; date: string; onChange(date: string): void };

function Columns({ request, date, onChange }: ColumnsProps) {
  const bounds = boundsOf(request);
  const choices = dateChoices(date, bounds);
  const current = date.split('-').map(Number);
  return (
    <View style={styles.columns}>
      {PARTS.map(({ part, unit }, order) => (
        <Column
          key={part}
          values={choices[part]}
          unit={unit}
          current={current[order]}
          onChoose={(value) => onChange(withPart(date, part, value, bounds))}
        />
      ))}
    </View>
  );
}

type ColumnProps = { values: number[]; unit: string; current: number; onChoose(value: number): void };

function Column({ values, unit, current, onChoose }: ColumnProps) {
  const list = useRef<ChoiceListHandle>(null);
  const place = values.indexOf(current);
  useEffect(() => list.current?.show(place, 0.5), [place, values.length]);
  return (
    <View style={styles.column}>
      <ChoiceList
        ref={list}
        entries={values.map((value) => ({ text: `${value}${unit}` }))}
        rowHeight={44}
        background="white"
        fontSize={16}
        selectItemColor={globals.__NAV_BAR_BG_COLOR__}
        isCurrent={(index) => index === place}
        isChecked={() => true}
        onPress={(index) => onChoose(values[index])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  title: { fontSize: 16, color: '#333333' },
  button: { height: 48, paddingHorizontal: 18, justifyContent: 'center' },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
});
