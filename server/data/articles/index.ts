import { hasCome, newestFirst, publishedOn } from '../calendar';
import type { ArticleText } from './article';
import { bulletins } from './bulletins';
import { futuresAnalyses } from './futures';
import { industryArticles } from './industry';
import { marketArticles } from './market';
import { millArticles } from './mills';
import { priceReports } from './priceReports';
import { rawMaterialReports } from './rawMaterials';
import { type ReportKind, sectionReports } from './sectionReports';
import { serviceArticles } from './service';

export type Article = ArticleText & {
  /** As lists show it: a time of day for today's, else the date. */
  time: string;
  /** Date and time. */
  updateTime: string;
  /** How often it was opened; goes up while the server runs. */
  hits: number;
};

/** Those whose time has come. */
const appeared = <Text extends ArticleText>(texts: readonly Text[]): (Text & Article)[] =>
  texts
    .filter(({ day, clock }) => hasCome(day, clock))
    .map((article) => ({
      ...article,
      ...publishedOn(article.day, article.clock),
      hits: 180 + ((article.id * 7919) % 4200),
    }));

/** What the service puts before all its readers. */
export const articles = newestFirst(
  appeared([...priceReports, ...millArticles, ...marketArticles, ...industryArticles, ...serviceArticles]),
);

/** Everything, with the daily news of the sections. */
export const allArticles = newestFirst([...articles, ...appeared([...bulletins, ...futuresAnalyses])]);

const reports = newestFirst(appeared([...sectionReports, ...rawMaterialReports]));

/** The reports of one kind that a section has. */
export const reportsOf = (section: unknown, kind: ReportKind): readonly Article[] =>
  reports.filter((report) => report.kind === kind && String(report.section) === String(section));

const byId = new Map([...allArticles, ...reports].map((article) => [String(article.id), article]));

export function findArticle(id: unknown): Article | undefined {
  return byId.get(String(id));
}
