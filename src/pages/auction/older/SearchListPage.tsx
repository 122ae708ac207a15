import type { ReactNode } from 'react';

import type { ReadIds } from '@/services/storage/readMarks';

import { OldDisposalRowView } from './OldDisposalRowView';
import { type OlderList, OlderListPage } from './OlderListPage';
import type { OldDisposalRow } from './olderLists';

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
