import { type Check, sendForm } from '@/components/form/sendForm';
import type { BasePage } from '@/components/screen/BasePage';
import { events, LISTING_PUBLISHED } from '@/base/events';

/** Sends a complete form to the disposal board, which then shows the new listing. */
export function publish(screen: BasePage, checks: readonly Check[], action: string, body: object): void {
  const done = () => events.emit(LISTING_PUBLISHED);
  sendForm(screen, action, checks, body, { doneText: '发布成功', done });
}
