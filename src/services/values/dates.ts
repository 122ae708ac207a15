import dayjs from 'dayjs';

type DateInput = string | number | Date | null | undefined;

const CHINA_MS = 8 * 3_600_000;

/** This moment as "2025-05-28 16:05:00" in China: all times of the data server are that country's, wherever the phone is. */
export const getCurrentTime = (): string =>
  new Date(Date.now() + CHINA_MS).toISOString().slice(0, 19).replace('T', ' ');
/** The day of China's calendar. */
export const getCurrentDate = (): string => getCurrentTime().slice(0, 10);
export const isToday = (date?: string | null): boolean =>
  Boolean(date) && dayjs(date).format('YYYY-MM-DD') === getCurrentDate();
/** Whether it is the same day of some year. */
export const isToday2 = (date?: string | null): boolean =>
  Boolean(date) && dayjs(date).format('MM-DD') === getCurrentDate().slice(5);

export function getDayName(date: DateInput): string {
  return `周${'日一二三四五六'[dayjs(date).day()]}`;
}

/** Milliseconds from start to end; a start in the future counts as now. */
export function timestampCalculation(start: number, end: number): number {
  return end - Math.min(start, Date.now());
}

export function sleep(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms));
}
