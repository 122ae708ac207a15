import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Opens the phone's dialler; nothing happens without a number. Replies hold some as plain figures. */
export function callPhone(number?: string | number | null): void {
  if (number) openExternal(String(number).startsWith('tel:') ? String(number) : `tel:${number}`);
}

/** Offers a call to the user's own customer-service specialist, and to visitors the hotline. */
export function callSpecialist(user = globals.userInfo): void {
  const question = user ? `是否需要联系您的客服专员: ${user.name ?? ''}` : '是否需要拨打客服热线';
  const call = () => callPhone(user ? user.tel : settings.hotline);
  AlertUtils.alertWithMsg(question, '确定', call, '取消');
}

export { callPhone as makePhoneCall };
