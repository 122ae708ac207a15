import { AlertUtils } from './AlertUtils';

/** What takes something back needs the user's word, so it comes with a question; the rest is done at once. */
export function askToUndo(question: string | false | null | undefined, act: () => void, decline = '取消'): void {
  if (question) AlertUtils.alertWithMsg(question, '是的', act, decline);
  else act();
}
