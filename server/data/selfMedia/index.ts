import { picture } from '../../pictures';
import { monthAndDay, now, published } from '../calendar';
import { findProduct } from '../commodities';
import { quoteOf } from '../prices';
import { type Author, type DiaryAuthor, diaryAuthors } from './authors';
import { articleChannels } from './channels';
import { type Story, stories } from './stories';

export { addAuthor, type Author, authorOfCorp, authors, findAuthor } from './authors';
export { articleChannels, findArticleChannel } from './channels';

export type SelfMediaArticle = {
  id: number;
  author: Author;
  channelID: number | string;
  title: string;
  /** HTML, as the composer publishes it. */
  body: string;
  summary: string;
  picture: string;
  time: string;
  updateTime: string;
  hits: number;
  /** Praises that the sample data makes up. */
  oldPraises: number;
  isPinned: boolean;
};

const FIRST_ID = 340_001;
const DIARY_DAYS = 9;

const isPicture = (block: string) => block.startsWith('@origin/pictures/');

/** What the composer makes of an author's texts and pictures. */
function composed(blocks: string[]): string {
  const parts = blocks.map((block) => (isPicture(block) ? `<img src="${block}" width="100%">` : block));
  return `<br><p>${parts.map((part) => `${part}<br><br>`).join('')}</p>`;
}

const ADVICE = [
  '今天问价的多，真正下单的少，小单为主。',
  '车不好找，运费每吨涨了五元，账要重新算。',
  '有两家厂提前停收，送货前一定先打电话。',
  '场地出货积极，下午排队的车比上午多了一倍。',
];

/** An author's notes on a day at the market. */
function diary(author: DiaryAuthor, by: number, day: number): Story {
  const product = findProduct(author.productId)!;
  const { priceStr, uad } = quoteOf(product, day);
  const { city, grade, unit } = product;
  return {
    title: `${monthAndDay(day)}${city}${grade}收料笔记：${priceStr}${unit}，${uad}`,
    by,
    day,
    clock: `${12 + (by % 6)}:${10 + day * 4}`,
    cover: picture('yard', 70 + by * 10 + day),
    blocks: [
      `${city}${grade}今天${priceStr}${unit}，比上一个交易日${uad}。`,
      ADVICE[(by + day) % ADVICE.length],
      picture('lot', 70 + by * 10 + day),
      '以上是我个人的买卖记录，仅供同行参考。',
    ],
  };
}

const diaries = diaryAuthors.flatMap((author, by) => Array.from({ length: DIARY_DAYS }, (_, day) => diary(author, by, day)));

const articles: SelfMediaArticle[] = [...stories, ...diaries]
  .map(({ title, by, day, clock, cover, blocks, isPinned = false }, index) => ({
    id: FIRST_ID + index,
    author: diaryAuthors[by],
    channelID: articleChannels[by % articleChannels.length].channelID,
    title,
    body: composed(blocks),
    summary: blocks[0],
    picture: cover ?? '',
    ...published(day, clock),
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
    summary: submitted.body.replace(/<[^<>]*>/g, ' ').trim().slice(0, 60),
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
