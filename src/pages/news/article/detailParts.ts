/*
 * Builds the HTML of an article in two steps. `detailBody` prepares the article's own text, and
 * `detailParts` sets it among the header, pictures, reading lists and comments. The caller has to
 * put the prepared text into `content` in between, because it goes into the page as it is. Parts
 * without data become empty strings, and links carry made-up addresses that say what was tapped.
 */
import { textOf } from '@/services/values/texts';
import { newTimeColor } from '@/services/values/timeColors';
import { cleanHtml, escapeHtml } from '@/services/html/cleanHtml';
import { composedBody } from '@/services/html/composedBody';
import { type PageParts, PICTURE_TAPPED, withSchemes } from '@/services/html/htmlPage';
import { preparedBody } from '@/services/html/preparedBody';
import type { AdRecord } from '@/services/ads/storedAds';
import { globals } from '@/base/globals';

import type { ShownArticle } from './articleDetail';
import { accountLink, commentPart, levelChip, portrait } from './commentParts';
import { glyph, image, link } from './markup';

/** Authors end their articles with a link to a guide whose place the ranking has taken. */
const GUIDE = '>泽沃号高效阅读指南</a>';
const RANKING = link('http://tozelvonumber', '热文排行榜');

/**
 * Each piece but the last ends just before a guide's closing words, so its link must open near the
 * end of that piece. `<p><a href='x.html'` becomes `<p>` and the ranking link. A text without the
 * guide is a single piece and comes back unchanged.
 */
function replaceZelvoGuide(html: string): string {
  const parts = html.split(GUIDE);
  // `split` with a text gives at least one piece, so `pop` finds one.
  const rest = parts.pop()!;
  const replaced = parts.map((part) => {
    const tagAt = Math.max(0, part.lastIndexOf('<a'));
    const tag = part.slice(tagAt);
    // A `>` after the last `<a` means that tag has already ended, so the guide's words belong to
    // some other tag. Such a piece gets them back unchanged.
    const isLink = !tag.includes('>') && /^<a.*\shref='/s.test(tag);
    return isLink ? part.slice(0, tagAt) + RANKING : part + GUIDE;
  });
  return replaced.join('') + rest;
}

/** A tap on a picture of the text shows it large, even where it stands in a link. */
const SHOW_LARGE = `post('${PICTURE_TAPPED}'+this.src);event.preventDefault();event.stopPropagation()`;

/** The text as the page takes it. Only an iPhone finds the numbers and addresses in it. */
export function detailBody(content?: string | null): string {
  // The guide is replaced before cleaning, while its link still has the single quotes the search
  // relies on.
  const html = replaceZelvoGuide(composedBody(textOf(content)));
  const clean = globals.__IS_ANDROID__ ? cleanHtml(html) : preparedBody(html);
  // This must follow the cleaning, which removes `onclick` from the text.
  return clean.replaceAll('<img ', `<img onclick="${SHOW_LARGE}" `);
}

const timeMark = (time?: string | null) =>
  `<span class="${newTimeColor(time) ? 'time today' : 'time'}">${escapeHtml(time)}</span>`;

const plainHeader = ({ title, updateTime }: ShownArticle) =>
  `<p class="plain"><b>${escapeHtml(title)}</b><br>${escapeHtml(updateTime)}</p>`;

function authorHeader(article: ShownArticle, isSelf: boolean): string {
  const { title, nickname, corpID, countFans, updateTime, introduction, hits, isFollow } = article;
  const follow = isFollow ? '已关注' : '关注';
  // Missing facts are dropped before joining, so no lone dots appear: 12 fans, no time and the
  // introduction `x` give `12粉丝 · x`.
  const facts = [`${countFans ?? 0}粉丝`, updateTime, introduction].filter(Boolean).join(' · ');
  return `<h1>${escapeHtml(title)}</h1><div class="author">${portrait(article)}<div class="said">
    <div class="line"><b>${accountLink(corpID, escapeHtml(nickname))}</b>${levelChip(article.zelvoSignLevel)}
      ${isSelf ? '' : link('http://follow', follow, isFollow ? 'follow following' : 'follow')}</div>
    <div class="line">${accountLink(corpID, escapeHtml(facts), 'facts')}<span class="time">阅读${escapeHtml(hits ?? 0)}</span></div>
    </div></div>`;
}

/**
 * Without a picture the result is empty, which lets `top` fall back with `||`. A picture without
 * an address links to `#`.
 */
const linkedPicture = (picture?: string | null, address?: string | null) =>
  picture ? link(address || '#', image(picture, 'wide')) : '';

function reactions({ isPraise, countPraise }: ShownArticle): string {
  const praise = link('http://topraise', `${glyph('praise')}${escapeHtml(countPraise ?? 0)}`, isPraise ? 'praised' : '');
  return `<div class="reactions">${praise}${link('http://toshare', `${glyph('share')}分享`)}</div>`;
}

function relatedReading({ rNewsData }: ShownArticle): string {
  if (!rNewsData?.list?.length) return '';
  const items = rNewsData.list.map(({ title, time }, index) =>
    link(`http://zv_rnewsdata:${index}`, `<span>${escapeHtml(title)}</span>${timeMark(time)}`, 'item'),
  );
  return `<h2 class="line">相关阅读${link('http://zv_rnewsdata:more', '更多 &gt;')}</h2>${items.join('')}`;
}

function otherPolicies({ policies }: ShownArticle): string {
  if (!policies?.length) return '';
  const items = policies.map(({ title, updateTime }, index) =>
    link(`http://zv_policydata:${index}`, `<span>${escapeHtml(title)}</span>${timeMark(updateTime)}`, 'item'),
  );
  return `<div class="w252 mod_convenient margin10"><p class="cell_header">相关推荐</p>${items.join('')}</div>`;
}

/**
 * These addresses differ from those of policies only by the 2 before the colon, so a match on
 * `zv_policydata` without the colon would take in both.
 */
function recommendedReading({ listArticle }: ShownArticle): string {
  if (!listArticle?.length) return '';
  const items = listArticle.map(({ title, defaultPicUrl }, index) =>
    link(
      `http://zv_policydata2:${index}`,
      `<span>${escapeHtml(title)}</span>${defaultPicUrl ? image(defaultPicUrl) : ''}`,
      'recommended',
    ),
  );
  return `<h2><span class="underlined">推荐阅读</span></h2>${items.join('')}`;
}

/**
 * The heading prefers the total to the number of comments at hand: a count of 40 with 3 records
 * shows 40, and a null count shows 3.
 */
function newestComments({ listComment2, countComment }: ShownArticle): string {
  if (!listComment2?.length) return '';
  return `<h2><span class="today">${escapeHtml(countComment ?? listComment2.length)}</span>条评论</h2>
    ${listComment2.map(commentPart).join('')}${link('http://tocomment', '查看更多评论', 'all')}`;
}

/** The parts of the page in their order. */
export const DETAIL_PARTS = [
  'header',
  'top',
  'content',
  'reactions',
  'bottom',
  'related',
  'ad',
  'policies',
  'recommended',
  'comments',
];

/**
 * `isSelf` matters only with `byAccount`: it takes the follow link out of the author's header.
 */
type Look = { byAccount: boolean; isSelf: boolean; ad: AdRecord | null };

/** The page of an article; its `content` must be prepared. */
export function detailParts(article: ShownArticle, { byAccount, isSelf, ad }: Look): PageParts {
  const { topImg, topUrl, defaultPicUrl, bottomImg, bottomUrl } = article;
  // Takes a function, so nothing is built for an article without an account.
  const ofAccount = (html: () => string) => (article.zelvoSignID ? html() : '');
  // A `topImg` wins over the default picture, which has no link. The ad depends on no account and
  // is empty when `ad` is null.
  const parts: PageParts = {
    header: byAccount ? authorHeader(article, isSelf) : plainHeader(article),
    top: ofAccount(() => linkedPicture(topImg, topUrl) || (defaultPicUrl ? image(defaultPicUrl, 'wide') : '')),
    content: article.content ?? '',
    reactions: ofAccount(() => reactions(article)),
    bottom: ofAccount(() => linkedPicture(bottomImg, bottomUrl)),
    related: relatedReading(article),
    ad: linkedPicture(ad?.imgUrl, ad?.linkUrl),
    policies: otherPolicies(article),
    recommended: recommendedReading(article),
    comments: ofAccount(() => newestComments(article)),
  };
  return Object.fromEntries(Object.entries(parts).map(([name, html]) => [name, withSchemes(html)]));
}
