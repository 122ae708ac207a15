import type { NewsItem } from '@/components/feed/pressRow';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { CategoryItem } from '@/services/links/navigateLink';

import type { NewsListScreen } from './newsListPage';
import { pictureRows } from './newsRows';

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

export const openArticle = ({ id }: Pick<NewsItem, 'id'>): void =>
  HttpUtils.navigate('NewsContentPage2', { data: { id } });

/** Opens a row of a section's news; resources on offer stand among the articles. */
export function openSectionNews(row: NewsItem, pid?: unknown): void {
  const { id, type } = row;
  if (type !== 'fyszy') {
    openArticle(row);
    return;
  }
  // Non-ferrous scrap has no export to WeChat.
  const look = pid === SCRAP_NON_FERROUS && { isHidden: true };
  HttpUtils.navigate('AuctionDetailPage', { id, type, ...look });
}

/** The news behind an entry of a section's menu; other lists of sections start from this one. */
export const sectionNews = ({ id, pid, pName, keyword }: CategoryItem): NewsListScreen<NewsItem> => ({
  title: pName,
  action: initActionByPid(pid),
  fields: { id, keyword },
  ...pictureRows,
  onPress: (row) => openSectionNews(row, pid),
});
