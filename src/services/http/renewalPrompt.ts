import { createElement } from 'react';

import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/shell/events';

/** Shows after a login that the membership runs out, with the way to renew it. */
export function showRenewalPrompt(text: string): void {
  const show = ({ RenewalPromptView }: typeof import('@/components/dialogs/RenewalPromptView')) => {
    const view = createElement(RenewalPromptView, { text });
    events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'open', view });
  };
  // Without the view's code there is no notice; the next login brings it again.
  import('@/components/dialogs/RenewalPromptView').then(show, () => undefined);
}
