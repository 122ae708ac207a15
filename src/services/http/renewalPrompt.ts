import { firstScreen } from './firstScreen';

/** Shows after a silent login that the membership runs out, with the way to renew it. */
export function showRenewalPrompt(text: string): void {
  // Without the view's code there is no notice; the next login brings it again.
  // eslint-disable-next-line import/no-restricted-paths -- loaded when it shows, it closes no circle
  Promise.all([import('@/components/dialogs/RenewalPromptView'), firstScreen()]).then(
    ([{ openRenewalPrompt }]) => openRenewalPrompt(text),
    () => undefined,
  );
}
