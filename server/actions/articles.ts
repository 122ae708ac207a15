import type { Session } from '../http/session';
import { accountOf, specialist } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { countComments, threadId } from '../media/comments';
import { articles } from '../data/articles';
import { findReading, type Reading } from '../data/readings';
import { findSelfMediaArticle } from '../data/selfMedia';
import { attachmentLinks } from '../documents';
import { promote } from '../memberships/promotions';
import { maySeeMill } from '../memberships/prices';
import { isMember } from '../memberships/rights';
import { favourites, type SavedItem, visits } from '../users/savedItems';
import { findAnyMill } from './mills';

const RELATED = 5;

/** The newest articles of the same channel, filled up with those of others. */
function relatedTo(article: Reading): object[] {
  const others = articles.filter((other) => other !== article);
  const same = others.filter(({ channel }) => channel === article.channel);
  return [...new Set([...same, ...others])]
    .slice(0, RELATED)
    .map(({ id, title, time, hits }) => ({ id, text: title, time, hits }));
}

/** The article's text; only the beginning of one for members, unless the reader is one. */
export function bodyFor({ membersOnly, body, closedBody, factoryID }: Reading, session: Session): string {
  const mill = closedBody && findAnyMill(factoryID);
  if (mill && !maySeeMill(mill, session)) return closedBody;
  if (!membersOnly || isMember(accountOf(session))) return body;
  const [beginning] = body.split('</p>');
  return `${beginning}</p><p style="color:#808080">以下内容只向泽沃正式会员开放。</p>`;
}

/** The words of an article, for reading aloud. */
function spokenText(title: string, body: string): string {
  const words = body
    .replace(/<(script|iframe|form)[\s\S]*?<\/\1>/g, '')
    .replace(/<\/(?:p|tr|li)>/g, '。')
    .replace(/<\/td>/g, '，')
    .replace(/<[^<>]*>/g, '');
  return `${title}。${words}`.replace(/[，。]*。+/g, '。');
}

/** How favourites and the browsing history name something to read. */
export const savedReading = ({ id, title }: Pick<Reading, 'id' | 'title'>): SavedItem => ({
  kind: findSelfMediaArticle(id) ? 'zelvohao' : 'article',
  id,
  title,
});

export const articleActions: Actions = {
  'applets/getNews2.do': ({ id }, session) => {
    const article = findReading(id);
    if (!article) throw new Failure('该文章不存在或已被删除');
    const account = accountOf(session);
    if (article.hits !== undefined) article.hits++;
    if (account) visits.add(savedReading(article), account);
    const { title, updateTime, summary, sharedAsImage, adLink, factoryID } = article;
    const body = bodyFor(article, session);
    return {
      article: {
        articleID: article.id,
        generalID: threadId(article),
        title,
        updateTime,
        content: body + attachmentLinks(article),
        description: summary,
        description2: spokenText(title, body),
        url: `@origin/data/news/share.do?id=${article.id}`,
        imgUrl: sharedAsImage ? article.picture : '',
        shareType: sharedAsImage ? 'image' : 'url',
        isFavorite: favourites.has(article.id, account),
        countComment: countComments(threadId(article)),
        servicePersonal: `客服专员 ${specialist.name}：${specialist.tel}`,
        tel: specialist.tel,
      },
      listArticle: relatedTo(article),
      newsAdMobile: adLink ? { ...promote('mall', 'notices'), linkUrl: adLink } : undefined,
      role: isMember(account),
      factoryID: factoryID ?? '',
    };
  },

  'index/saveOrdeleteFavorite.do': loggedIn(({ generalID }, session) => {
    const reading = findReading(generalID);
    if (!reading) throw new Failure('该文章不存在或已被删除');
    return favourites.toggle(savedReading(reading), accountOf(session)!) ? '收藏成功' : '已取消收藏';
  }),
};
