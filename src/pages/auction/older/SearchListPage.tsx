import type { ReactNode } from 'react';

import { OldDisposalRowView } from '@/components/lots/OldDisposalRowView';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import type { ReadIds } from '@/services/storage/readMarks';

import { type OlderList, OlderListPage } from './OlderListPage';

/** The notices of the older disposal board that hold a search text. */
export default class SearchListPage extends OlderListPage<OldDisposalRow> {
  protected readonly list: OlderList = {
    title: this.params.keyword || '资产搜索',
    menus: ['disposal/queryDisposaltype.do', { type: '搜索' }],
    rows: ['disposal/queryNewDisposal.do'],
  };

  protected renderRow(row: OldDisposalRow, ids?: ReadIds): ReactNode {
    return <OldDisposalRowView row={row} ids={ids} deadlineLabel="拍卖时间：" />;
  }
}
