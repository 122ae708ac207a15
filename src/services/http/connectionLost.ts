import { AlertUtils } from '@/services/alerts/AlertUtils';

import { UNREACHABLE } from './dataServer';

/**
 * Tells that a tap came to nothing for want of a connection; for the callbacks of `HttpUtils.post`, which
 * tells of all other failures by itself. `ScreenRequests.send` does this already.
 */
export function tellConnectionLost(error: unknown): void {
  if (error === UNREACHABLE) AlertUtils.alertWithMsg('操作失败，请检查网络后重试');
}
