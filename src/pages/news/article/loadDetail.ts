import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';

import type { ArticleDetail, PolicyReply, ShownArticle } from './articleDetail';

type Id = number | string;

/** The article as the opener knows it. */
export type ArticleRecord = {
  id?: Id;
  title?: string;
  time?: string;
  description?: string;
  hasRight?: boolean;
  /** The reader is its author. */
  isSelf?: boolean;
};

export type PolicyRecord = ArticleRecord & { categoryID?: Id; channelID?: Id };

const ACTIONS: Partial<Record<string, string>> = {
  zelvo: 'business/getZelvoNews.do',
  futures: 'business/getFuturesNews.do',
  news: 'business/getNews.do',
};

type Source = { id?: Id; isFromBusiness?: string; policyData?: PolicyRecord };

const isRecord = (reply: unknown): boolean => typeof reply === 'object' && reply !== null;

/** An article with lists that can be drawn; the links of its page name their rows by place. */
const soundArticle = ({ rNewsData, ...article }: ShownArticle): ShownArticle => ({
  ...article,
  content: String(article.content ?? ''),
  listComment2: listOf(article.listComment2),
  listArticle: listOf(article.listArticle),
  policies: listOf(article.policies),
  rNewsData: rNewsData && { ...rNewsData, list: listOf(rNewsData.list) },
});

/** Loads an article from the server's part that has it. */
export function loadDetail(
  requests: ScreenRequests,
  { id, isFromBusiness, policyData }: Source,
  show: (article: ShownArticle) => void,
  keepsContent = false,
): void {
  if (!isFromBusiness && policyData) {
    const { categoryID, channelID } = policyData;
    const showPolicy = ({ article, list }: PolicyReply) => show(soundArticle({ ...article, policies: list }));
    const accepts = (reply: PolicyReply | null) => isRecord(reply?.article);
    requests.load('treasure/getArticle.do', { articleID: policyData.id, categoryID, channelID }, showPolicy, { accepts, keepsContent });
  } else {
    const action = ACTIONS[isFromBusiness ?? ''] ?? 'news/getNews.do';
    requests.load<ArticleDetail>(action, { id }, (article) => show(soundArticle(article)), { accepts: isRecord, keepsContent });
  }
}
