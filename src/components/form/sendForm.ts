import { Keyboard } from 'react-native';

import type { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';

/** What can be missing in a form, and how its user is told. */
export type Check = readonly [isWrong: boolean, problem: string];

type Options = {
  /** Said in place of the server's own words. */
  doneText?: string;
  /** Runs as soon as the server has taken the form. */
  done?(): void;
  /** Where the user goes from there, if not to the screen before. */
  leave?(): void;
};

/** Names the first of the problems to the user; answers whether there was none. */
export function passes(checks: readonly Check[]): boolean {
  Keyboard.dismiss();
  const [, problem] = checks.find(([isWrong]) => isWrong) ?? [];
  if (!problem) return true;
  AlertUtils.alertWithMsg(problem);
  return false;
}

/**
 * Sends a complete form; its screen closes once the user has read the answer. Otherwise it names the
 * first of the problems, and nothing is sent.
 */
export function sendForm(screen: BasePage, action: string, checks: readonly Check[], body: object, options: Options = {}): void {
  if (!passes(checks)) return;
  screen.requests.submit<unknown>(action, body, (result, message) => {
    options.done?.();
    const text = options.doneText || message || (typeof result === 'string' && result) || '操作成功';
    AlertUtils.alertWithMsg(text, '确定', options.leave ?? (() => screen.goBack()));
  });
}
