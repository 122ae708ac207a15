import type { BasisHistoryRow, BasisNav } from '../../src/pages/futures/basis';
import type { Actions } from '../action';
import { basisGroups, basisHistory, basisIn } from '../data/futures/basis';
import { pageOf } from '../requests/paging';

export const futuresBasisActions: Actions = {
  'futures/basisDiffNav.do': ({ variety }): BasisNav => ({
    nav: basisGroups.map((text) => ({ text, value: text })),
    list: basisIn(variety),
  }),

  /** A page goes back from the newest day, and begins with its oldest one. */
  'futures/basisDiff.do': ({ id, ...page }): { list: BasisHistoryRow[] } => ({
    list: pageOf(basisHistory(id).reverse(), page).reverse(),
  }),
};
