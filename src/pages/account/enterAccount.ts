import { openRenewalPrompt } from '@/components/dialogs/RenewalPromptView';
import { type LoginResult, saveLogin } from '@/services/http/quickLogin';
import { leaveAccount } from '@/services/account/logout';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { storage } from '@/services/storage/storage';
import { checkUpdate } from '@/services/update/update';
import { asNumber } from '@/services/values/ids';
import { __SYS_NOTIFICATION_USER_UPDATE__, events, REPORT_CHANNELS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';

/**
 * Makes an account the app's user and tells everyone; whoever listens finds the user set. Nothing
 * stays of another account that was logged in until now.
 */
export async function enterAccount(
  answer: LoginResult,
  phone: string,
  buysBottle: boolean,
): Promise<void> {
  const { avatar, sessionID, recharge } = answer;
  if (globals.userInfo && globals.userInfo.corpID !== asNumber(answer.corpID)) {
    await leaveAccount();
    // Leaving forgets the consent, too; the one given with this login holds.
    ModulesUtils.saveUserPrivacyConfirmData(true);
  }
  checkUpdate(answer);
  saveLogin(answer, phone, answer.password);
  storage.save({ key: 'zelvoSign', data: { avatar, sessionID } }).catch(() => undefined);
  events.emit(__SYS_NOTIFICATION_USER_UPDATE__);
  events.emit(REPORT_CHANNELS_CHANGED);
  if (recharge) openRenewalPrompt(recharge);
  if (buysBottle) events.emit('goBuyBottle');
  events.emit('reset');
}
