import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Replies hold some as plain figures, and some have none. */
type PhoneNumber = string | number | null | undefined;

/** Opens the phone's dialler, if there is a number. */
export function callPhone(number: PhoneNumber): void {
  if (number) openExternal(String(number).startsWith('tel:') ? String(number) : `tel:${number}`);
}

/** Calls after a question, which is only asked where there is a number. */
export function askToCall(question: string, number: PhoneNumber, accept = '拨打'): void {
  if (number) AlertUtils.alertWithMsg(question, accept, () => callPhone(number), '取消');
}

/** Offers a call to the user's own customer-service specialist, and to visitors the hotline. */
export function callSpecialist(user = globals.userInfo): void {
  const question = user ? `是否需要联系您的客服专员: ${user.name ?? ''}` : '是否需要拨打客服热线';
  askToCall(question, user ? user.tel : settings.hotline, '确定');
}

export { callPhone as makePhoneCall };
