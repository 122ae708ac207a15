import type { SavedItem, SavedKind } from '../users/savedItems';
import { articles } from './articles';
import { goodsSources } from './goodsSources';
import { feed } from './home/feed';
import { lots } from './lots';
import { metalOffers } from './metalOffers';
import { paidArticles } from './paidArticles';
import { selfMediaArticles } from './selfMedia';

type Named = { id: number | string; title: string };

const as = (kind: SavedKind, things: readonly Named[]): SavedItem[] =>
  things.map(({ id, title }) => ({ kind, id, title }));

const named = ({ id, text }: { id: number | string; text?: string | null }): Named => ({ id, title: text ?? '' });

/** The newest article and the service's own ones are left to be found. */
const news = as('article', articles.slice(1).filter(({ channel, membersOnly }) => channel !== '企业' && !membersOnly));

const looked = [
  ...as('zelvohao', selfMediaArticles.slice(2, 7)),
  ...as('article', paidArticles.slice(0, 2)),
  ...as('disposal', feed.filter(({ type }) => type === 'zichan').map(named)),
];

const offered = [
  ...as('goods', goodsSources.slice(0, 5).map(({ id, company, content }) => ({ id, title: `${company.shortName}：${content}` }))),
  ...as('metals', metalOffers.map(named)),
];

/** The others one by one between the news, so that each page has some of every kind. */
const mixed = (others: readonly SavedItem[]) =>
  news.flatMap((item, index) => (index % 2 === 0 && others[index / 2] ? [item, others[index / 2]] : [item]));

export const usualVisits: readonly SavedItem[] = mixed(looked);

/** One of the offers is gone by now. */
export const usualFavourites: readonly SavedItem[] = mixed([...offered, ...looked.slice(0, 6)]).map((item) => ({
  ...item,
  isTakenDown: item.id === offered[1].id,
}));

/** More than a page of them. */
export const usualFavouriteLots: readonly SavedItem[] = as('lot', lots.filter((_, index) => index % 11 === 7));
