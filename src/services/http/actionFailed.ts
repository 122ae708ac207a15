import { AlertUtils } from '@/services/alerts/AlertUtils';

/**
 * Tells that what the user wanted was not done. After a puzzle, or a login that the user left, there
 * is nothing to tell: they know, and the text is empty or "cancel".
 */
export function actionFailed(error: string): void {
  if (error && error !== 'cancel') AlertUtils.alertWithMsg('操作失败');
}
