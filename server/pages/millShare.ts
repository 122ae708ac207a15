/*
 * Shows a shared mill with its address and the kinds of goods it deals in. Steel and iron mills
 * come from separate data but lead to the same page.
 */
import { findIronMill, pricesOfIronMill } from '../data/ironMills';
import { pricesOfMill } from '../data/millPrices';
import { findMill } from '../data/mills';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** What those see who get the link of a mill: what it buys or sells, without the prices. */
const millShare: Page = (query) => {
  const id = query.get('id');
  // The id is tried among the mills first, and among the iron mills only if that finds nothing.
  const mill = findMill(id) ?? findIronMill(id);
  if (!mill) return layout({ title: '钢厂不存在', query, body: '<div class="card">没有找到该钢厂。</div>' });
  // Both price lists are asked whichever kind was found. Only names are taken, and repeated ones
  // stay.
  const kinds = [...pricesOfMill(id), ...pricesOfIronMill(id)].map(({ name }) => `<li>${escapeHtml(name)}</li>`);
  return layout({
    title: mill.name,
    query,
    body: `<div class="card"><h1>${escapeHtml(mill.name)}</h1><p class="quiet">${escapeHtml(mill.address)}</p>
      <ul>${kinds.join('')}</ul><p class="quiet">在泽沃资讯 App 中查看最新价格。</p></div>`,
  });
};

export const millPages: Record<string, Page> = { '/data2/factory/share.do': millShare };
