import type { ReactNode } from 'react';

import { QueryList } from '@/components/list/QueryList';
import { OldDisposalRowView } from '@/components/lots/OldDisposalRowView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type Params = {
  /** The name of the subscription or of the company. */
  title?: string;
  id?: string | number;
  /** "company" for the notices of a company in place of those of a subscription. */
  type?: string;
};

type State = { ids?: ReadIds };

/** The notices of the older disposal board that one subscription finds, or that one company has published. */
export default class SubscribeListPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = {};

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  render(): ReactNode {
    const { title = '我的订阅', id, type } = this.params;
    const list =
      type === 'company'
        ? { action: 'disposal/queryNewDisposal.do', query: { evaluation: title, id } }
        : { action: 'disposal/queryMyDisposalNews.do', query: { id } };
    return (
      <ScreenFrame screen={this} bar={{ title, barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}>
        <QueryList<OldDisposalRow>
          {...list}
          hasOwnPageSize
          separatorMarginLeft={10}
          renderItem={(row) => (
            <OldDisposalRowView
              row={{ ...row, city: row.city || '无地区', time: row.time || '无发布时间' }}
              ids={this.state.ids}
              deadlineLabel="拍卖时间："
            />
          )}
        />
      </ScreenFrame>
    );
  }
}
