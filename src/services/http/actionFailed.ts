import { AlertUtils } from '@/services/alerts/AlertUtils';

import { UNREACHABLE } from './dataServer';

/**
 * Whether there is a failure to tell of. There is none while the login page is open for a request, which goes out
 * again after it, nor after a puzzle or a login that was left: then the text is empty or "cancel".
 */
export const hasFailed = (error: string): boolean => Boolean(error) && error !== 'cancel';

/** Tells that what the user wanted was not done; of a lost connection the user has heard already. */
export function actionFailed(error: string): void {
  if (hasFailed(error) && error !== UNREACHABLE) AlertUtils.alertWithMsg('操作失败');
}
