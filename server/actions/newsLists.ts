import type { NewsItem } from '../../src/components/feed/pressRow';
import type { FuturesCategory, FuturesNews } from '../../src/pages/news/FuturesAnalyzeNewsPage';
import type { NewsHit } from '../../src/pages/news/NewsSearchListPage';
import type { TitleItem } from '../../src/pages/news/titleList';
import type { NewsNavigation, TabNews } from '../../src/pages/news/tab/newsChannels';
import { accountOf } from '../users/accounts';
import type { Action, Actions } from '../action';
import { channelRole, inOwnOrder } from '../users/channelOrder';
import { allArticles, type Article } from '../data/articles';
import { FUTURES, futuresAnalyses } from '../data/articles/futures';
import { channels } from '../data/commodities';
import { categoryOf, newsOfCategory, newsOfSection } from '../data/sectionNews';
import { pageOf } from '../requests/paging';
import { hasRight } from '../memberships/rights';
import { found } from '../requests/search';

export const newsRow = ({ id, title, time, hits, picture, channel, summary }: Article): NewsItem => ({
  id,
  type: 'news',
  text: title,
  description: summary,
  time,
  hits,
  defaultPicUrl: picture ?? '',
  channelName: channel,
});

const HOT_WORDS = '废钢,钢厂调价,招标,库存,开工率';

const titleRow = ({ id, title, time }: Article) => ({ id, title, time });

const futuresNews = (category: { title: string }) =>
  allArticles.filter(({ channel }) => channel === `${category.title}期货`).map(titleRow);

const allFutures = new Set(futuresAnalyses.map(({ id }) => id));

/** Finds articles by the words of their titles. */
const search =
  (isSearched: (article: Article) => boolean): Action =>
  (body) => {
    const hits = found(allArticles.filter(isSearched), ({ title }) => [title], body.text);
    return pageOf(hits, body).map(({ id, title, time }): NewsHit => ({ id, title, item: time }));
  };

/** A channel of the news tab with the categories that its news belong to. */
const newsChannel = ({ id, name }: (typeof channels)[number]) => {
  const categories = new Map(newsOfSection(id).map((article) => [article.channel, categoryOf(article)]));
  return { id, text: name, words: HOT_WORDS, search: true, list: [{ id: 0, title: '全部' }, ...categories.values()] };
};

/** Today's news are for those who have the channel. */
const tabNews = (article: Article, isOpen: boolean): TabNews => {
  const { id, title } = categoryOf(article);
  return { ...titleRow(article), hasRight: isOpen || article.day > 0, vid: id, categoryID: id, categoryName: title };
};

export const newsListActions: Actions = {
  'business/queryFuturesNews.do': (): FuturesCategory[] =>
    FUTURES.map(({ id, title }) => ({ id, title, list: pageOf(futuresNews({ title })) })),
  'business/queryNewsByMore.do': (body): FuturesNews[] => {
    const category = FUTURES.find(({ id }) => String(id) === String(body.id));
    return category ? pageOf(futuresNews(category), body) : [];
  },
  'business/searchFuturesNews.do': search(({ id }) => allFutures.has(id)),
  'news/searchNews.do': search(() => true),

  'news/navigation.do': (_body, session): NewsNavigation => ({
    show: inOwnOrder(accountOf(session), channels).map(newsChannel),
    more: [],
    roleName: channelRole(accountOf(session)),
  }),
  'news/queryNewsByMore.do': (body, session): TabNews[] => {
    const isOpen = hasRight(accountOf(session), 'channel', body.id);
    const news = newsOfSection(body.id).filter((article) => !body.cid || String(categoryOf(article).id) === String(body.cid));
    return pageOf(news, body).map((article) => tabNews(article, isOpen));
  },

  'news/queryArticleByCategory.do': (body) =>
    pageOf(newsOfCategory(body.id), body).map(({ id, title, time }): TitleItem => ({ articleID: id, title, updateTime: time })),
  'news/queryNewsByCategory.do': (body) =>
    pageOf(newsOfCategory(body.id), body).map(titleRow) satisfies TitleItem[],
};
