import type { ReactNode } from 'react';

import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { type ChannelLists, openDataSeries } from '@/services/quotes/dataSeries';
import { BasePage } from '@/base/BasePage';

import { DataGrid } from './components/DataGrid';
import type { DataGroup } from './dataGroup';

type Params = ChannelLists & { title?: string; mvnId?: number | string };

/** All series of a group on a product's channel; who may not open them is offered the membership. */
export default class ProductDataListPage extends BasePage {
  private readonly params: Params = getParams(this);

  render(): ReactNode {
    const { title, mvnId } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title }}>
        <DataGrid
          query={{ mvnIds: mvnId }}
          pick={(groups) => listOf<DataGroup>(groups)[0]?.list}
          onPress={(card) => openDataSeries(card, this.params)}
        />
      </ScreenFrame>
    );
  }
}
