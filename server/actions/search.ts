import type { NewsItem } from '../../src/components/feed/pressRow';
import type { Actions } from '../action';
import { allArticles, articles } from '../data/articles';
import { feed } from '../data/home/feed';
import { pageOf } from '../requests/paging';
import { found } from '../requests/search';
import { newsRow } from './newsLists';

/** What many search for; each finds articles, prices and goods. */
export const hotSearches = ['重废', '光亮铜', '304', '硅锰', '剪切料', '黄板纸', '报废汽车', '铬铁'];

const MOST_WANTED = 10;

const wordsOf = (html: string) => html.replace(/<[^<>]*>/g, ' ');

/** What a search for articles looks through: news with their texts, what authors write, and notices of assets. */
const searched = [
  ...allArticles.map((article) => ({
    texts: [article.title, article.channel, wordsOf(article.body)],
    row: () => newsRow(article),
  })),
  ...feed
    .filter(({ type }) => type === 'zvhNew' || type === 'zichan')
    .map((row) => ({ texts: [row.text, row.channelName], row: (): NewsItem => row })),
];

export const searchActions: Actions = {
  'quote/hotSearch.do': () => hotSearches,

  'applets/getIndexWantQuery.do': () =>
    [...articles]
      .sort((one, other) => other.hits - one.hits)
      .slice(0, MOST_WANTED)
      .map(({ title }) => ({ text: title })),

  'applets/indexByProduct_v2.do': (body): NewsItem[] =>
    pageOf(found(searched, ({ texts }) => texts, body.search), body).map(({ row }) => row()),
};
