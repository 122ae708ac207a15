/*
 * Builds a page for trying out the ways in which a page can reach the app. Buttons post JSON
 * messages or a plain text, while links lead to addresses of various schemes. The session decides
 * the line about being logged in, and the user's rights decide whether the prize draw is
 * announced.
 */
import { accountOf } from '../users/accounts';
import { prizeDraw } from '../memberships/appPayOffers';
import { picture } from '../pictures';
import { hasRight } from '../memberships/rights';
import type { Page } from './index';
import { layout } from './layout';

const PATH = '/data2/common/appMessages.do';

/**
 * Each message is written as JSON into a data attribute in single quotes, and a click posts that
 * string unchanged. A message must therefore contain no single quote, which would end the
 * attribute early. The list is built once at loading, with the price of the draw taken from
 * `prizeDraw`.
 */
const MESSAGES: [label: string, message: object][] = [
  ['提示消息', { type: 'toastMsg', msg: '来自网页的消息' }],
  ['重新加载', { type: 'reload' }],
  ['回到首页', { type: 'goHome' }],
  ['后退', { type: 'goBack' }],
  ['前进', { type: 'goForward' }],
  ['打开用户协议', { type: 'goBack', url: '@origin/data2/agreement.jsp' }],
  ['登录', { type: 'toLogin' }],
  ['分享本页', { type: 'toShare', description: '今日废钢行情', thumb: picture('news', 1) }],
  ['联系客服', { type: 'toCall', number: '021-60000000' }],
  ['抽奖一次', { type: 'toPay', id: 18, money: prizeDraw.money, key: '幸运大转盘' }],
  ['其他消息', { type: 'somethingElse' }],
];

/**
 * The first link leads back to this page with page=2, which changes the title to "互动功能 2".
 */
const LINKS: [label: string, address: string][] = [
  ['下一页', `${PATH}?page=2&isShare=true`],
  ['拨打电话', 'tel:021-60000000'],
  ['地图导航', 'androidamap://viewMap?lat=31.2&lon=121.4'],
  ['分享链接', 'http://toShare'],
  ['在线支付', 'http://onlinepay2'],
  ['下载价格单', '@origin/documents/price.pdf'],
  ['本机文件', 'file:///etc/hosts'],
  ['其他应用', 'intent://scan/#Intent;scheme=zxing;end'],
];

/** Everything that a page can say to the app, for trying it out. */
const appMessages: Page = (query, session) =>
  layout({
    title: query.get('page') ? `互动功能 ${Number(query.get('page'))}` : '互动功能',
    query,
    share: { description: '网页与应用互动', thumb: picture('news', 2) },
    body: `<p class="quiet" id="user">${session.accountId === undefined ? '未登录' : '已登录'}</p>
      ${hasRight(accountOf(session), 'prizeDraw') ? '<p class="card">您有一次抽奖机会</p>' : ''}
      ${MESSAGES.map(
        ([label, message]) =>
          `<button data-message='${JSON.stringify(message)}'>${label}</button>`,
      ).join('')}
      <button id="plain">普通文本</button>
      ${LINKS.map(([label, address]) => `<p class="card"><a href="${address}">${label}</a></p>`).join('')}`,
    script: `document.querySelectorAll('[data-message]').forEach(function (button) {
        button.onclick = function () { window.postMessage(button.dataset.message); };
      });
      document.getElementById('plain').onclick = function () { window.postMessage('上海'); };`,
  });

export const messagePages: Record<string, Page> = { [PATH]: appMessages };
