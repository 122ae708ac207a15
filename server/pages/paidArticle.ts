/*
 * Serves one paid article, looked up by the id in the query. The session leads to an account, and
 * the right of that account to this id decides whether the body or the purchase card follows the
 * opening. The body is put into the page only after that check on the server, so a reader without
 * the right never receives it.
 */
import { accountOf } from '../users/accounts';
import { findPaidArticle, type PaidArticle, paidArticles, YEARLY_PRICE } from '../data/paidArticles';
import { hasRight } from '../memberships/rights';
import type { Page } from './index';
import { layout } from './layout';

/**
 * Also the key of the route below, so links built from it and the route stay the same.
 */
export const PAID_ARTICLE_PAGE = '/data2/articlePayment/article.jsp';

const offer = ({ price }: PaidArticle) => `<div class="card closed"><p>本文为付费内容，购买后即可阅读全文。</p>
  <a class="button" href="http://articlepayment">购买本文 ¥${price}</a>
  <a class="button year" href="http://articleyearpayment">全年畅读 ¥${YEARLY_PRICE}</a></div>`;

/** A paid article in full for those who have bought it, and its beginning for all others. */
const paidArticle: Page = (query, session) => {
  const article = findPaidArticle(query.get('id'));
  if (!article) return layout({ title: '文章不存在', query, body: '<div class="card">该文章不存在或已被删除。</div>' });
  const { id, title, updateTime, opening, body, picture } = article;
  const isOpen = hasRight(accountOf(session), 'article', id);
  // Compares objects, not ids: the article leaves its own list only because findPaidArticle hands
  // out the very entry of paidArticles.
  const others = paidArticles.filter((other) => other !== article);
  return layout({
    title,
    query,
    style: `body { background: white } img { width: 100%; border-radius: 8px } .closed { background: #fff7e6; text-align: center }
      .button { background: #d9a94e } .year { background: #392902 }`,
    body: `<h1>${title}</h1><p class="quiet">${updateTime}</p>
      <p><a href="${picture}"><img src="${picture}" alt="现场照片"></a></p><p>${opening}</p>${isOpen ? body : offer(article)}
      <h2>更多</h2>${others.map((other) => `<p><a href="http://newsdetail/${other.id}">${other.title}</a></p>`).join('')}
      <p><a href="http://zv_news/300301">本周废钢周评</a></p>
      <p><a href="http://toshare">分享本文</a>　<a href="http://tel">联系客服</a></p>`,
  });
};

export const paidArticlePages: Record<string, Page> = { [PAID_ARTICLE_PAGE]: paidArticle };
