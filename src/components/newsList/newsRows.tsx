import { FeedItemRow } from '@/components/feed/FeedItemRow';
import { NewsItemView } from '@/components/feed/NewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { TimelineNewsRowView } from '@/components/feed/TimelineNewsRowView';
import { wasRead } from '@/services/CommonUtils';
import { shareArticle } from '@/services/sharing/shareArticle';

import type { NewsListHost, NewsListKind } from './NewsList';

/** How a list draws its rows. */
export type RowStyle = Pick<NewsListKind<NewsItem>, 'renderRow' | 'separatorMarginLeft' | 'separatorView'>;

/** A picture at the right; what was read is grey. */
export const pictureRows: RowStyle = {
  separatorMarginLeft: 10,
  renderRow: (row, { ids }) => (
    <NewsItemView
      title={row.text}
      hits={row.hits}
      time={row.time}
      img={row.defaultPicUrl}
      isRead={wasRead(ids, row.id)}
    />
  ),
};

/** The same for lists that don't mark what was read. */
export const unmarkedRows: RowStyle = {
  ...pictureRows,
  renderRow: (row, look) => pictureRows.renderRow(row, { ...look, ids: [] }),
};

/** On a timeline, with a picture at the right and no marks. */
export const timelineRows: RowStyle = {
  separatorView: () => null,
  renderRow: (row, { index }) => (
    <TimelineNewsRowView title={row.text} time={row.time} img={row.defaultPicUrl} isFirst={index === 0} />
  ),
};

/** On a timeline, with a button to share; these rows know themselves what a tap opens. */
export const feedRows = (screen: NewsListHost): RowStyle => ({
  separatorView: () => null,
  renderRow: (item, { index, ids }) => (
    <FeedItemRow
      {...{ item, index, ids }}
      context={screen}
      goShare={({ id }) => shareArticle(screen.requests, id)}
    />
  ),
});
