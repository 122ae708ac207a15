import { NewsItemView } from '@/components/feed/NewsItemView';
import { LineView } from '@/components/lines/LineView';
import type { NewsListHost } from '@/components/newsList/NewsList';
import type { RowStyle } from '@/components/newsList/newsRows';
import { wasRead } from '@/services/CommonUtils';
import { shareArticle } from '@/services/sharing/shareArticle';

import { SupplyRow } from './SupplyRow';

/** With the subject of each row, and without marks. */
export const taggedRows: RowStyle = {
  separatorMarginLeft: 10,
  renderRow: ({ text, channelName, hits, time, defaultPicUrl }) => (
    <>
      <LineView height={1} color="#f1f1f1" />
      <NewsItemView title={text} tag={channelName} hits={hits} time={time} img={defaultPicUrl} />
    </>
  ),
};

/** Goods with a description and a button to share; what was read is grey. */
export const supplyRows = ({ requests }: NewsListHost): RowStyle => ({
  separatorView: () => null,
  renderRow: (item, { ids }) => (
    <SupplyRow item={item} isRead={wasRead(ids, item.id)} onShare={() => shareArticle(requests, item.id)} />
  ),
});
