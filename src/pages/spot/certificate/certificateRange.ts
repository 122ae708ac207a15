import dayjs from 'dayjs';

import { getCurrentDate } from '@/services/values/dates';

/** The first and the last day of a certificate, as "2025-05-28". */
export type CertificateRange = { start: string; end: string };

const LONGEST_MONTHS = 12;

/** The same day so many months later; one that the month lacks becomes its last. */
const monthsFrom = (date: string, months: number) => dayjs(date).add(months, 'month').format('YYYY-MM-DD');

/** The last day that can follow a first one. */
export const lastEnd = (start: string) => monthsFrom(start, LONGEST_MONTHS);

/** The range with another first day: the last one stays if it can. */
export function startingOn(start: string, end: string): CertificateRange {
  const last = lastEnd(start);
  return { start, end: end < start ? start : end > last ? last : end };
}

/** What a certificate is asked for at first: the days chosen in the history, as far as they were. */
export function firstRange(startDate?: string | null, endDate?: string | null): CertificateRange {
  const end = endDate || getCurrentDate();
  const start = startDate || monthsFrom(end, -LONGEST_MONTHS);
  if (end < start) return { start, end: start };
  return endDate && end > lastEnd(start) ? { start: monthsFrom(end, -LONGEST_MONTHS), end } : { start, end };
}
