import { published } from '../calendar';
import type { ArticleText } from './article';
import { industryArticles } from './industry';
import { marketArticles } from './market';
import { millArticles } from './mills';
import { priceReports } from './priceReports';
import { serviceArticles } from './service';

export { CHANNELS } from './article';

export type Article = ArticleText & {
  /** As lists show it: a time of day for today's, else the date. */
  time: string;
  /** Date and time. */
  updateTime: string;
  /** How often it was opened; goes up while the server runs. */
  hits: number;
};

const texts = [...priceReports, ...millArticles, ...marketArticles, ...industryArticles, ...serviceArticles];

/** Every news article, newest first. */
export const articles: Article[] = texts
  .map((article) => ({
    ...article,
    ...published(article.day, article.clock),
    hits: 180 + ((article.id * 7919) % 4200),
  }))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

const byId = new Map(articles.map((article) => [String(article.id), article]));

export function findArticle(id: unknown): Article | undefined {
  return byId.get(String(id));
}
