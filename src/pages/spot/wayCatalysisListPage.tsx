/*
 * Lists catalytic converters that can be narrowed by brand and by text. The brands are loaded
 * first, and the menu with the list inside it is mounted once there are some. A choice or a search
 * is stored in a field and the list is refreshed, which fetches with the new values. A press on a
 * product asks the server about membership before the product's page opens.
 */
import { createRef, type ReactNode } from 'react';

import { type Brand, type BrandGroup, SearchFilterMenuView } from '@/components/filters/SearchFilterMenuView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import { whenAllowed } from '@/services/account/whenAllowed';
import type { ScreenProps } from '@/base/navigationTypes';

import type { CatalystProductRow, CatalystVipReply } from './catalyst';
import { CatalystRow } from './components/CatalystRow';

/**
 * Products of this type are identified by their type together with their id.
 */
const OTHER_SOURCE = 'fyszy';

type State = { groups: readonly BrandGroup[] };

/** The catalogue of catalytic converters, by brand and by text. */
export default class wayCatalysisListPage extends BasePage<ScreenProps, State> {
  private readonly list = createRef<ListHandle<CatalystProductRow>>();
  /** No brand is sent before the user has chosen one, and an empty one for all. */
  private brandId: Brand['id'] | undefined;
  /**
   * Neither this nor the brand is drawn by the page, so both are plain fields and a change needs
   * no render.
   */
  private search = '';

  state: State = { groups: [] };

  protected screenDidMount(): void {
    const take = (brands: Record<string, Brand[]>) => {
      // An answer like { A: [x, y] } becomes [{ key: 'A', data: [x, y] }].
      const groups = Object.entries(brands).map(([key, data]) => ({ key, data: listOf<Brand>(data) }));
      this.setState({ groups });
    };
    this.requests.load('mia/getBrandList.do', null, take, {
      accepts: (brands) => Object.keys(brands ?? {}).length > 0,
    });
  }

  /**
   * A function, so that the values are read when it is called and not when the page is created. It
   * has to stand above `onFetch`, as fields are initialised in order.
   */
  private readonly fields = () => ({ brandId: this.brandId, search: this.search });
  private readonly onFetch = this.requests.pages('mia/getProductList.do', this.fields);

  private loadAnew(): void {
    this.list.current?.refresh({ noRefreshAnim: true });
  }

  private readonly toSearch = ({ keyword }: { keyword: string }): void => {
    // Has to be set before the refresh, which would otherwise ask with the old text.
    this.search = keyword;
    this.loadAnew();
  };

  private readonly chooseBrand = (id: Brand['id']): void => {
    this.brandId = id;
    this.loadAnew();
  };

  private readonly open = ({ id, type }: CatalystProductRow): void => {
    // Product 7 is sent as { data: { id: 7 } }, or with its id and type at the top level if it is
    // from the other source. The same object goes to the membership request and to the product's
    // page, which reads the id from either place.
    const product = type === OTHER_SOURCE ? { id, type } : { data: { id } };
    // Asked at each press, so a membership gained meanwhile counts at once.
    this.requests.send<CatalystVipReply | null>('mia/isVip.do', product, (reply) => {
      const offer = { route: 'wayCatalysisPurchasePage', data: { type: 'wayCatalysis' } } as const;
      // An empty reply counts as no membership.
      whenAllowed({ right: reply?.isVIP === true, offer }, () => this.navigateWithHorizontal('wayCatalysisPage', product));
    });
  };

  render(): ReactNode {
    const { groups } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '三元催化' }}>
        {groups.length > 0 && (
          <SearchFilterMenuView
            menuData={groups}
            isTwoLevelListView={false}
            listItemHeight={32}
            arrowImgColor="#F5403E"
            reloadAction={this.toSearch}
            itemClick={this.chooseBrand}
          >
            <ListView<CatalystProductRow>
              ref={this.list}
              refreshable
              pagination
              firstLoader={false}
              keyboardDismissMode="on-drag"
              onFetch={this.onFetch}
              renderItem={(row) => <CatalystRow row={row} onPress={this.open} />}
            />
          </SearchFilterMenuView>
        )}
      </ScreenFrame>
    );
  }
}
