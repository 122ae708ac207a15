/*
 * Follows one paid article from being read, through the history, to its deletion there, using the
 * actions of both modules with one session.
 */
import type { HistoryItem } from '../../src/pages/account/QuanHistoryPag';
import { paidArticles } from '../data/paidArticles';
import type { Session } from '../http/session';
import { openTestAccount } from '../users/accounts';
import { paidArticleActions } from './paidArticles';
import { savedItemActions } from './savedItems';

test('a paid article that was read is in the history, until it is deleted there', () => {
  const session: Session = { id: 'saved', accountId: openTestAccount('trial').id };
  // A large page, so that the article can't hide on a second one.
  const history = () => savedItemActions['business/history.do']({ pageSize: 100 }, session) as HistoryItem[];
  const [{ id, title }] = paidArticles;
  const read = () => paidArticleActions['articlePayment/getNews.do']({ id }, session);
  read();
  const [{ favoriteID, ...latest }] = history();
  expect(latest).toMatchObject({ articleID: id, title, type: 'article' });
  // The list on show, whose row is deleted, is older than the last visit.
  read();
  // The id is that of the first visit, though the article has been read again since; no row of it
  // may remain.
  savedItemActions['business/deleteFavorites.do']({ ids: String(favoriteID) }, session);
  expect(history().filter(({ articleID }) => articleID === id)).toEqual([]);
});
