import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { asNumber } from '@/services/values/ids';
import type { RouteName } from '@/base/navigationTypes';

type Id = string | number;
type Target = [route: RouteName, data: object];

type SavedContent = { id: Id; title?: string | null; favoriteType?: number | null };

const GOODS = 6;

/** What the numbers of saved things stand for. Goods are named among the favourites only. */
const LABELS: Record<number, string> = { 1: '[供应]', 2: '[求购]', 3: '[资产处置]', 4: '[废有色资源]' };

export const labelOf = (favoriteType?: number | null): string => LABELS[favoriteType ?? 0] ?? '[其他]';

export const labelOfFavourite = (favoriteType?: number | null): string =>
  asNumber(favoriteType) === GOODS ? '[货源]' : labelOf(favoriteType);

export const isTakenDown = (item: { favoriteType?: number | null; status?: number | null }): boolean =>
  asNumber(item.favoriteType) === GOODS && asNumber(item.status) === 0;

/** The screen that shows a thing of that number; every other number is an article. */
export function targetOf({ id, title, favoriteType }: SavedContent): Target {
  switch (asNumber(favoriteType)) {
    case 1:
      return ['QuanDetailPage', { id, type: 'sell' }];
    case 2:
      return ['QuanDetailPage', { id, type: 'buy' }];
    case 3:
      return ['AuctionDetailPage', { id, type: 'new' }];
    case 4:
      return ['AuctionDetailPage', { id, type: 'fyszy' }];
    case GOODS:
      return ['ResourceDetailPage', { id, type: 'other' }];
    default:
      return ['NewsContentPage2', { data: { title, id } }];
  }
}

const ARTICLE = { route: 'NewsContentPage2' } as const;

const VISITED: Record<string, { route: RouteName; extra?: (id: Id) => object }> = {
  other: ARTICLE,
  article: ARTICLE,
  zelvohao: { route: 'NewsContentPage', extra: () => ({ isFromBusiness: 'zelvo' }) },
  disposal: { route: 'AuctionDetailPage', extra: (id) => ({ id }) },
};

/** The screen for something that was looked at, by the history's own words; all else goes by its number. */
export function targetOfVisit(type: string | null | undefined, content: SavedContent): Target {
  if (!type || !Object.hasOwn(VISITED, type)) return targetOf(content);
  const { route, extra } = VISITED[type];
  const { id, title } = content;
  return [route, { data: { title, id }, ...extra?.(id) }];
}

/** Finds the screen for something saved: paid articles have one of their own, whatever they are filed under. */
export function findTarget(
  requests: ScreenRequests,
  { id, title }: SavedContent,
  usual: Target,
  open: (...target: Target) => void,
): void {
  requests.send<{ isVIP?: boolean } | null>('articlePayment/articleIsPay.do', { articleId: id }, (reply) => {
    if (reply?.isVIP) open('VipNewsContentPage', { data: { title, id } });
    else open(...usual);
  });
}
