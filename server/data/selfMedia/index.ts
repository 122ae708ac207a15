import { htmlText } from '../../../src/services/html/htmlText';
import { daysOfTrade, hasCome, lastDayAt, now, publishedOn } from '../calendar';
import { type Author, diaryAuthors } from './authors';
import { diary } from './diaries';
import { stories } from './stories';

export { addAuthor, type Author, authorOfCorp, authors } from './authors';
export { articleChannels, findArticleChannel } from './channels';

export type SelfMediaArticle = {
  id: number;
  author: Author;
  channelID: number | string;
  title: string;
  /** HTML, as the composer publishes it. */
  body: string;
  summary: string;
  /** The cover. */
  picture: string;
  /** Those that its card shows. */
  pictures: string[];
  time: string;
  updateTime: string;
  hits: number;
  /** Praises that the sample data makes up. */
  oldPraises: number;
  isPinned: boolean;
};

const FIRST_ID = 340_001;
const DIARY_DAYS = 10;

const isPicture = (block: string) => block.startsWith('@origin/pictures/');

/** What the composer makes of an author's texts and pictures. */
function composed(blocks: string[]): string {
  const parts = blocks.map((block) => (isPicture(block) ? `<img src="${block}" width="100%">` : block));
  return `<br><p>${parts.map((part) => `${part}<br><br>`).join('')}</p>`;
}

/** On what happened at the markets. */
const diaries = diaryAuthors
  .flatMap((author, by) => daysOfTrade(DIARY_DAYS).map((day) => diary(author, by, day)))
  .filter(({ day, clock }) => hasCome(day, clock));

const articles: SelfMediaArticle[] = [...stories.map((story) => ({ ...story, day: lastDayAt(story.clock, story.day) })), ...diaries]
  .map(({ title, by, day, clock, cover, blocks, channelID, isPinned = false }, index) => ({
    id: FIRST_ID + index,
    author: diaryAuthors[by],
    channelID,
    title,
    body: composed(blocks),
    summary: blocks[0],
    picture: cover ?? '',
    pictures: cover ? [...new Set([cover, ...blocks.filter(isPicture)])] : [],
    ...publishedOn(day, clock),
    hits: 90 + ((index * 1277) % 5_200),
    oldPraises: (index * 13) % 57,
    isPinned,
  }))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/** Every article of the self-media accounts, newest first. Authors add to it and delete; lists must ask it anew each time. */
export const selfMediaArticles: readonly SelfMediaArticle[] = articles;

/** What the service puts before all its readers. */
export const selfMediaStories = selfMediaArticles.filter(({ id }) => id < FIRST_ID + stories.length);

const byId = new Map(articles.map((article) => [String(article.id), article]));
let lastId = 349_000;

export const findSelfMediaArticle = (id: unknown) => byId.get(String(id));

type Submitted = Pick<SelfMediaArticle, 'author' | 'channelID' | 'title' | 'body' | 'picture'>;

/** Puts an author's new article before all others. */
export function publishArticle(submitted: Submitted): SelfMediaArticle {
  const updateTime = now();
  const article = {
    ...submitted,
    id: ++lastId,
    summary: htmlText(submitted.body).slice(0, 60),
    pictures: submitted.picture ? [submitted.picture] : [],
    time: updateTime.slice(11),
    updateTime,
    hits: 0,
    oldPraises: 0,
    isPinned: false,
  };
  articles.unshift(article);
  byId.set(String(article.id), article);
  return article;
}

export function deleteArticle({ id }: SelfMediaArticle): void {
  byId.delete(String(id));
  articles.splice(articles.findIndex((article) => article.id === id), 1);
}
