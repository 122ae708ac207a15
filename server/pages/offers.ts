/*
 * Builds the pages of two offers, a report found by the id in the query and a data terminal with
 * fixed text. Both return through layout and end with the same contact card.
 */
import { specialist } from '../users/accounts';
import { findSeries } from '../data/reports';
import type { Page } from './index';
import { layout } from './layout';

/**
 * Built once when the module loads, so both pages share the name and number read at that moment.
 */
const contact = `<div class="card"><h2>联系我们</h2><p>客服专员：${specialist.name}</p><p>电话：${specialist.tel}</p></div>`;

const report: Page = (query) => {
  const series = findSeries(query.get('id'));
  // An id without a series still gets a laid out page, without price or contact card.
  if (!series) return layout({ title: '报告', query, body: '<div class="card">该报告不存在或已下架。</div>' });
  const { title, price, product, period } = series;
  return layout({
    title,
    query,
    body: `<h1>${title}</h1><div class="card"><p>${product}市场的价格、库存、开工与利润，附后市展望。</p>
      <p>周期：${period}</p><p>价格：¥${price}</p></div>${contact}`,
  });
};

const terminal: Page = (query) =>
  layout({
    title: '泽沃数据终端',
    query,
    body: `<h1>泽沃数据终端</h1><div class="card"><p>在电脑上查看全部大宗商品数据：价格、库存、开工率、利润，支持对比与导出。</p>
      <p class="quiet">演示环境不提供安装包。</p></div>${contact}`,
  });

export const offerPages: Record<string, Page> = {
  '/data2/reports/offer.html': report,
  '/dataClientSpread': terminal,
};
