import { type Article, findArticle } from './articles';
import { findBaseNotice } from './baseNotices';
import { findDisposalNotice } from './disposalNotices';
import { findMillNotice } from './millNotices';
import { findPolicy } from './policies';
import { findSelfMediaArticle } from './selfMedia';

export type Reading = Pick<Article, 'id' | 'title' | 'summary' | 'body' | 'time' | 'updateTime'> &
  Partial<Article> & {
    /** The names of documents that belong to it. */
    attachments?: string[];
  };

function policyReading(id: unknown): Reading | undefined {
  const policy = findPolicy(id);
  return policy && { ...policy, id: policy.articleID, body: policy.content };
}

function disposalReading(id: unknown): Reading | undefined {
  const notice = findDisposalNotice(id);
  return notice && { ...notice, body: notice.content, summary: notice.title, channel: '处置' };
}

/** Whatever can be read, shared and kept as a favourite: news, notices of mills, bases and disposals, self-media articles and policies. */
export const findReading = (id: unknown): Reading | undefined =>
  findArticle(id) ?? findMillNotice(id) ?? findBaseNotice(id) ?? disposalReading(id) ?? findSelfMediaArticle(id) ?? policyReading(id);
