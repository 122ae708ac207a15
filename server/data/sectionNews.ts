import { allArticles, type Article } from './articles';
import { findChannel } from './commodities';
import { channelIcons } from './home/channelIcons';
import { menu } from './home/menu';

/** The subjects of each section's news, beside the one that has its name. */
const SUBJECTS: Record<string, string[]> = {
  21: ['钢厂', '政策', '企业', '国际', '设备'],
  7: ['有色'],
  20: ['有色'],
  484: ['废不锈钢'],
  486: ['不锈钢'],
};

/** The news of one section of the trade; all news where nobody knows the section. */
export function newsOfSection(pid: unknown): readonly Article[] {
  const section = findChannel(pid);
  if (!section) return allArticles;
  const subjects = [section.name, ...(SUBJECTS[section.id] ?? [])];
  return allArticles.filter(({ channel }) => subjects.includes(channel));
}

/** The section that an entry of a menu belongs to. */
export const sectionOfEntry = (id: unknown) =>
  [...menu, ...[...channelIcons.values()].flat()].find((entry) => String(entry.id) === String(id))?.pid;

/** Categories of news have ids of their own, one for each subject. */
const CATEGORY_IDS = 7100;
const categories = [...new Set(allArticles.map(({ channel }) => channel))];

export type Category = { id: number; title: string };

export const categoryOf = ({ channel }: Article): Category => ({
  id: CATEGORY_IDS + categories.indexOf(channel),
  title: channel,
});

export const newsOfCategory = (id: unknown) =>
  allArticles.filter((article) => String(categoryOf(article).id) === String(id));
