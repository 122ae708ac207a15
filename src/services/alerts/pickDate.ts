import { events } from '@/base/events';

export const PICK_DATE_EVENT = 'pickDate';

export type DateRequest = {
  title: string;
  /** As "2025-05-28", like all dates here; today when there is none yet. */
  value?: string | null;
  /** The first and the last day that can be chosen. */
  min?: string;
  max?: string;
  onPick(date: string): void;
};

/** Lets the user choose a day, over whatever is on the screen. */
export function pickDate(request: DateRequest): void {
  events.emit(PICK_DATE_EVENT, request);
}
