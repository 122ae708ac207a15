import type { ComponentType, ReactNode } from 'react';

import type { NewsListHost, NewsListKind, SearchNews } from '@/components/newsList/NewsList';
import type { CategoryItem } from '@/services/links/navigateLink';

/** What the search bars of the sections' news get; the list is what they surround. */
export type SearchBarProps = Pick<NewsListHost, 'requests'> & {
  /** The entry of the menu that the list belongs to. */
  item: CategoryItem;
  search: SearchNews;
  reply?: any;
  children: ReactNode;
};

/** Puts a list into such a bar. */
export const within =
  (Bar: ComponentType<SearchBarProps>, item: CategoryItem, { requests }: NewsListHost): NewsListKind<any>['renderSearch'] =>
  (search, list, reply) => <Bar {...{ item, requests, search, reply }}>{list}</Bar>;
