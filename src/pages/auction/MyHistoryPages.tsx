import { ListingRow } from '@/components/lots/ListingRow';
import { newsListPage } from '@/components/newsList/newsListPage';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';

/** The listings that the user has looked at, the latest first. */
export default newsListPage<DisposalLotSummary, { title?: string | null }>(({ title }) => ({
  title: title || '浏览记录',
  action: 'disposalNew/history.do',
  hasOwnPageSize: true,
  separatorMarginLeft: 10,
  renderRow: (row) => <ListingRow row={row} />,
}));
