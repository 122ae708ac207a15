/*
 * Shows a maker's band, tabs for its kinds of machines, the list of its machines and the bar for
 * the comparison. The list drives the loading: its onFetch asks for a page of machines and, as
 * long as there is no maker in the state, for the maker too. The maker's reply builds the tabs and
 * may correct the vid that the page was opened with. A chosen tab changes vid, which is both the
 * list's question and a parameter of the request. The compared ids come in separately and go to
 * the cards and the bar.
 */
import { createRef, type ReactNode } from 'react';

import { colors } from '@/components/colors';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { type FetchPage, listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { watchCompared } from '../comparison/comparedProducts';
import { PKBottomBar } from '../comparison/PKBottomBar';
import type { EquipmentCommodity, EquipmentMakerDetail } from '../equipment';
import { CommodityCard } from './CommodityCard';
import { MakerBand } from './MakerBand';

type Tab = { name: string; id: number | null };
type State = {
  /** Nothing until it has loaded. */
  maker: EquipmentMakerDetail | null;
  /**
   * Empty while no kinds are known, which hides the bar; otherwise ALL comes first, so index 0
   * means all machines.
   */
  tabs: Tab[];
  tabIndex: number;
  /** The kind of machine that the list holds; null for all of them. */
  vid: number | null;
  /**
   * Null until watchCompared first reports.
   */
  noteIds: number[] | null;
};

const ALL: Tab = { name: '全部商品', id: null };

/** A maker with its machines. */
export default class EpCompanyPage extends BasePage<ScreenProps, State> {
  private readonly params: { corpID?: number; vid?: number; vName?: string } = getParams(this);

  /**
   * Reads params, so that field has to stay above this one: fields are set in the order in which
   * they are written.
   */
  state: State = { maker: null, tabs: [], tabIndex: 0, vid: this.params.vid ?? null, noteIds: null };

  private readonly list = createRef<ListHandle<EquipmentCommodity>>();

  protected screenDidMount(): void {
    this.own(watchCompared((noteIds) => this.setState({ noteIds })));
  }

  /**
   * The parameters come from a function, so vid is read from the state when they are asked for and
   * not once when the page is made.
   */
  private readonly fetchMachines = this.requests.pages('equipment/querySellGroupDetail.do', () => ({
    corpID: this.params.corpID,
    vid: this.state.vid,
  }));

  /** Whoever loads the machines anew also gets a maker that had failed to load. */
  private readonly fetch: FetchPage = (...request) => {
    // show stores {} for an empty reply. That counts as a maker here, so later pages don't ask for
    // it again.
    if (!this.state.maker) {
      const { corpID } = this.params;
      this.requests.load('equipment/brandDetail.do', { corpID }, this.show, { keepsContent: true });
    }
    this.fetchMachines(...request);
  };

  /** A kind that the maker doesn't make gives way to all machines. */
  private readonly show = (maker: EquipmentMakerDetail | null): void => {
    const { vName } = this.params;
    const kinds = listOf<Tab>(maker?.varietyNews);
    const tabs = kinds.length ? [ALL, ...kinds] : [];
    // With kinds A and B and the vName 'B', tabs is [ALL, A, B] and found is 2. An unknown name
    // gives -1, which becomes tab 0 with vid null. Without any kinds nothing counts as missing,
    // and vid stays as it was.
    const found = vName ? tabs.findIndex(({ name }) => name === vName) : 0;
    const isMissing = tabs.length > 0 && found < 0;
    this.setState(({ vid }) => ({ maker: maker ?? {}, tabs, tabIndex: Math.max(found, 0), vid: isMissing ? null : vid }));
  };

  private readonly choose = (tabIndex: number): void => {
    const { id: vid } = this.state.tabs[tabIndex];
    // A tap on the kind already shown leaves the list's question as it is, so the list has to be
    // scrolled up and refreshed by hand.
    if (vid === this.state.vid) {
      this.list.current?.scrollToTop(false);
      this.list.current?.refresh();
    }
    this.setState({ tabIndex, vid });
  };

  render(): ReactNode {
    const { maker, tabs, tabIndex, vid, noteIds } = this.state;
    return (
      <ScreenFrame screen={this} style={{ backgroundColor: colors.page }}>
        <MakerBand {...maker} />
        {tabs.length > 0 && (
          <SegmentedBarView tabs={tabs} tabIndex={tabIndex} indicatorType="fixed" onChange={this.choose} />
        )}
        <ListView<EquipmentCommodity>
          ref={this.list}
          onFetch={this.fetch}
          question={vid}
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
          sms={maker?.sms}
          callBack={(compared) => this.navigateWithHorizontal('PKEditorPage', compared)}
        />
      </ScreenFrame>
    );
  }
}
