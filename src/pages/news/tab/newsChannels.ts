import { type Category, soundCategories } from '@/components/filters/CategoryColumn';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

type Id = number | string;

/** A channel of the news tab with its categories. */
export type NewsChannel = {
  id: Id;
  text: string;
  /** Words to search for by a tap, with commas between them. */
  words?: string | null;
  /** Whether its news can be searched. */
  search?: boolean | null;
  list?: Category[] | null;
};

export type NewsNavigation = { show?: NewsChannel[] | null; more?: NewsChannel[] | null; roleName?: string | null };

export type TabNews = {
  id: Id;
  title: string;
  time?: string | null;
  hasRight?: boolean | null;
  /** What the list of its category is asked for by, beside the category. */
  vid?: Id;
  categoryID?: Id;
  categoryName?: string | null;
};

/** The channels of a reply that can be shown. */
export const shownChannels = (reply?: NewsNavigation | null): NewsChannel[] =>
  listOf<NewsChannel>(reply?.show)
    .filter(({ id }) => id)
    .map((channel) => ({ ...channel, list: soundCategories(channel.list) }));

const PALETTE = [
  '#D9534F', '#2780DA', '#2E9E5B', '#E08A00', '#8E44AD', '#009688',
  '#C2185B', '#5D6D1E', '#3F51B5', '#A0522D', '#00838F', '#6A1B9A',
];

const randomColor = () => `#${Math.floor(Math.random() * 0x1000000).toString(16).padStart(6, '0')}`;

/** The colour of a category, the same wherever its name stands. */
export function categoryColor(name: string): string {
  const colors = globals.categoryNewsColors;
  colors[name] ??= PALETTE[Object.keys(colors).length] ?? randomColor();
  return colors[name];
}
