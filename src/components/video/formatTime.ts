/**
 * Keeps numbers within bounds and writes playing times, where hours stay in the minutes: 65.9
 * seconds give "01:05" and 3600 give "60:00".
 */
export function clamp(value: number, least: number, most: number): number {
  return Math.min(Math.max(value, least), most);
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Whole minutes and seconds, such as "01:05". */
export function formatTime(seconds: number): string {
  const whole = Math.floor(seconds);
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}
