/*
 * Serves the basis tables and their history, each subject to what the session may see.
 */
import type { BasisHistoryRow, BasisNav } from '../../src/pages/futures/basis';
import type { Actions } from '../action';
import { basisGroups, basisHistory, basisIn, productOfBasis } from '../data/futures/basis';
import { maySeeHistory, maySeePrice, needRight } from '../memberships/prices';
import { pageOf } from '../requests/paging';

export const futuresBasisActions: Actions = {
  'futures/basisDiffNav.do': ({ variety }, session): BasisNav => ({
    nav: basisGroups.map((text) => ({ text, value: text })),
    list: basisIn(variety, (product) => maySeePrice(product, session)),
  }),

  /** A page goes back from the newest day, and begins with its oldest one. */
  'futures/basisDiff.do': ({ id, ...page }, session): { list: BasisHistoryRow[] } => {
    const product = productOfBasis(id);
    needRight(!product || maySeeHistory(product, session), session);
    // With days 1 to 5 and pages of two, the reversed list starts 5, 4, and the first page comes
    // out as 4, 5; the second is 2, 3.
    return { list: pageOf(basisHistory(id).reverse(), page).reverse() };
  },
};
