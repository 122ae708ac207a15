import { HttpUtils } from '@/services/http/HttpUtils';
import { buying } from '@/services/payment/buying';
import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/base/events';

import { DialogContent } from './DialogContent';

export const closeRenewalPrompt = () => events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'close' });

/** Tells that the membership runs out, in the app's modal box. */
function RenewalPromptView({ text = '' }: { text?: string }) {
  const renew = () => {
    HttpUtils.navigate('PurchasePage');
    closeRenewalPrompt();
  };
  const buttons = [
    { text: '去续费', onPress: renew },
    { text: '取消', onPress: closeRenewalPrompt },
  ];
  return <DialogContent title="泽沃资讯：" message={text} buttons={buttons} />;
}

/** Shows the notice in the app's modal box, unless the user has come to pay or has just done so. */
export function openRenewalPrompt(text: string): void {
  if (buying.concernsUser()) return;
  const view = <RenewalPromptView text={text} />;
  events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'open', view, isDialog: true });
}
