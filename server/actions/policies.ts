import type { PolicyReply } from '../../src/pages/news/article/articleDetail';
import type { PolicyArticleRow, PolicyNavigation } from '../../src/pages/data/policyChannels';
import { accountOf } from '../users/accounts';
import { type Actions, Failure } from '../action';
import { findPolicy, policies, type Policy, policyChannels } from '../data/policies';
import { pageOf } from '../requests/paging';
import { favourites } from '../users/savedItems';
import { found } from '../requests/search';

const RELATED = 6;

export const policyItem = ({ articleID, categoryID, categoryName, channelID, title, time }: Policy): PolicyArticleRow => ({
  articleID,
  categoryID,
  categoryName,
  channelID,
  title,
  updateTime: time,
});

export const policyActions: Actions = {
  'treasure/newsNavigation.do': (): PolicyNavigation => policyChannels,

  'treasure/getListArticle.do': (body) => {
    const { categoryID, keyword } = body;
    const wanted = policies.filter((policy) => !categoryID || String(policy.categoryID) === String(categoryID));
    return pageOf(found(wanted, ({ title }) => [title], keyword), body).map(policyItem);
  },

  'treasure/getArticle.do': ({ articleID }, session): PolicyReply => {
    const policy = findPolicy(articleID);
    if (!policy) throw new Failure('该文章不存在或已被删除');
    const { title, content, summary, updateTime, categoryID } = policy;
    const isFavorite = favourites.has(articleID, accountOf(session));
    const others = policies.filter((other) => other.categoryID === categoryID && other !== policy);
    return {
      article: { title, content, description: summary, updateTime, isFavorite },
      list: others.slice(0, RELATED).map(policyItem),
    };
  },
};
