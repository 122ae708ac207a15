import type { ZelvoArticle } from '../../src/components/feed/ZelvoArticleRowView';
import type { ArticleDetail } from '../../src/pages/news/article/articleDetail';
import { accountOf } from '../users/accounts';
import { type Action, type Actions, Failure } from '../action';
import { commentsOf, countComments, threadId } from '../media/comments';
import { findArticle } from '../data/articles';
import { categoryOf, newsOfCategory } from '../data/sectionNews';
import { findSelfMediaArticle, type SelfMediaArticle, selfMediaArticles } from '../data/selfMedia';
import { followedAuthors, praisedArticles } from '../users/marks';
import { pageOf } from '../requests/paging';
import { favourites, visits } from '../users/savedItems';
import { found } from '../requests/search';
import type { Session } from '../http/session';
import { bodyFor, savedReading } from './articles';
import { promote } from '../memberships/promotions';

const NEWEST_COMMENTS = 3;
const RELATED = 5;
const RECOMMENDED = 4;

const missing = () => new Failure('该文章不存在或已被删除');

function selfMediaDetail(article: SelfMediaArticle, session: Session): ArticleDetail {
  const { author, title, body, summary, time, hits, isPinned } = article;
  const reader = accountOf(session);
  const generalID = threadId(article);
  const others = selfMediaArticles.filter((other) => other.author === author && other !== article);
  return {
    ...author,
    title,
    content: body,
    description: summary,
    updateTime: time,
    hits,
    isFavorite: favourites.has(article.id, reader),
    countFans: author.oldFans + followedAuthors.count(author.zelvoSignID),
    isFollow: followedAuthors.has(author.zelvoSignID, reader?.id),
    isComment: true,
    generalID,
    countComment: countComments(generalID),
    countPraise: article.oldPraises + praisedArticles.count(generalID),
    isPraise: praisedArticles.has(generalID, reader?.id),
    defaultPicUrl: article.picture,
    ...(isPinned && { bottomImg: promote('mall').imgUrl, bottomUrl: promote('mall').linkUrl }),
    listComment2: commentsOf(generalID, reader).slice(0, NEWEST_COMMENTS),
    listArticle: others
      .slice(0, RECOMMENDED)
      .map((other) => ({ articleID: other.id, title: other.title, defaultPicUrl: other.picture })),
  };
}

/** News as the older article screen shows them. */
const newsDetail: Action = ({ id }, session): ArticleDetail => {
  const article = findArticle(id);
  if (!article) throw missing();
  article.hits++;
  const category = categoryOf(article);
  const related = newsOfCategory(category.id).filter((other) => other !== article);
  const reader = accountOf(session);
  const { title, summary, updateTime, hits } = article;
  return {
    title,
    content: bodyFor(article, session),
    description: summary,
    updateTime,
    hits,
    isFavorite: favourites.has(article.id, reader),
    isComment: true,
    generalID: threadId(article),
    countComment: countComments(threadId(article)),
    channelID: category.id,
    rNewsData: { ...category, list: related.slice(0, RELATED).map((other) => ({ id: other.id, title: other.title, time: other.time })) },
  };
};

const listRow = (article: SelfMediaArticle): ZelvoArticle => ({
  articleID: article.id,
  title: article.title,
  defaultPicUrl: article.picture,
  updateTime: article.time,
  hits: article.hits,
  nickname: article.author.nickname,
  eliteLevel: article.isPinned ? 1 : 0,
});

export const articleDetailActions: Actions = {
  'news/getNews.do': newsDetail,
  'business/getNews.do': newsDetail,
  'business/getFuturesNews.do': newsDetail,

  'business/getZelvoNews.do': ({ id }, session) => {
    const article = findSelfMediaArticle(id);
    if (!article) throw missing();
    article.hits++;
    const reader = accountOf(session);
    if (reader) visits.add(savedReading(article), reader);
    return selfMediaDetail(article, session);
  },

  'business/getListArticle.do': (body) =>
    pageOf(found(selfMediaArticles, ({ title, author }) => [title, author.nickname], body.keyword), body).map(listRow),
};
