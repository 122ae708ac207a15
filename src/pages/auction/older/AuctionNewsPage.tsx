import type { ReactNode } from 'react';

import { OldDisposalRowView } from '@/components/lots/OldDisposalRowView';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import type { ReadIds } from '@/services/storage/readMarks';

import { type OlderList, OlderListPage } from './OlderListPage';

/** The notices of this kind are shown by their pictures. */
const GOODS = '物资处理';

/** The notices of one kind on the older disposal board, such as tenders or demolitions. */
export default class AuctionNewsPage extends OlderListPage<OldDisposalRow> {
  private readonly type = this.params.title || GOODS;

  protected readonly list: OlderList = {
    title: this.type,
    menus: ['disposal/queryDisposaltype.do', { type: this.type }],
    rows: ['disposal/queryNewDisposal.do', { type: this.type }],
    searchedAs: 'new',
  };

  protected renderRow(row: OldDisposalRow, ids?: ReadIds): ReactNode {
    return <OldDisposalRowView row={row} ids={ids} readColor="#9DA1A2" hasPicture={this.type === GOODS} />;
  }
}
