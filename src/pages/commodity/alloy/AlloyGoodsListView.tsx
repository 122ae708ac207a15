import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { TextTabs } from '@/components/tabs/TextTabs';
import { HttpUtils } from '@/services/http/HttpUtils';
import { labelledOf } from '@/services/http/paging';
import type { ScreenProps } from '@/base/navigationTypes';

import { type AlloyGoods, AlloyGoodsRow } from './AlloyGoodsRow';

export type GoodsFilter = {
  province: string;
  /** "全部" for all of the province. */
  city: string;
  keyword: string;
};

export type GoodsKind = { text: string; value: number | string };

type Props = ScreenProps & GoodsFilter & { type: 'sell' | 'buy' };

type State = TabModuleState & {
  navs: GoodsKind[];
  /** The place of the chosen kind. */
  selectIndex: number;
  /** 0 takes all kinds. */
  selectID: GoodsKind['value'];
  choices: number;
};

/** Alloy scrap that is offered, or that is wanted. */
export class AlloyGoodsListView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'AlloyGoodsListView';

  state: State = { navs: [], selectIndex: 0, selectID: 0, choices: 0 };

  protected moduleDidMount(): void {
    this.requests.load(
      'goodsSource/alloyPriceNav.do',
      null,
      (kinds) => this.setState({ navs: labelledOf<GoodsKind>(kinds) }),
      { background: true },
    );
  }

  private readonly choose = (selectIndex: number): void =>
    this.setState(({ navs, choices }) => ({ selectIndex, selectID: navs[selectIndex].value, choices: choices + 1 }));

  render(): ReactNode {
    const { type, province, city, keyword } = this.props;
    const { navs, selectIndex, selectID: productID, choices } = this.state;
    return (
      <View style={styles.page}>
        {navs.length > 0 && (
          <TextTabs
            alignsLeft
            labels={navs.map(({ text }) => text)}
            selectedIndex={selectIndex}
            onClick={this.choose}
            frame={styles.kinds}
          />
        )}
        <QueryList<AlloyGoods>
          action="goodsSource/alloyPrice.do"
          query={{ type, search: keyword, province, city: city === '全部' ? '' : city, productID }}
          choices={choices}
          separatorView={() => null}
          keyboardDismissMode="on-drag"
          renderItem={(goods) => (
            <AlloyGoodsRow
              goods={goods}
              onPress={() => HttpUtils.navigate('SteelAlloyGoodsDetailPage', { id: goods.id })}
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1, borderTopColor: '#AAAAAA' },
  kinds: { height: 46, marginHorizontal: 15 },
});
