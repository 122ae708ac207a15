import type { Category } from '@/components/filters/CategoryColumn';
import { listOf } from '@/services/http/paging';
import type { PolicyItem } from '@/services/links/openPolicy';

/** An article of the data hub. */
export type PolicyArticleRow = PolicyItem & { categoryName?: string | null };

type PolicyCategory = { categoryID: Category['id']; categoryName: string };

/** The categories of each channel, some of them in named groups. */
export type PolicyNavigation = Record<string, PolicyCategory[] | Record<string, PolicyCategory[]>>;

/** What the filter bar offers: one category, or a group of them. */
export type PolicyFilter = { label: string; categories: Category[]; isGroup: boolean };

const soundCategories = (value: unknown): Category[] =>
  listOf<PolicyCategory>(value)
    .filter(({ categoryID, categoryName }) => categoryName && categoryID !== undefined && categoryID !== null)
    .map(({ categoryID, categoryName }) => ({ id: categoryID, title: categoryName }));

/** The filters of the channel at that place in the order of the reply; nothing can be chosen of an empty group. */
export function filtersOf(navigation: PolicyNavigation | null, place: number): PolicyFilter[] {
  const channel = Object.values(navigation ?? {})[place];
  if (Array.isArray(channel)) {
    return soundCategories(channel).map((category) => ({ label: category.title, categories: [category], isGroup: false }));
  }
  return Object.entries(channel ?? {})
    .map(([label, group]) => ({ label, categories: soundCategories(group), isGroup: true }))
    .filter(({ categories }) => categories.length);
}
