import type { Figure } from '@/services/futures/numbers';

/** How far a price in the market stands from that of its futures. */
export type BasisRow = {
  id?: number | string | null;
  name?: string | null;
  productPrice?: Figure;
  futuresPrice?: Figure;
  basisDiff?: Figure;
  /** By these a price is known to have changed since it was last shown. */
  symbol?: string | null;
  trade?: Figure;
  last?: Figure;
};

export type BasisNav = { nav?: { text: string; value: string }[] | null; list?: BasisRow[] | null };

export type BasisHistoryRow = [date: string, productPrice: Figure, futuresPrice: Figure, basisDiff: Figure];
