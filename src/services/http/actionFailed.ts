import { AlertUtils } from '@/services/alerts/AlertUtils';

import { UNREACHABLE } from './dataServer';

/**
 * Tells that what the user wanted was not done. There is nothing to tell after a lost connection, which
 * the user has heard of, nor after a puzzle or a login that was left: then the text is empty or "cancel".
 */
export function actionFailed(error: string): void {
  if (error && error !== 'cancel' && error !== UNREACHABLE) AlertUtils.alertWithMsg('操作失败');
}
