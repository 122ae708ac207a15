import dayjs from 'dayjs';

type DateInput = string | number | Date | null | undefined;

const DAY = 'YYYY-MM-DD';
const DAY_OF_YEAR = 'MM-DD';

const isNow = (date: DateInput, format: string) =>
  Boolean(date) && dayjs(date).format(format) === dayjs().format(format);

export const getCurrentDate = (): string => dayjs().format(DAY);
export const isToday = (date: DateInput): boolean => isNow(date, DAY);
/** Whether it is the same day of some year. */
export const isToday2 = (date: DateInput): boolean => isNow(date, DAY_OF_YEAR);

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
