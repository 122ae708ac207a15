import { published } from '../calendar';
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

const dated = <Text extends ArticleText>(article: Text): Text & Article => ({
  ...article,
  ...published(article.day, article.clock),
  hits: 180 + ((article.id * 7919) % 4200),
});

const newestFirst = <Some extends Article>(some: Some[]) =>
  some.sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/** What the service puts before all its readers. */
export const articles = newestFirst(
  [...priceReports, ...millArticles, ...marketArticles, ...industryArticles, ...serviceArticles].map(dated),
);

/** Everything, with the daily news of the sections. */
export const allArticles = newestFirst([...articles, ...[...bulletins, ...futuresAnalyses].map(dated)]);

const reports = newestFirst([...sectionReports, ...rawMaterialReports].map(dated));

/** The reports of one kind that a section has. */
export const reportsOf = (section: unknown, kind: ReportKind): readonly Article[] =>
  reports.filter((report) => report.kind === kind && String(report.section) === String(section));

const byId = new Map([...allArticles, ...reports].map((article) => [String(article.id), article]));

export function findArticle(id: unknown): Article | undefined {
  return byId.get(String(id));
}
