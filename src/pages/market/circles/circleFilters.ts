import type { QuanCircle } from '@/services/market/quanCircle';
import type { PostType } from '@/services/market/quanPost';

export const TYPE_NAMES: Record<PostType, string> = { sell: '供应', buy: '求购' };

export type Region = { province?: string; city?: string; area?: string };
export type ChosenCategory = { vid?: number | string; name?: string };

/** What narrows down the posts of a circle. */
export type CircleFilters = {
  type: PostType;
  region: Region;
  category: ChosenCategory;
  /** How prices run; without it the newest posts come first. */
  sortType?: 'desc' | 'asc';
};

export const NO_FILTERS: CircleFilters = { type: 'sell', region: {}, category: {} };

const ARROWS = { desc: '↓', asc: '↑' };

export const captionsOf = ({ type, region, category, sortType }: CircleFilters): string[] => [
  TYPE_NAMES[type],
  region.area ?? region.city ?? region.province ?? '供货地',
  category.name ?? '类别',
  `价格${sortType ? ARROWS[sortType] : ''}`,
];

export const queryOf = ({ quanID }: QuanCircle, { type, region, category: { vid }, sortType }: CircleFilters) => ({
  id: quanID,
  type,
  ...region,
  ...(vid !== undefined && { vid }),
  ...(sortType && { sort: 'price', sortType }),
});

/** The highest prices first, then the lowest, then none of both. */
export const nextSort = (sortType: CircleFilters['sortType']): CircleFilters['sortType'] =>
  ({ none: 'desc', desc: 'asc', asc: undefined } as const)[sortType ?? 'none'];
