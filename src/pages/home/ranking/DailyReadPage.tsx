import { newsListPage } from '@/components/newsList/newsListPage';
import { whiteBar } from '@/services/Utils';

import { itemList } from './itemList';

/** What the service has picked for the user to read. */
export default newsListPage(() => ({
  title: '专属资讯',
  bar: whiteBar,
  ...itemList('index/mustReadList.do'),
}));
