import type { PaidArticle } from '../../src/pages/news/paidArticle/paidArticle';
import { accountOf, specialist } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { findPaidArticle, YEARLY_PRICE } from '../data/paidArticles';
import { type Offer, wxOrder } from '../memberships/orders';
import { PAID_ARTICLE_PAGE } from '../pages/paidArticle';
import { visits } from '../users/savedItems';
import { savedReading } from './articles';

const order = (offerFor: (id: number, title: string, price: number) => Offer): Action =>
  loggedIn(({ articleId, money }, session) => {
    const article = findPaidArticle(articleId);
    return wxOrder(session, article && offerFor(article.id, article.title, article.price), money);
  });

export const paidArticleActions: Actions = {
  'articlePayment/getNews.do': ({ id }, session): PaidArticle => {
    const article = findPaidArticle(id);
    if (!article) throw new Failure('该文章不存在或已被删除');
    const reader = accountOf(session);
    if (reader) visits.add(savedReading(article), reader);
    const { title, summary, sharedPicture, price } = article;
    const url = `@origin${PAID_ARTICLE_PAGE}?id=${article.id}`;
    return {
      articleID: article.id,
      url,
      title,
      description: summary,
      imgUrl: sharedPicture ?? '',
      shareUrl: url,
      shareType: sharedPicture ? 'image' : 'url',
      price,
      priceOneYear: YEARLY_PRICE,
      tel: specialist.tel,
    };
  },

  'pay/articleVIP.do': order((id, title, money) => ({ title, money, rights: [['article', id]] })),
  'pay/articleVIPByYear.do': order(() => ({ title: '付费文章 1年', money: YEARLY_PRICE, rights: [['article']] })),
};
