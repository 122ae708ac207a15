/*
 * Serves one fixed help page, which lists as numbered steps how to add a futures contract to the
 * watch list and remove it again.
 */
import type { Page } from './index';
import { layout } from './layout';

const STEPS = [
  '登录后，在“期货”页面选择交易所，点击要关注的合约。',
  '在合约页面的右上角点击“加自选”，并确认。',
  '回到“期货”页面，打开“自选”，就能看到关注的合约。',
  '不再关注时，在合约页面点击“删除自选”。',
];

const watchListHelp: Page = (query) =>
  layout({
    title: '怎样添加自选',
    query,
    body: `<h1>怎样添加自选品种</h1><div class="card"><ol>${STEPS.map((step) => `<li>${step}</li>`).join('')}</ol></div>`,
  });

export const futuresPages: Record<string, Page> = { '/data2/futures.html': watchListHelp };
