import { type Article, findArticle } from './articles';
import { findBaseNotice } from './baseNotices';
import { findMillNotice } from './millNotices';
import { findPolicy } from './policies';
import { findSelfMediaArticle } from './selfMedia';

export type Reading = Pick<Article, 'id' | 'title' | 'summary' | 'body' | 'time' | 'updateTime'> & Partial<Article>;

function policyReading(id: unknown): Reading | undefined {
  const policy = findPolicy(id);
  return policy && { ...policy, id: policy.articleID, body: policy.content };
}

/** Whatever can be read, shared and kept as a favourite: news, notices of mills and bases, self-media articles and policies. */
export const findReading = (id: unknown): Reading | undefined =>
  findArticle(id) ?? findMillNotice(id) ?? findBaseNotice(id) ?? findSelfMediaArticle(id) ?? policyReading(id);
