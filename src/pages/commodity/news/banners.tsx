import type { ReactNode } from 'react';

import { SlotAd } from '@/components/ads/SlotAd';
import type { NewsListHost } from '@/components/newsList/NewsList';
import type { CategoryItem } from '@/services/links/navigateLink';
import { globals } from '@/base/globals';

/** The entries whose news have an ad on top: section, entry and the ad's place. */
const BANNERS = [
  [518, 218, 1322],
  [518, 214, 1325],
  [518, 210, 1335],
  [484, 70, 1338],
];

/** The header of a list with an ad. */
export function bannerOf({ pid, id }: CategoryItem, screen: NewsListHost): (() => ReactNode) | undefined {
  const banner = BANNERS.find(([section, entry]) => section === pid && entry === id);
  if (!banner) return undefined;
  const width = globals.__ScreenWidth__;
  const style = { width, height: (width * 240) / 750 };
  return () => <SlotAd slot={banner[2]} screen={screen} style={style} activeOpacity={0.7} />;
}
