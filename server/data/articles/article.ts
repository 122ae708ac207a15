import { escapeHtml } from '../../pages/layout';
import { picture, type PictureKind } from '../../pictures';
import { daysOfTrade, lastDayAt } from '../calendar';

export type ArticleText = {
  id: number;
  title: string;
  /** What it is about, as lists name it. */
  channel: string;
  /** How many days before the sample's today it appeared, and at what time; one whose time has not come is left out. */
  day: number;
  clock: string | number;
  summary: string;
  /** HTML, as the editors' tool writes it. */
  body: string;
  /** The same for those who may not see what the mill pays that it is about. */
  closedBody?: string;
  /** The picture of its row in lists; without one the row is text only. */
  picture?: string;
  /** Where the prices are paid that it is about. */
  province?: string;
  /** Goods on offer, which lists open as a lot. */
  isLot?: boolean;
  /** The steel mill that it is about. */
  factoryID?: number;
  /** All others get its beginning only. */
  membersOnly?: boolean;
  /** Shared as a picture instead of a link. */
  sharedAsImage?: boolean;
  /** Shown with an ad that leads there. */
  adLink?: string;
};

/** The latest working day at that time, or one so many before it: when the trade's news appear. */
export const onTradingDay = (clock: string, back = 0) => ({ day: daysOfTrade(back + 1, clock)[back], clock });

export const text = (...paragraphs: string[]) => paragraphs.map((line) => `<p>${line}</p>`).join('');

/** The latest day at that time, or one so many before it: for what has nothing to do with the trade's week. */
export const onAnyDay = (clock: string, days = 0) => ({ day: lastDayAt(clock, days), clock });

/** What a user has typed, with its lines and signs as they are. */
export const typedText = (words: string) => text(...escapeHtml(words).split('\n'));

export const heading = (line: string) => `<p><strong>${line}</strong></p>`;

export const photo = (kind: PictureKind, number: number, caption: string) =>
  `<p style="text-align:center"><img src="${picture(kind, number)}" alt="${caption}"></p>` +
  `<p style="text-align:center;color:#808080">${caption}</p>`;

export function table(head: string[], rows: (string | number)[][]): string {
  const row = (cells: (string | number)[]) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`;
  return `<table border="1" cellspacing="0" width="100%"><tbody>${row(head)}${rows.map(row).join('')}</tbody></table>`;
}
