/*
 * Draws the head of a summary: a gradient card with a title, the time of the last update and a
 * date field, and below them whatever children the caller passes. It keeps no state of its own, as
 * the chosen day comes in as a prop and a new choice goes out through onDay.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateField } from '@/components/dates/DateField';
import { Text } from '@/components/text/Text';
import { getCurrentDate, getCurrentTime } from '@/services/values/dates';

/**
 * The earliest day on offer is counted back from the current date; dayjs clamps to the end of a
 * shorter month, so 30 April gives the last day of February.
 */
const MONTHS_BACK = 2;
const BLUE = ['#CBE0FF', '#E3EEFF', '#FFFFFF'] as const;

type Props = {
  title: string;
  /** The moment of the last update. */
  updated?: string | null;
  day: string;
  onDay(day: string): void;
  children?: ReactNode;
};

/** What a summary of adjustments is about, and the choice of its day. */
export function SummaryHead({ title, updated, day, onDay, children }: Props) {
  // dayjs takes undefined as now but null as invalid, so a missing or empty time is turned into
  // null to reach the fallback on getCurrentTime.
  const moment = dayjs(updated || null);
  return (
    <LinearGradient colors={BLUE} style={styles.card}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.updated}>{`更新于${(moment.isValid() ? moment : dayjs(getCurrentTime())).format(' HH:mm')}`}</Text>
        </View>
        <DateField
          title="选择日期"
          placeholder="选择日期"
          value={day}
          min={dayjs(getCurrentDate()).subtract(MONTHS_BACK, 'month').format('YYYY-MM-DD')}
          max={getCurrentDate()}
          onChange={onDay}
          style={styles.date}
        />
      </View>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 10 },
  line: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  updated: { marginTop: 4, fontSize: 12, color: '#808080' },
  date: { paddingHorizontal: 10 },
});
