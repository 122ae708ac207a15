import { allArticles, type Article, reportsOf } from './articles';
import { findChannel } from './commodities';
import type { ReportKind } from './articles/sectionReports';
import { channelIcons } from './home/channelIcons';
import { menu } from './home/menu';

/** The subjects of each section's news, beside the one that has its name. */
const SUBJECTS: Record<string, string[]> = {
  21: ['钢厂', '政策', '企业', '国际', '设备'],
  7: ['有色'],
  20: ['有色'],
  484: ['废不锈钢'],
  486: ['不锈钢'],
  501: ['铁矿石', '煤焦', '生铁'],
};

/** Channels of resources show the prices and news of the section that trades them. */
const TRADING: Record<number, number> = { 1000: 20, 2000: 486 };
export const tradingSection = (pid: number): number => TRADING[pid] ?? pid;

/** The news of one section of the trade; all news where nobody knows the section. */
export function newsOfSection(pid: unknown): readonly Article[] {
  const section = findChannel(tradingSection(Number(pid)));
  if (!section) return allArticles;
  const subjects = [section.name, ...(SUBJECTS[section.id] ?? [])];
  return allArticles.filter(({ channel }) => subjects.includes(channel));
}

/** What entries of menus are about, by how their link keys begin. */
const KINDS: [beginning: string, kind: ReportKind][] = [
  ['tiekuangshiByShop', 'makers'],
  ['tiekuangshiBySource', 'offers'],
  ['shihua', 'makers'],
  ['jiagebiao', 'tables'],
  ['huizong', 'tables'],
  ['diqu', 'cities'],
  ['duvavavtiaojia', 'cities'],
  ['newsCategorySolr', 'cities'],
  ['xianhuo', 'offers'],
  ['shichangBysuliao', 'cities'],
  ['dujiahuoyuan', 'offers'],
  ['fenxiyuce', 'outlooks'],
  ['zaoping', 'outlooks'],
  ['yanpan', 'outlooks'],
  ['touyanshuju', 'figures'],
  ['shuju', 'figures'],
  ['duvavavzhishu', 'figures'],
];

const entries = [...menu, ...[...channelIcons.values()].flat()];

/** The entry of a menu that has an id. */
export const entryOf = (id: unknown) => entries.find((entry) => String(entry.id) === String(id));

/** The section that an entry of a menu belongs to. */
export const sectionOfEntry = (id: unknown) => entryOf(id)?.pid;

export const linkKeyOf = (id: unknown) => entryOf(id)?.pURL;

/** The kind of report that an entry of a menu leads to, if it leads to one. */
export const reportKindOf = (id: unknown): ReportKind | undefined =>
  KINDS.find(([beginning]) => linkKeyOf(id)?.startsWith(beginning))?.[1];

/** The news behind an entry of a menu; those of the usual section where nobody knows the entry. */
export function newsOfEntry(id: unknown, usualSection?: unknown): readonly Article[] {
  const entry = entryOf(id);
  const section = entry ? tradingSection(entry.pid) : usualSection;
  const kind = reportKindOf(id);
  const reports = kind ? reportsOf(section, kind) : [];
  return reports.length ? reports : newsOfSection(section);
}

/** Categories of news have ids of their own, one for each subject. */
const CATEGORY_IDS = 7100;
const categories = [...new Set(allArticles.map(({ channel }) => channel))];

type Category = { id: number; title: string };

export const categoryOf = ({ channel }: Article): Category => ({
  id: CATEGORY_IDS + categories.indexOf(channel),
  title: channel,
});

export const newsOfCategory = (id: unknown) =>
  allArticles.filter((article) => String(categoryOf(article).id) === String(id));
