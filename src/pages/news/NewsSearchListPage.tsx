import { type ZelvoArticle, ZelvoArticleRowView } from '@/components/feed/ZelvoArticleRowView';
import type { NewsListKind } from '@/components/newsList/NewsList';
import { newsListPage } from '@/components/newsList/newsListPage';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openPolicy, type PolicyItem } from '@/services/links/openPolicy';

import { titleRow } from './titleList';

type Id = number | string;

/** What kind of news a search is for; without any of these, the service's own. */
export type SearchMode = {
  /** A channel of the news to search in. */
  id?: Id;
  isFromBusiness?: string;
  isFromPolicy?: boolean;
  isFromZelvoNumber?: boolean;
};

type Params = SearchMode & { text?: string };

export type NewsHit = { id: Id; title: string; item?: string | null };

const selfMedia = ({ text }: Params): NewsListKind<ZelvoArticle> => ({
  action: 'business/getListArticle.do',
  fields: { keyword: text },
  renderRow: (row) => <ZelvoArticleRowView item={row} />,
});

const policy = (params: Params): NewsListKind<PolicyItem> => ({
  action: 'treasure/getListArticle.do',
  fields: { keyword: params.text },
  readKey: 'policy',
  renderRow: titleRow((row) => [row.articleID, row.updateTime]),
  // A policy stays one, whatever else the search was opened for.
  onPress: (row) => openPolicy(row, { ...params, isFromBusiness: undefined }),
});

const news = (params: Params): NewsListKind<NewsHit> => ({
  action: params.isFromBusiness === 'futures' ? 'business/searchFuturesNews.do' : 'news/searchNews.do',
  fields: { text: params.text, id: params.id },
  renderRow: titleRow((row) => [row.id, row.item]),
  onPress: (row) => HttpUtils.navigate('NewsContentPage2', { ...params, data: row }),
});

function kindOf(params: Params): NewsListKind<any> {
  if (params.isFromZelvoNumber) return selfMedia(params);
  return params.isFromPolicy ? policy(params) : news(params);
}

/** What a search has found. */
export default newsListPage((params: Params) => ({
  ...kindOf(params),
  title: params.text,
  emptyViewText: '无此数据',
}));
