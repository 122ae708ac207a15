import type { TipItem } from '../../src/pages/media/feed/components/TipRow';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, loggedIn } from '../action';
import { commentsOf, threadId } from '../media/comments';
import { momentSince, now } from '../data/calendar';
import { type Author, authorOfCorp, authors, type SelfMediaArticle, selfMediaArticles } from '../data/selfMedia';
import { praisedArticles } from '../users/marks';
import { openAuthor } from '../media/selfMediaAccounts';

const MOST = 60;
const PRAISED_EVERY = 3;

/** When each praise was given, by the article's thread and the reader's account. */
const praiseTimes = new Map<string, string>();
const praiseKey = (thread: unknown, corpID: number) => `${thread} ${corpID}`;

export const notePraise = (thread: unknown, corpID: number) => praiseTimes.set(praiseKey(thread, corpID), now());

// Some of the sample's articles have been praised by authors whom one can meet.
selfMediaArticles.forEach((article, number) => {
  const reader = authors[(number * 5 + 1) % authors.length];
  if (number % PRAISED_EVERY > 0 || reader === article.author) return;
  praisedArticles.set(threadId(article), reader.corpID, true);
  praiseTimes.set(praiseKey(threadId(article), reader.corpID), momentSince(article.updateTime, (number % 9) / 10));
});

/** What others have made of an article. */
function reactionsTo(article: SelfMediaArticle): TipItem[] {
  const generalID = threadId(article);
  const about = { zelvoArticle: { title: article.title }, articleID: article.id, generalID };
  const comments = commentsOf(generalID).flatMap((comment) => [comment, ...(comment.listComment ?? [])]);
  return [
    ...comments.map(({ corpID, content, dateTime }) => ({
      ...about,
      type: 'comment',
      corpID: Number(corpID),
      msg: content,
      datetime: dateTime,
    })),
    ...praisedArticles.owners(generalID).map((corpID) => ({
      ...about,
      type: 'praise',
      corpID,
      datetime: praiseTimes.get(praiseKey(generalID, corpID)),
    })),
  ];
}

const signOf = ({ nickname, avatar }: Author) => ({ nickname, avatar });

/** What others have made of an author's articles, the latest first. */
function noticesFor(author: Author): TipItem[] {
  return selfMediaArticles
    .filter((article) => article.author === author)
    .flatMap(reactionsTo)
    .filter(({ corpID }) => corpID !== author.corpID)
    .sort((one, other) => String(other.datetime).localeCompare(String(one.datetime)))
    .slice(0, MOST)
    .map((tip) => {
      const sender = authorOfCorp(tip.corpID);
      return sender ? { ...tip, sign: signOf(sender) } : tip;
    });
}

/** The latest that each author has seen. */
const seen = new Map<number, string>();

/** How many notices wait for a user. */
export function countNews(account?: Account): number {
  const author = openAuthor(account);
  return author ? noticesFor(author).filter(({ datetime }) => String(datetime) > (seen.get(author.corpID) ?? '')).length : 0;
}

export const selfMediaNoticeActions: Actions = {
  'business/getTips.do': loggedIn((_body, session) => {
    const author = openAuthor(accountOf(session));
    if (!author) return [];
    seen.set(author.corpID, now());
    return noticesFor(author);
  }),
};
