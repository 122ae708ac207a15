/*
 * Plays the mobile operator's one-tap login in a browser. A login request either draws an overlay
 * over the page or, without a usable number in the address, is answered with an empty token; a tap
 * on one of the overlay's buttons closes it and sends the outcome. Outcomes travel as
 * `receiveToken` events, not as return values, so a listener has to be registered through
 * `onToken` before they are sent.
 */
import { events } from '@/shell/events';

import type { OneTapLogin } from './AuthSms';
import { recordCall } from './calls';

const EVENT = 'receiveToken';

let operatorPage: HTMLElement | null = null;

/** `?sim=` in the address gives the phone that the browser plays a SIM card with that number. */
export const AuthSms: OneTapLogin = {
  onToken: (listener) => events.on(EVENT, listener),
  getLoginToken(...request) {
    recordCall('AuthSms', 'getLoginToken', ...request);
    const sim = new URLSearchParams(window.location.search).get('sim') ?? '';
    // Eleven digits beginning with 1 open the page, as in `?sim=13800001234`; a shorter number or
    // none is answered with ''. That answer waits for a microtask, so the caller's running code
    // ends before listeners hear it.
    if (/^1\d{10}$/.test(sim)) showOperatorPage(sim, request[1], request[2]);
    else void Promise.resolve().then(() => events.emit(EVENT, ''));
  },
  quitAuthActivity() {
    recordCall('AuthSms', 'quitAuthActivity');
    closeOperatorPage();
  },
  showLoading: (text) => recordCall('AuthSms', 'showLoading', text),
  hideLoading: () => recordCall('AuthSms', 'hideLoading'),
};

/**
 * Without an open page this does nothing, so opening, answering and quitting may each call it.
 */
function closeOperatorPage(): void {
  operatorPage?.remove();
  operatorPage = null;
}

const BUTTON = 'width:100%;padding:13px;border-radius:24px;font:inherit;cursor:pointer;';

function showOperatorPage(sim: string, agreementUrl: string, privacyUrl: string): void {
  closeOperatorPage();
  const page = document.createElement('div');
  operatorPage = page;
  page.setAttribute('role', 'dialog');
  page.setAttribute('aria-label', '本机号码登录');
  page.style.cssText = `position:fixed;inset:0;z-index:10;display:flex;flex-direction:column;
    align-items:center;padding:16px 32px;background:white;color:#202020;
    font:16px -apple-system,"PingFang SC","Noto Sans CJK SC",sans-serif`;
  // The pattern in `getLoginToken` lets only digits through to this markup. The middle four are
  // hidden: 13800001234 shows as 138****1234.
  page.innerHTML = `
    <button data-answer="goBack" aria-label="关闭"
      style="align-self:flex-start;margin-left:-16px;border:0;background:none;font-size:28px;color:#606060">×</button>
    <strong style="margin-top:22vh;font-size:28px;letter-spacing:1px">${sim.slice(0, 3)}****${sim.slice(7)}</strong>
    <small style="margin:8px 0 40px;color:#909090">由运营商提供认证服务</small>
    <button data-answer="token" style="${BUTTON}border:0;background:#3675FC;color:white">本机号码一键登录</button>
    <button data-answer="" style="${BUTTON}margin-top:12px;border:0;background:none;color:#606060">其他登录方式</button>
    <small style="margin-top:auto;color:#909090">登录即同意<a target="_blank" style="color:#3675FC;text-decoration:none">《用户协议》</a>和<a target="_blank" style="color:#3675FC;text-decoration:none">《隐私条款》</a></small>`;
  const links = page.querySelectorAll('a');
  // Matched by position: the first anchor in the markup gets the agreement, the second the privacy
  // terms.
  [agreementUrl, privacyUrl].forEach((url, at) => (links[at].href = url));
  for (const button of page.querySelectorAll('button')) {
    button.onclick = () => void answer(sim, button.dataset.answer ?? '');
  }
  document.body.append(page);
}

async function answer(sim: string, choice: string): Promise<void> {
  closeOperatorPage();
  // A failed fetch gives '', just as the button for other ways to log in does; "goBack" passes
  // unchanged.
  events.emit(EVENT, choice === 'token' ? await fetchToken(sim).catch(() => '') : choice);
}

/** The sample server plays the operator, too. */
async function fetchToken(sim: string): Promise<string> {
  const reply = await fetch('/__dev/simToken', { method: 'POST', body: JSON.stringify({ sms: sim }) });
  return (await reply.json()).token;
}
