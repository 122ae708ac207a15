import { Image } from 'react-native';

import pigIron from '@imgs/news/pig_iron.png';
import { newsListPage } from '@/components/newsList/newsListPage';
import { sectionNews } from '@/components/newsList/sectionNews';
import type { CategoryItem } from '@/services/links/navigateLink';
import { PIG_IRON } from '@/services/quotes/sections';
import { globals } from '@/base/globals';

function PigIronBanner() {
  const width = globals.__ScreenWidth__;
  return <Image source={pigIron} style={{ width, height: (width * 502) / 1500 }} />;
}

/** The news of one channel of a section. */
export default newsListPage((item: CategoryItem) => ({
  ...sectionNews(item),
  headerView: item.pid === PIG_IRON ? () => <PigIronBanner /> : undefined,
}));
