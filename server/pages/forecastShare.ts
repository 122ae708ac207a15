import type { Page } from './index';
import { layout } from './layout';

/** What those see who get the link of the price forecasts. */
const forecastShare: Page = (query) =>
  layout({
    title: '泽沃价格预测',
    query,
    body: `<div class="card"><h1>抢先预见市场行情</h1><p>泽沃价格预测覆盖废钢、钢材、铁矿石与有色金属，每周更新未来四周和三个月的价格走势。</p>
      <p class="quiet">在泽沃资讯 App 中免费体验七天。</p></div>`,
  });

export const forecastPages: Record<string, Page> = { '/data/common/priceModelShare.do': forecastShare };
