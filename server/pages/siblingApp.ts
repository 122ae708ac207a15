import type { Page } from './index';
import { layout } from './layout';

/** Where the recycling app of the same maker is to be had. */
const siblingApp: Page = (query) =>
  layout({
    title: '佩可再生',
    query,
    body: `<div class="card"><h1>佩可再生</h1><p>找货源、看基地、买卖二手设备。</p>
      <p class="quiet">演示环境不提供安装包。</p></div>`,
  });

export const siblingPages: Record<string, Page> = {
  '/sibling': siblingApp,
  '/sibling/ios': siblingApp,
  '/sibling/android': siblingApp,
};
