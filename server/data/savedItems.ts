/*
 * Puts together the visits, favourites and favourite lots that count as usual, out of the
 * service's own data. Things of each kind are reduced to one common shape; news and other reading
 * go into both visits and favourites, offers into favourites alone. The lists stay grouped by kind
 * and are not sorted by time.
 */
import type { PastItem, SavedKind } from '../users/savedItems';
import { articles } from './articles';
import { goodsSources } from './goodsSources';
import { assetSales } from './home/feed';
import { lots } from './lots';
import { metalOffers } from './metalOffers';
import { paidArticles } from './paidArticles';
import { selfMediaArticles } from './selfMedia';

type Named = { id: number | string; title: string; updateTime: string };

/**
 * `since` is the time the thing itself was updated, as no separate time of saving exists here.
 */
const as = (kind: SavedKind, things: readonly Named[]): PastItem[] =>
  things.map(({ id, title, updateTime }) => ({ kind, id, title, since: updateTime }));

/**
 * For things that carry a `text` in place of a title; a missing one becomes an empty title.
 */
const named = ({ id, text, updateTime }: { id: number | string; text?: string | null; updateTime: string }): Named => ({
  id,
  title: text ?? '',
  updateTime,
});

/** The newest article and the service's own ones are left to be found. */
const news = as('article', articles.slice(1).filter(({ channel, membersOnly }) => channel !== '企业' && !membersOnly));

/**
 * Order matters: favourites take just the first six, which are the five self-media articles and
 * one paid article when that many exist.
 */
const looked = [
  ...as('zelvohao', selfMediaArticles.slice(2, 7)),
  ...as('article', paidArticles.slice(0, 2)),
  ...as('disposal', assetSales.map(named)),
];

/**
 * The second entry is the favourite marked as taken down, so at least two are needed. It is
 * matched by id alone, whatever the kind.
 */
const offered = [
  ...as('goods', goodsSources.slice(0, 5).map((source) => ({ ...source, title: `${source.company.shortName}：${source.content}` }))),
  ...as('metals', metalOffers.map(named)),
];

export const usualVisits: readonly PastItem[] = [...news, ...looked];

/** One of the offers is gone by now. */
export const usualFavourites: readonly PastItem[] = [...news, ...offered, ...looked.slice(0, 6)].map((item) => ({
  ...item,
  isTakenDown: item.id === offered[1].id,
}));

/** More than a page of them. */
export const usualFavouriteLots: readonly PastItem[] = as('lot', lots.filter((_, index) => index % 11 === 7));
