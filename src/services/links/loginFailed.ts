import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';

const SIGNED_IN_ELSEWHERE = -2;
const LOCKED = -5;

/** What follows a failed silent login; the notice of a locked account has been shown by then. */
export function loginFailed(message?: string | null, code?: number): void {
  if (code === LOCKED) return;
  if (code === SIGNED_IN_ELSEWHERE) {
    HttpUtils.toLoginPage(SIGNED_IN_ELSEWHERE);
  } else if (message !== 'cancel') {
    HttpUtils.toLoginPage();
    AlertUtils.alertWithMsg(message);
  }
}
