import { getCurrentDate, isToday as isDateToday } from '@/services/values/dates';
import { globals } from '@/base/globals';

/** Lot lists give dates in full or, for this year's, as month and day. */
export function isToday(time?: string | null): boolean {
  if (!time) return false;
  return isDateToday(time.length > 5 ? time.slice(0, 10) : `${getCurrentDate().slice(0, 4)}-${time}`);
}

/** A time of day is today's. */
export function getTimeColor2(time?: string | null): string {
  return time && (time.includes(':') || isToday(time)) ? 'red' : '#606060';
}

export function formatStrToArr(text?: string | null): { text: string }[] {
  return (text ?? '')
    .split(',')
    .filter(Boolean)
    .map((part) => ({ text: part }));
}

/**
 * Makes the links ("link") or the pictures ("img") of a page hand their address to the page's
 * function `post` when they are tapped. iOS follows links itself.
 */
export function replaceContent(kind: string, html: string): string {
  if (kind === 'link' && globals.__IS_ANDROID__) {
    return html.replaceAll('href=', 'onClick="post(this.href);return false" href=');
  }
  if (kind === 'img') {
    return html.replaceAll('src=', `onClick="post('src'+this.src);return false" src=`);
  }
  return html;
}
