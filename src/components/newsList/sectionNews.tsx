import { NewsItemView } from '@/components/feed/NewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { CategoryItem } from '@/services/links/navigateLink';

import type { NewsListScreen } from './newsListPage';

const ACTIONS: Record<number, string> = {
  2: 'index/newsBySteelBpc.do',
  3: 'index/newsBySteelBpc.do',
  7: 'index/newsByJbjs.do',
  8: 'index/newsByGjs.do',
  9: 'index/newsByVeraroda.do',
  11: 'index/newsByJianCai.do',
  20: 'index/newsByFys.do',
  21: 'index/forecastByDuvavav.do',
  484: 'index/newsByBxg.do',
  486: 'index/newsByBxg.do',
  501: 'index/newsBySteelBpc.do',
};

/** The action that lists a section's news. The server names sections by number, never by a text. */
export function initActionByPid(pid: unknown): string {
  return (typeof pid === 'number' && ACTIONS[pid]) || 'index/news.do';
}

const SCRAP_NON_FERROUS = 20;

/** Opens a row of a section's news; resources of non-ferrous scrap stand among the articles. */
export function openSectionNews({ id, type }: NewsItem, pid?: unknown): void {
  if (type === 'fyszy') {
    // That section has no export to WeChat.
    const look = pid === SCRAP_NON_FERROUS && { isHidden: true };
    HttpUtils.navigate('AuctionDetailPage', { id, type, ...look });
  } else {
    HttpUtils.navigate('NewsContentPage2', { data: { id } });
  }
}

/** The news behind an entry of a section's menu; other lists of sections start from this one. */
export const sectionNews = ({ id, pid, pName, keyword }: CategoryItem): NewsListScreen<NewsItem> => ({
  title: pName,
  action: initActionByPid(pid),
  fields: { id, keyword },
  separatorMarginLeft: 10,
  renderRow: (row, { ids }) => (
    <NewsItemView
      title={row.text}
      hits={row.hits}
      time={row.time}
      img={row.defaultPicUrl}
      isRead={ids.includes(row.id)}
    />
  ),
  onPress: (row) => openSectionNews(row, pid),
});
