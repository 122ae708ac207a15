import { AlertUtils } from '@/services/alerts/AlertUtils';

/** Whether the agreement is ticked; tells the user if not. */
export function isAgreed(isAgree: boolean): boolean {
  if (!isAgree) AlertUtils.alertWithMsg('请先同意用户协议和隐私政策！');
  return isAgree;
}
