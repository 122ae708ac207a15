/*
 * Simulates the operator's login in a browser on top of the page shared with other simulated apps.
 * `getLoginToken` opens that page when the address holds a fitting number and otherwise sends an
 * empty token. A choice made on the page goes through `answer`, which closes it and emits the
 * outcome as `receiveToken`, so listeners must be registered through `onToken` by then.
 */
import { events } from '@/base/events';

import type { OneTapLogin } from './AuthSms';
import { recordCall } from '../calls';
import { buttons, closeOtherApp, openOtherApp } from '../otherApps/otherAppsPage.web';

const EVENT = 'receiveToken';

/** `?sim=` in the address gives the phone that the browser plays a SIM card with that number. */
export const AuthSms: OneTapLogin = {
  onToken: (listener) => events.on(EVENT, listener),
  getLoginToken(...request) {
    recordCall('AuthSms', 'getLoginToken', ...request);
    const sim = new URLSearchParams(window.location.search).get('sim') ?? '';
    // `?sim=13800001234` fits, `?sim=1380000` doesn't. The empty answer is put off to a microtask,
    // so it never arrives while the caller is still inside `getLoginToken`.
    if (/^1\d{10}$/.test(sim)) showOperatorPage(sim, request[1], request[2]);
    else void Promise.resolve().then(() => events.emit(EVENT, ''));
  },
  quitAuthActivity() {
    recordCall('AuthSms', 'quitAuthActivity');
    closeOtherApp();
  },
  showLoading: (text) => recordCall('AuthSms', 'showLoading', text),
  hideLoading: () => recordCall('AuthSms', 'hideLoading'),
};

function showOperatorPage(sim: string, agreementUrl: string, privacyUrl: string): void {
  const page = openOtherApp(
    '本机号码登录',
    `<button data-answer="goBack" aria-label="关闭"
      style="align-self:flex-start;margin-left:-16px;border:0;background:none;font-size:28px;color:#606060">×</button>
    <strong style="margin-top:22vh;font-size:28px;letter-spacing:1px">${sim.slice(0, 3)}****${sim.slice(7)}</strong>
    <small style="margin:8px 0 40px;color:#909090">由运营商提供认证服务</small>
    <button data-answer="token" style="${buttons.main('#3675FC')}">本机号码一键登录</button>
    <button data-answer="" style="${buttons.other}">其他登录方式</button>
    <small style="margin-top:auto;color:#909090">登录即同意<a target="_blank" style="color:#3675FC;text-decoration:none">《用户协议》</a>和<a target="_blank" style="color:#3675FC;text-decoration:none">《隐私条款》</a></small>`,
    'goBack',
    (choice) => void answer(sim, choice),
  );
  const links = page.querySelectorAll('a');
  // Relies on the order of the anchors in the markup above: agreement first, privacy terms second.
  [agreementUrl, privacyUrl].forEach((url, at) => (links[at].href = url));
}

async function answer(sim: string, choice: string): Promise<void> {
  closeOtherApp();
  // Only "token" leads to a request, and its failure is reported as '', like the choice of another
  // way to log in.
  events.emit(EVENT, choice === 'token' ? await fetchToken(sim).catch(() => '') : choice);
}

/** The sample server plays the operator, too. */
async function fetchToken(sim: string): Promise<string> {
  const reply = await fetch('/__dev/simToken', { method: 'POST', body: JSON.stringify({ sms: sim }) });
  return (await reply.json()).token;
}
