import { findSalesNote } from '../data/salesNotes';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** What those see who get the link of goods on offer; the seller's number stays in the app. */
const goodsShare: Page = (query) => {
  const goods = findSalesNote(query.get('id'));
  if (!goods) return layout({ title: '货源不存在', query, body: '<div class="card">该货源不存在或已下架。</div>' });
  const { note, quantity, company, datetime, photos } = goods;
  return layout({
    title: note,
    query,
    style: 'img { width: 100%; border-radius: 8px }',
    body: `<div class="card"><h1>${escapeHtml(note)}</h1>
      <p>数量：${quantity}吨</p><p>所在地：${company.province} ${company.city}</p><p class="quiet">${datetime}</p>
      ${photos.map((photo) => `<p><img src="${photo}" alt=""></p>`).join('')}
      <p class="quiet">在泽沃资讯 App 中联系卖家。</p></div>`,
  });
};

export const goodsPages: Record<string, Page> = { '/data/hjfg/share.do': goodsShare };
