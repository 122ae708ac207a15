/*
 * Shows an invitation to a free membership and lets a friend claim it with a phone number. The
 * server writes the invitation code into the form, and the script in the browser sends it with the
 * number as JSON and shows the answer in place. Without a code the page has no form, only the
 * explanation.
 */
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** Keeps the friend's phone number, by which the present comes with the new account. */
const form = (code: string) => `<form class="card" data-code="${escapeHtml(code)}">
  <p>邀请码 ${escapeHtml(code)}</p>
  <p><input name="sms" type="tel" inputmode="numeric" placeholder="请输入您的手机号" aria-label="手机号"></p>
  <button>领取会员</button><p id="answer" role="status"></p></form>`;

/**
 * The script is sent even when there is no form, hence the check. Without preventDefault the
 * browser would load the page anew without `inviteCode`, and the form would vanish. Parsing the
 * reply lies inside the `try`, so an answer that isn't JSON also shows the message about the
 * connection.
 */
const SCRIPT = `const form = document.querySelector('form');
  if (form) form.onsubmit = async function (event) {
    event.preventDefault();
    const say = function (text) { document.getElementById('answer').textContent = text; };
    try {
      const reply = await fetch('/data2/corp/acceptInvitation.do', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ inviteCode: form.dataset.code, sms: form.sms.value.trim() }),
      });
      const answer = await reply.json();
      say(answer.ok ? '领取成功，请用该手机号注册并登录泽沃资讯 App' : answer.message);
    } catch (error) { say('网络连接失败，请重试'); }
  };`;

/** What friends see who get an invitation, or scan its code. */
const invitation: Page = (query) => {
  const code = query.get('inviteCode');
  return layout({
    title: '好友赠送会员',
    query,
    style: 'input { width: 100%; padding: 10px; border: 1px solid #d5dae3; border-radius: 8px; font: inherit }',
    body: `<div class="card"><h1>好友赠送您30天泽沃资讯会员</h1>
      <p>下载泽沃资讯 App，用手机号码注册并登录，会员权益自动到账。</p></div>
      ${code ? form(code) : ''}
      <p class="quiet">请在手机的应用商店搜索“泽沃资讯”。</p>`,
    script: SCRIPT,
  });
};

export const invitationPages: Record<string, Page> = { '/data2/whistling.html': invitation };
