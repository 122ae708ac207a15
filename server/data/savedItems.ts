import type { SavedItem, SavedKind } from '../savedItems';
import { articles } from './articles';
import { feed } from './home/feed';

/** Which rows of the feed are which kind of thing. */
const KINDS: Record<string, SavedKind> = { zvhNew: 'zelvohao', zichan: 'disposal', sell: 'goods' };

/** The newest article and the service's own ones are left to be found. */
const known = articles.slice(1).filter(({ channel, membersOnly }) => channel !== '企业' && !membersOnly);
const news: SavedItem[] = known.map(({ id, title }) => ({ kind: 'article', id, title }));
const others: SavedItem[] = feed
  .filter(({ type }) => Object.hasOwn(KINDS, type))
  .map(({ type, id, text }) => ({ kind: KINDS[type], id, title: text }));

/** Two articles between any two other things. */
const mixed = news.flatMap((item, index) => (index % 2 && others[index >> 1] ? [item, others[index >> 1]] : [item]));

export const usualVisits: readonly SavedItem[] = mixed;

const liked = [...mixed].reverse();
/** One of the offers is gone by now. */
const goneOffer = liked.find(({ kind }) => kind === 'goods');
export const usualFavourites: readonly SavedItem[] = liked.map((item) => ({
  ...item,
  isTakenDown: item === goneOffer,
}));
