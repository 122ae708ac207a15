import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { isFullMember, isMemberOrOnTrial } from '@/services/account/roles';
import { whenAllowed } from '@/services/account/whenAllowed';
import { callPhone } from '@/services/device/phone';

type Phone = string | number | null | undefined;

/** Calls a company, which those on trial may do, too. */
export function callCompany(tel: Phone): void {
  if (isMemberOrOnTrial()) callPhone(tel);
  else AlertUtils.alertWithMsg('您没有此权限！请联系业务员');
}

/** Lets full members go on to a call; all others are led to the membership of that section. */
export function asMember(section: number | string, call: () => void): void {
  const offer = () => HttpUtils.navigate('PurchasePage', { guessVid: { id: section } });
  whenAllowed({ right: isFullMember(), offer }, call);
}
