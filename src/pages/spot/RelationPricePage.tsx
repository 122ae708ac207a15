import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import type { ChoiceSearchHandle } from '@/components/filters/SearchWithChoices';
import { LineView } from '@/components/lines/LineView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { whenAllowed } from '@/services/account/whenAllowed';
import { SCRAP_STEEL, WASTE_PAPER } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { MillOfferRow } from './components/MillOfferRow';
import type { MillOffer } from './ranking';

const EVERYWHERE = '全国';
const ORDERS = { price: '按价格排序', distance: '按距离排序' };
type Order = keyof typeof ORDERS;

type State = { sortType: Order | '' };

/** What mills pay for one material, by province, price or distance. */
export default class RelationPricePage extends BasePage<ScreenProps, State> {
  private readonly params: { modelName?: string; pid?: number | string } = getParams(this);
  private readonly list = createRef<ListHandle<MillOffer>>();
  private readonly searchBar = createRef<ChoiceSearchHandle>();
  private readonly nearby = globals.latitude ? `${globals.latitude},${globals.longitude}` : '';
  private province = '';
  private keyword = '';
  /** Whether the user may open the mills, by the last reply. */
  private role = false;

  state: State = { sortType: '' };

  private readonly reloadAction = ({ category, keyword }: { category?: string; keyword: string }): void => {
    this.province = category === EVERYWHERE ? '' : (category ?? '');
    this.keyword = keyword;
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly onRefresh = this.requests.pages(
    'index/getProductLastData.do',
    () => ({
      sortType: this.state.sortType,
      province: this.province,
      lal: this.nearby,
      keyword: this.keyword,
      pid: this.params.pid,
    }),
    ({ role, list }) => {
      this.role = Boolean(role);
      return list;
    },
  );

  private readonly open = ({ factoryID: id, factoryName: name, id: showId, name: showName }: MillOffer): void =>
    whenAllowed({ needsLogin: true, right: () => this.role, screen: this, offer: { channel: this.params.pid ?? SCRAP_STEEL } }, () =>
      this.navigateWithHorizontal('SteelFactoryDetailPageNews', {
        id,
        name,
        showId,
        showName,
        followCallback: () => undefined,
      }),
    );

  private readonly _renderRow = (row: MillOffer): ReactNode => (
    // Paper mills have no page of their own.
    <MillOfferRow {...row} onPress={Number(this.params.pid) === WASTE_PAPER ? undefined : () => this.open(row)} />
  );

  private createOrders(): ReactNode {
    const { sortType } = this.state;
    return (
      <View style={styles.orders}>
        {(Object.keys(ORDERS) as Order[]).map((order) => (
          <ZVTouchableOpacity
            key={order}
            accessibilityRole="button"
            aria-selected={order === sortType}
            style={[styles.order, order === sortType && styles.chosen]}
            onPress={() => this.setState({ sortType: order }, () => this.searchBar.current?.report())}
          >
            <Text style={[styles.orderText, order === sortType && styles.chosenText]}>{ORDERS[order]}</Text>
          </ZVTouchableOpacity>
        ))}
      </View>
    );
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '龙虎榜', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <LineView height={10} color="transparent" />
        <ProvinceSearchBarView
          ref={this.searchBar}
          searchBarHeight={36}
          searchInputBgColor="#F4F4F4"
          placeholder="请输入想要搜索的料型名称"
          containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
          defaultInputVal={this.params.modelName}
          reloadAction={this.reloadAction}
        >
          {this.createOrders()}
          <ListView<MillOffer>
            ref={this.list}
            firstLoader={false}
            keyboardDismissMode="on-drag"
            style={styles.list}
            separatorView={() => null}
            onFetch={this.onRefresh}
            renderItem={this._renderRow}
          />
        </ProvinceSearchBarView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  orders: { flexDirection: 'row', gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
  order: { flex: 1, minHeight: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F4F4' },
  chosen: { backgroundColor: '#E0EBFF' },
  orderText: { fontSize: 14, color: '#454545' },
  chosenText: { color: '#3675FC' },
  list: { flex: 1, backgroundColor: '#F4F4F4' },
});
