import type { RollingCategory } from '../../../src/pages/home/product/rollingCategories';
import { allArticles, type Article } from '../articles';

/** The categories of the news around the clock, and the subjects that belong to each. */
const CATEGORIES: Record<string, string[]> = {
  废钢: ['废钢', '钢厂', '企业'],
  钢材: ['建筑钢材', '板材', '钢坯'],
  炉料: ['铁矿石', '煤焦', '生铁'],
  铁合金: ['铁合金', '小金属'],
  有色: ['基本金属', '废有色', '贵金属'],
  不锈钢: ['不锈钢', '废不锈钢'],
  宏观: ['政策', '国际', '期货'],
  财经日历: [],
};

export const rollingCategories: RollingCategory[] = Object.entries(CATEGORIES).map(([text, subjects]) => ({
  text,
  values: subjects.map((subject) => ({ text: subject, value: subject })),
}));

/** Takes a category as well as one subject of it; without either, all news. */
export function rollingNews(category: unknown): readonly Article[] {
  if (!category) return allArticles;
  const subjects = Object.hasOwn(CATEGORIES, String(category)) ? CATEGORIES[String(category)] : [category];
  return allArticles.filter(({ channel }) => subjects.includes(channel));
}
