import { newTimeColor } from '@/services/values/timeColors';
import { escapeHtml } from '@/services/html/cleanHtml';
import { type PageParts, withSchemes } from '@/services/html/htmlPage';
import { listOf } from '@/services/http/paging';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

import { image, link } from './markup';
import { type NewsArticle, spokenText } from './newsArticle';

const CONTENT_PICTURES = `${settings.contentHost}/mobile/ad`;
const SHARE_PICTURES = `${settings.contentHost}/zelvo`;

/**
 * Each row holds the last piece of the goshare link, the label under the picture and the file name
 * without .png.
 */
const SHARE_TARGETS = [
  ['WEIXIN', '微信', 'weixin'],
  ['WEIXIN_CIRCLE', '朋友圈', 'pengyouquan'],
  ['WEIXIN_FAVORITE', '微信收藏', 'shoucang'],
  ['TAKE_PHOTO', '截屏分享', 'icon'],
];

function readingRow({ article, role }: NewsArticle, isSpeaking: boolean): string {
  // A role of null or undefined hides the row, but false does not. So a reader with role false
  // sees both this row and the purchase banner, one with role true sees only this row, and one
  // without a role sees only the banner.
  if (role == null || !spokenText(article)) return '';
  const [button, level, words] = isSpeaking
    ? ['stop.png', 'online.gif', '停止播报']
    : ['start.png', 'static.png', '开始播报'];
  // The words end up in the alt attribute as they are, since image escapes the address but not the
  // words; pass fixed text only.
  return `<div class="reading">${link('http://tospeak', image(`${CONTENT_PICTURES}/${button}`, 'speak', words))}
    <span>文章语音播报</span>${image(`${CONTENT_PICTURES}/${level}`, 'level')}</div>`;
}

function shareRow(): string {
  if (!globals.showExra) return '';
  const targets = SHARE_TARGETS.map(([target, label, picture]) =>
    link(`http://goshare/${target}`, `${image(`${SHARE_PICTURES}/${picture}.png`)}<span>${label}</span>`),
  );
  return `<div class="share">${targets.join('')}</div>`;
}

function relatedList({ listArticle }: NewsArticle): string {
  // A missing list becomes an empty one and null rows fall out, so the destructuring below cannot
  // meet a null.
  const rows = listOf<NonNullable<typeof listArticle>[number]>(listArticle);
  if (!rows.length) return '';
  const items = rows.map(({ id, text, hits, time }) => {
    const color = newTimeColor(time) ? 'today' : '';
    // The id follows the host after a colon and is escaped by link together with the address. The
    // inner HTML is not escaped there, so text, hits and time have to be escaped here.
    return link(
      `http://zv_policydata2:${id}`,
      `<div class="name">${escapeHtml(text)}</div>
       <div class="facts"><span>${escapeHtml(hits)}浏览</span><span class="${color}">${escapeHtml(time)}</span></div>`,
    );
  });
  return `<div class="related"><h3>热门推荐</h3>${items.join('')}</div>`;
}

/** The parts of the page in their order. */
export const NEWS_PARTS = ['title', 'reading', 'content', 'purchase', 'contact', 'ad', 'mill', 'share', 'related'];

/** The page of a news article; its `content` must be prepared. */
export function newsParts(news: NewsArticle, isSpeaking: boolean): PageParts {
  const { article, newsAdMobile: ad, factoryID, role } = news;
  // The banner depends on role being falsy, a wider test than the null check in readingRow. A
  // factoryID of 0 counts as no mill. The content is the one server text inserted as it stands,
  // because it is HTML already.
  const parts: PageParts = {
    title: `<div class="title">${escapeHtml(article.title)}</div>
      <div class="time">${escapeHtml(article.updateTime)}</div>`,
    reading: readingRow(news, isSpeaking),
    content: article.content ?? '',
    purchase: role ? '' : link('http://toPay', image(`${CONTENT_PICTURES}/banner.png`, 'banner', '开通泽沃会员')),
    contact: link('http://tel', escapeHtml(article.servicePersonal), 'contact'),
    ad: ad ? link('http://goadpage/', image(ad.imgUrl, 'ad', '广告')) : '',
    mill: factoryID ? link('http://tosteeldetail', '查看钢厂价格表', 'mill') : '',
    share: shareRow(),
    related: relatedList(news),
  };
  return Object.fromEntries(Object.entries(parts).map(([name, html]) => [name, withSchemes(html)]));
}

/** Sizes follow the reader's font size where texts are read at length. */
export const newsStyle = (font = globals.font) => `
  body { margin: 0 15px; padding: 16px 0 24px; line-height: ${27 + 1.5 * font}px; color: black; background: white }
  .title { font-size: ${20 + font}px; font-weight: bold; line-height: 1.4 }
  .time { margin: 6px 0 12px; overflow: hidden; color: #aaa; font-size: ${14 + font}px;
    white-space: nowrap; text-overflow: ellipsis }
  .reading { display: flex; align-items: center; margin: 0 0 12px; padding: 8px 12px;
    border: 1px solid #e3e7ee; border-radius: 8px; color: #808080; font-size: 14px; line-height: 1 }
  .reading a { height: 30px } .speak { width: 30px; height: 30px }
  .reading span { flex: 1; margin: 0 10px; white-space: nowrap } .level { width: 120px; height: 14px }
  [data-part=content] { overflow-x: auto; font-size: ${18 + font}px }
  [data-part=content] p { margin: 0 0 14px } [data-part=content] img { border-radius: 4px }
  [data-part=content] table, [data-part=content] ul, [data-part=content] ol { margin-bottom: 14px }
  .banner { display: block; width: 100%; height: 90px; margin: 10px 0; border-radius: 8px; object-fit: cover }
  .contact { display: block; margin: 8px 0; font-size: ${13 + font}px }
  .ad { display: block; margin: 10px 0; border-radius: 8px }
  .mill { display: block; width: 90%; height: 40px; margin: 16px auto; border-radius: 6px; color: white;
    background: #5e80bb; font-size: 18px; line-height: 40px; text-align: center }
  .share { display: flex; justify-content: space-between; margin: 20px 0; padding: 0 4px }
  .share a { display: block; width: 25%; color: #333; font-size: 12px; line-height: 1; text-align: center }
  .share img { display: block; width: 50px; height: 50px; margin: 0 auto 8px }
  .related { margin: 24px -15px 0; padding: 6px 15px 0; border-top: 8px solid #f3f5f9 }
  .related h3 { margin: 8px 0 0; font-size: ${16 + font}px }
  .related a { display: block; padding: 10px 0; border-bottom: 1px solid #eceef2; color: #222 }
  .name { max-width: 350px; overflow: hidden; font-size: 18px; line-height: 26px;
    white-space: nowrap; text-overflow: ellipsis }
  .facts { display: flex; justify-content: space-between; color: #9da1a2; font-size: 14px; line-height: 22px }
  .today { color: red }`;
