/*
 * Shows an account its favourites and its visits, and deletes from both. Either list is paged
 * before its records become rows, and the favoriteID of a row is the record's id, which the app
 * sends back to delete it. The account is asserted to exist, which rests on the loggedIn wrapper.
 */
import type { FavoriteItem } from '../../src/pages/account/QuanFavoritePage';
import type { HistoryItem } from '../../src/pages/account/QuanHistoryPag';
import { accountOf } from '../users/accounts';
import { type Actions, loggedIn } from '../action';
import { findGoodsSource } from '../data/goodsSources';
import { findPaidArticle } from '../data/paidArticles';
import { pageOf } from '../requests/paging';
import { favourites, visits } from '../users/savedItems';

export const savedItemActions: Actions = {
  'business/queryCorpFavorite.do': loggedIn((body, session): FavoriteItem[] =>
    pageOf(favourites.of(accountOf(session)!), body).map((saved) => ({
      favoriteID: saved.recordId,
      generalID: saved.id,
      favoriteType: saved.favoriteType,
      status: saved.isTakenDown || (saved.kind === 'goods' && !findGoodsSource(saved.id)) ? 0 : 1,
      title: saved.title,
      updateTime: saved.time,
    })),
  ),

  'business/history.do': loggedIn((body, session): HistoryItem[] =>
    pageOf(visits.of(accountOf(session)!), body).map((saved) => ({
      favoriteID: saved.recordId,
      articleID: saved.id,
      favoriteType: saved.favoriteType,
      type: saved.type,
      title: saved.title,
      hitTime: saved.time,
    })),
  ),

  'business/deleteFavorites.do': loggedIn(({ ids }, session) => {
    const account = accountOf(session)!;
    // "12,15" becomes two ids; a missing value becomes one empty id.
    const records = String(ids ?? '').split(',');
    // The request doesn't say which list its ids come from, so both are given them.
    for (const list of [favourites, visits]) list.deleteRecords(records, account);
    return '删除成功';
  }),

  'articlePayment/articleIsPay.do': ({ articleId }) => ({ isVIP: findPaidArticle(articleId) !== undefined }),
};
