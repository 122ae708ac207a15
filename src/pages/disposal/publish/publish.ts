import type { FormScroller } from '@/components/form/FormScroller';
import { type Check, sendForm } from '@/components/form/sendForm';
import type { BasePage } from '@/base/BasePage';
import { globals } from '@/base/globals';

type PublishingScreen = BasePage & { readonly scroller: FormScroller };

/** Sends a complete form to the disposal board, whose lists then load anew when they are shown again. */
export function publish(screen: PublishingScreen, checks: readonly Check[], action: string, body: object): void {
  const done = () => {
    globals.auctionDidUpdateData = true;
  };
  sendForm(screen, action, checks, body, { scroller: screen.scroller, doneText: '发布成功', done });
}
