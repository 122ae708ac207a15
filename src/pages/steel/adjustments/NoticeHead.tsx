import { AdPicture } from '@/components/ads/AdPicture';
import { HotWords } from '@/components/newsList/HotWords';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import type { NoticeAd } from './notices';

type Props = {
  hotWords: readonly string[];
  ad: NoticeAd | null;
  navigation: ScreenNavigation;
  onWord(word: string): void;
};

const AD_SHAPE = 346 / 1080;

/** Stands above a list of notices: words to search for with one tap, and an ad. */
export function NoticeHead({ hotWords, ad, navigation, onWord }: Props) {
  const width = globals.__ScreenWidth__;
  return (
    <>
      <HotWords words={hotWords} onWord={onWord} />
      <AdPicture testID="notice-ad" ad={ad} screen={{ props: { navigation } }} style={{ width, height: width * AD_SHAPE }} />
    </>
  );
}
