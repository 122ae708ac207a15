import type { ReactNode } from 'react';

import { colors } from '@/components/colors';
import { QueryList } from '@/components/list/QueryList';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { BasePage } from '@/base/BasePage';
import type { ScreenProps } from '@/base/navigationTypes';

import { watchCompared } from '../comparison/comparedProducts';
import { PKBottomBar } from '../comparison/PKBottomBar';
import type { EquipmentCommodity, EquipmentMakerDetail } from '../equipment';
import { CommodityCard } from './CommodityCard';
import { MakerBand } from './MakerBand';

type Tab = { name: string; id: number | null };
type State = {
  maker: EquipmentMakerDetail;
  tabs: Tab[];
  tabIndex: number;
  /** The kind of machine that the list holds; null for all of them. */
  vid: number | null;
  noteIds: number[] | null;
};

const ALL: Tab = { name: '全部商品', id: null };

/** A maker with its machines. */
export default class EpCompanyPage extends BasePage<ScreenProps, State> {
  private readonly params: { corpID?: number; vid?: number; vName?: string } = getParams(this);

  state: State = { maker: {}, tabs: [], tabIndex: 0, vid: this.params.vid ?? null, noteIds: null };

  protected screenDidMount(): void {
    this.own(watchCompared((noteIds) => this.setState({ noteIds })));
    const { corpID } = this.params;
    this.requests.load<EquipmentMakerDetail | null>('equipment/brandDetail.do', { corpID }, this.show, {
      keepsContent: true,
    });
  }

  /** A kind that the maker doesn't make gives way to all machines. */
  private readonly show = (maker: EquipmentMakerDetail | null): void => {
    const { vName } = this.params;
    const kinds = listOf<Tab>(maker?.varietyNews);
    const tabs = kinds.length ? [ALL, ...kinds] : [];
    const found = vName ? tabs.findIndex(({ name }) => name === vName) : 0;
    const isMissing = tabs.length > 0 && found < 0;
    this.setState(({ vid }) => ({ maker: maker ?? {}, tabs, tabIndex: Math.max(found, 0), vid: isMissing ? null : vid }));
  };

  private readonly choose = (tabIndex: number): void => this.setState({ tabIndex, vid: this.state.tabs[tabIndex].id });

  render(): ReactNode {
    const { maker, tabs, tabIndex, vid, noteIds } = this.state;
    return (
      <ScreenFrame screen={this} style={{ backgroundColor: colors.page }}>
        <MakerBand {...maker} />
        {tabs.length > 0 && (
          <SegmentedBarView tabs={tabs} tabIndex={tabIndex} indicatorType="fixed" onChange={this.choose} />
        )}
        <QueryList<EquipmentCommodity>
          action="equipment/querySellGroupDetail.do"
          query={{ corpID: this.params.corpID, vid }}
          fetchingViewText="正在加载"
          fetchingViewHeight={240}
          separatorView={() => null}
          renderItem={(commodity) => (
            <CommodityCard
              {...commodity}
              noteIds={noteIds}
              onOpen={() => this.navigateWithHorizontal('EquipmentDetailPages', { noteId: commodity.id })}
            />
          )}
        />
        <PKBottomBar
          count={noteIds?.length}
          sms={maker.sms}
          callBack={(compared) => this.navigateWithHorizontal('PKEditorPage', compared)}
        />
      </ScreenFrame>
    );
  }
}
