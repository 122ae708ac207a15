import type { DisposalLotSummary } from '@/services/lots/lotSummary';

import type { ChoiceEntry } from './choices';

export type SubscriptionRow = { id?: string | number; title: string };

export type DisposalSubscription = {
  labelData?: ChoiceEntry[] | null;
  industryTypeData?: ChoiceEntry[] | null;
  regionData?: ChoiceEntry[] | null;
  keyword?: string | null;
  /** Whether the phone tells of new listings. */
  push?: boolean;
};

/** The listings that fit what the user has subscribed to. */
export type FeedPage = { count: number; data: DisposalLotSummary[] };
