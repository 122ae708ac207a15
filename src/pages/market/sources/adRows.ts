import type { AdRecord } from '@/services/ads/storedAds';
import type { GoodsSourcePost } from '@/services/market/goodsSource';

type AdRow = { ad: AdRecord };
export type SourceRow = GoodsSourcePost | AdRow;

export const isAdRow = (row: SourceRow): row is AdRow => 'ad' in row && Boolean(row.ad);

const POSTS_BETWEEN = 4;

/** Puts one ad before every fourth offer, as long as there are ads. */
export const withAds = (posts: readonly GoodsSourcePost[], ads: readonly AdRecord[]): SourceRow[] =>
  posts.flatMap((post, index): SourceRow[] => {
    const ad = index % POSTS_BETWEEN === 0 ? ads[index / POSTS_BETWEEN] : undefined;
    return ad ? [{ ad }, post] : [post];
  });
