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

/** Loads an article from the server's part that has it. */
export function loadDetail(
  requests: ScreenRequests,
  { id, isFromBusiness, policyData }: Source,
  show: (article: ShownArticle) => void,
): void {
  if (!isFromBusiness && policyData) {
    const { categoryID, channelID } = policyData;
    const showPolicy = ({ article, list }: PolicyReply) => show({ ...article, policies: list });
    const accepts = (reply: PolicyReply | null) => isRecord(reply?.article);
    requests.load('treasure/getArticle.do', { articleID: policyData.id, categoryID, channelID }, showPolicy, { accepts });
  } else {
    const action = ACTIONS[isFromBusiness ?? ''] ?? 'news/getNews.do';
    requests.load<ArticleDetail>(action, { id }, show, { accepts: isRecord });
  }
}
