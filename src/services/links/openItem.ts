import { HttpUtils } from '@/services/http/HttpUtils';
import type { RouteName } from '@/base/navigationTypes';

type ItemId = string | number;
type Target = { route: RouteName; data: (id: ItemId) => object };

const lot = (type: string, route: RouteName = 'AuctionDetailPages'): Target => ({
  route,
  data: (id) => ({ id, type }),
});

/** Every type of item that feeds, pushes and other apps name, with the screen that shows it. */
const TARGETS = {
  news: { route: 'NewsContentPage2', data: (id) => ({ data: { id } }) },
  zvhNew: {
    route: 'NewsContentPage',
    data: (id) => ({ data: { id }, isFromBusiness: 'zelvo' }),
  },
  zichan: { route: 'AuctionDetailPage', data: (id) => ({ id }) },
  fyszy: lot('fyszy', 'AuctionDetailPage'),
  sell: { route: 'ResourceDetailPage', data: (id) => ({ id }) },
  dis_auction: lot('auction', 'AuctionDetailPages2'),
  dis_dispose: lot('dispose'),
  dis_sell: lot('sell'),
  dis_buy: lot('buy'),
} satisfies Record<string, Target>;

type ItemType = keyof typeof TARGETS;
type Vocabulary = Partial<Record<string, ItemType>>;

const words = (...types: ItemType[]): Vocabulary =>
  Object.fromEntries(types.map((type) => [type, type]));

const everywhere = words('news', 'zvhNew', 'zichan');
const lists = { ...everywhere, ...words('sell', 'dis_auction', 'dis_dispose', 'dis_sell', 'dis_buy') };

/** Which words each source uses. Push messages have names of their own for two kinds of lots. */
const VOCABULARIES = {
  push: {
    ...everywhere,
    ...words('sell', 'dis_sell', 'dis_buy'),
    dis_news: 'dis_auction',
    dis_disposal: 'dis_dispose',
  },
  /** Links from other apps. */
  jump: lists,
  /** The shared feed rows. */
  feed: { ...everywhere, ...words('fyszy') },
  /** Lists that mix articles with resources and lots: inbox, recommendations, hot ranking. */
  mixed: lists,
} satisfies Record<string, Vocabulary>;

type ItemSource = keyof typeof VOCABULARIES;

/**
 * Opens the screen of an item and answers whether its source knows such a type.
 * `extra` joins the data that the screen gets.
 */
export function openItem(
  type: string,
  id: ItemId,
  vocabulary: ItemSource,
  extra?: object,
): boolean {
  const known: Vocabulary = VOCABULARIES[vocabulary];
  const item = Object.hasOwn(known, type) ? known[type] : undefined;
  if (!item) return false;
  const { route, data } = TARGETS[item];
  HttpUtils.navigate(route, { ...data(id), ...extra });
  return true;
}
