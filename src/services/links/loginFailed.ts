import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ResultCode } from '@/services/http/dataServer';
import { HttpUtils } from '@/services/http/HttpUtils';

/** What follows a failed silent login; the notice of a locked account has been shown by then. */
export function loginFailed(message?: string | null, code?: number): void {
  if (code === ResultCode.locked) return;
  if (code === ResultCode.signedInElsewhere) {
    HttpUtils.toLoginPage(code);
  } else if (message !== 'cancel') {
    HttpUtils.toLoginPage();
    AlertUtils.alertWithMsg(message);
  }
}
