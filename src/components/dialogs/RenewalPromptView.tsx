import { HttpUtils } from '@/services/http/HttpUtils';
import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/base/events';

import { DialogContent } from './DialogContent';

const close = () => events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'close' });

/** Tells that the membership runs out, in the app's modal box. */
function RenewalPromptView({ text = '' }: { text?: string }) {
  const renew = () => {
    HttpUtils.navigate('PurchasePage');
    close();
  };
  const buttons = [
    { text: '去续费', onPress: renew },
    { text: '取消', onPress: close },
  ];
  return <DialogContent title="泽沃资讯：" message={text} buttons={buttons} />;
}

/** Shows the notice in the app's modal box. */
export function openRenewalPrompt(text: string): void {
  const view = <RenewalPromptView text={text} />;
  events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'open', view, isDialog: true });
}
