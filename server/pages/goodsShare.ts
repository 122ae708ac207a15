/*
 * Serves the pages behind shared links to goods, for two kinds of records. A small adapter for
 * each kind brings a record into the common shape `Goods`, and `pageOf` builds the page from that
 * shape with whichever adapter it was given.
 */
import { findGoodsSource } from '../data/goodsSources';
import { findSalesNote } from '../data/salesNotes';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/**
 * The fields that the page shows. A further kind of goods needs only an adapter to this shape and
 * a path.
 */
type Goods = { note: string; amount: string; company: { province: string; city: string }; datetime: string; photos: readonly string[] };

function noteBy(id: unknown): Goods | undefined {
  const note = findSalesNote(id);
  // An unknown id passes through as undefined. Otherwise a quantity of 30 gives "30吨".
  return note && { ...note, amount: `${note.quantity}吨` };
}

function sourceBy(id: unknown): Goods | undefined {
  const source = findGoodsSource(id);
  // The spread comes first so that the fields named after it win over any of the same name in the
  // source.
  return source && { ...source, note: source.content, amount: source.quantity + source.unit, datetime: source.updateTime };
}

/** What those see who get the link of goods on offer; the seller's number stays in the app. */
const pageOf = (find: (id: unknown) => Goods | undefined): Page => (query) => {
  const goods = find(query.get('id'));
  if (!goods) return layout({ title: '货源不存在', query, body: '<div class="card">该货源不存在或已下架。</div>' });
  const { note, amount, company, datetime, photos } = goods;
  return layout({
    title: note,
    query,
    style: 'img { width: 100%; border-radius: 8px }',
    body: `<div class="card"><h1>${escapeHtml(note)}</h1>
      <p>数量：${escapeHtml(amount)}</p><p>所在地：${escapeHtml(`${company.province} ${company.city}`)}</p><p class="quiet">${datetime}</p>
      ${photos.map((photo) => `<p><img src="${photo}" alt=""></p>`).join('')}
      <p class="quiet">在泽沃资讯 App 中联系卖家。</p></div>`,
  });
};

export const goodsPages: Record<string, Page> = {
  '/data/hjfg/share.do': pageOf(noteBy),
  '/data2/quan/goodsSourceDetail.do': pageOf(sourceBy),
};
