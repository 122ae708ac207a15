import { labelledOf, listOf } from '@/services/http/paging';

export type RollingCategory = { text: string; values?: { text: string; value: string }[] | null };

/** Gives the categories of the news around the clock in groups; the first one counts. */
export const ROLLING_NEWS_CATEGORIES = 'index/indexNav7Ride24.do';

/** Told the value of the category that was chosen in the picker. */
export const CATEGORY_SELECT = 'CATEGORY_SELECT';

export function categoriesOf(reply: unknown): RollingCategory[] {
  const [group] = listOf<{ values?: unknown }>(reply);
  return labelledOf<RollingCategory>(group?.values);
}
