/*
 * Shows the summary of a shared article and points to the app for the rest. Readings and listings
 * of the older boards share this page, the latter once `findOffer` has given them a picture and a
 * summary.
 */
import { htmlText } from '../../src/services/html/htmlText';
import { findOlderListing } from '../data/olderListings';
import { findReading } from '../data/readings';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/** What is offered on the older boards is shared as news are. */
function findOffer(id: unknown) {
  const offer = findOlderListing(id);
  // Masks each run of 1 and ten more digits, as mobile numbers have, so 13800000000 becomes
  // "****".
  return offer && { ...offer, picture: offer.imgUrl, summary: htmlText(offer.content).replace(/1\d{10}/g, '****') };
}

/** What those see who get the link of an article. */
const newsShare: Page = (query) => {
  // Readings come first, so a listing with the same id as a reading wouldn't be shown.
  const article = findReading(query.get('id')) ?? findOffer(query.get('id'));
  if (!article) {
    return layout({ title: '文章不存在', query, body: '<div class="card">该文章不存在或已被删除。</div>' });
  }
  const { title, updateTime, summary, picture } = article;
  return layout({
    title,
    query,
    style: 'img { width: 100%; border-radius: 8px }',
    body: `<div class="card"><h1>${escapeHtml(title)}</h1><p class="quiet">${updateTime}</p>
      ${picture ? `<p><img src="${picture}" alt=""></p>` : ''}<p>${escapeHtml(summary)}</p>
      <p class="quiet">在泽沃资讯 App 中阅读全文。</p></div>`,
  });
};

export const newsPages: Record<string, Page> = { '/data/news/share.do': newsShare };
