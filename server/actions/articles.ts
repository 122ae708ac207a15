import { accountOf, specialist } from '../accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { countComments } from '../comments';
import { type Article, articles, findArticle } from '../data/articles';
import { findReading } from '../data/readings';
import { favouriteArticles } from '../marks';
import { picture } from '../pictures';
import { isMember } from '../rights';

const RELATED = 5;

/** The comment thread of an article has an id of its own. */
export const threadId = ({ id }: { id: number }) => id + 500_000;

/** The newest articles of the same channel, filled up with those of others. */
function relatedTo(article: Article): object[] {
  const others = articles.filter((other) => other !== article);
  const same = others.filter(({ channel }) => channel === article.channel);
  return [...new Set([...same, ...others])]
    .slice(0, RELATED)
    .map(({ id, title, time, hits }) => ({ id, text: title, time, hits }));
}

/** The words of an article, for reading aloud. */
function spokenText({ title, body }: Article): string {
  const words = body
    .replace(/<(script|iframe|form)[\s\S]*?<\/\1>/g, '')
    .replace(/<\/(?:p|tr|li)>/g, '。')
    .replace(/<\/td>/g, '，')
    .replace(/<[^>]*>/g, '');
  return `${title}。${words}`.replace(/[，。]*。+/g, '。');
}

export const articleActions: Actions = {
  'applets/getNews2.do': ({ id }, session) => {
    const article = findArticle(id);
    if (!article) throw new Failure('该文章不存在或已被删除');
    const account = accountOf(session);
    if (article.membersOnly && !isMember(account)) throw new Failure('对不起，该文章只向泽沃正式会员开放');
    article.hits++;
    const { title, updateTime, summary, sharedAsImage, adLink, factoryID } = article;
    return {
      article: {
        articleID: article.id,
        generalID: threadId(article),
        title,
        updateTime,
        content: article.body,
        description: summary,
        description2: spokenText(article),
        url: `@origin/data/news/share.do?id=${article.id}`,
        imgUrl: sharedAsImage ? article.picture : '',
        shareType: sharedAsImage ? 'image' : 'url',
        isFavorite: favouriteArticles.has(article.id, account?.id),
        countComment: countComments(threadId(article)),
        servicePersonal: `客服专员 ${specialist.name}：${specialist.tel}`,
        tel: specialist.tel,
      },
      listArticle: relatedTo(article),
      newsAdMobile: adLink ? { imgUrl: picture('ad', 20), linkUrl: adLink } : undefined,
      role: isMember(account),
      factoryID: factoryID ?? '',
    };
  },

  'index/saveOrdeleteFavorite.do': loggedIn(({ generalID }, session) => {
    if (!findReading(generalID)) throw new Failure('该文章不存在或已被删除');
    const accountId = accountOf(session)!.id;
    favouriteArticles.toggle(generalID, accountId);
    return favouriteArticles.has(generalID, accountId) ? '收藏成功' : '已取消收藏';
  }),
};
