import { type Check, sendForm } from '@/components/form/sendForm';
import type { BasePage } from '@/components/screen/BasePage';
import { globals } from '@/base/globals';

/** Sends a complete form to the disposal board, whose lists then load anew when they are shown again. */
export function publish(screen: BasePage, checks: readonly Check[], action: string, body: object): void {
  const done = () => {
    globals.auctionDidUpdateData = true;
  };
  sendForm(screen, action, checks, body, { doneText: '发布成功', done });
}
