import { openRenewalPrompt } from '@/components/dialogs/RenewalPromptView';
import { type LoginResult, saveLogin } from '@/services/http/quickLogin';
import { storage } from '@/services/storage';
import { checkUpdate } from '@/services/tools/update';
import { __SYS_NOTIFICATION_USER_UPDATE__, events } from '@/shell/events';

/** Makes an account the app's user and tells everyone; whoever listens finds the user set. */
export function enterAccount(answer: LoginResult, phone: string, buysBottle: boolean): void {
  const { avatar, sessionID, recharge } = answer;
  checkUpdate(answer);
  saveLogin(answer, phone, answer.password);
  storage.save({ key: 'zelvoSign', data: { avatar, sessionID } }).catch(() => undefined);
  events.emit(__SYS_NOTIFICATION_USER_UPDATE__);
  events.emit('VipNewsRefresh');
  if (recharge) openRenewalPrompt(recharge);
  if (buysBottle) events.emit('goBuyBottle');
  events.emit('reset');
}
