import { Keyboard } from 'react-native';

import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { BasePage } from '@/base/BasePage';

/** What can be missing in a form, and how its user is told. */
export type Check = readonly [isWrong: boolean, problem: string];

/**
 * Sends a complete form; its screen closes once the user has read the answer. Otherwise it names the
 * first of the problems, and nothing is sent.
 */
export function sendForm(screen: BasePage, action: string, checks: readonly Check[], body: object): void {
  Keyboard.dismiss();
  const problem = checks.find(([isWrong]) => isWrong)?.[1];
  if (problem) {
    AlertUtils.alertWithMsg(problem);
    return;
  }
  screen.requests.send<unknown>(action, body, (result, message) => {
    const text = message || (typeof result === 'string' && result) || '操作成功';
    AlertUtils.alertWithMsg(text, '确定', () => screen.goBack());
  });
}
