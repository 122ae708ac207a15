import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ListHandle, ListView } from '@/components/list/ListView';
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
};

/** Alloy scrap that is offered, or that is wanted. */
export class AlloyGoodsListView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'AlloyGoodsListView';

  state: State = { navs: [], selectIndex: 0, selectID: 0 };

  private readonly list = createRef<ListHandle<AlloyGoods>>();

  protected moduleDidMount(): void {
    this.requests.load(
      'goodsSource/alloyPriceNav.do',
      null,
      (kinds) => this.setState({ navs: labelledOf<GoodsKind>(kinds) }),
      { background: true },
    );
  }

  componentDidUpdate({ province, city, keyword }: Props): void {
    const { props } = this;
    if (province !== props.province || city !== props.city || keyword !== props.keyword) this.loadAnew();
  }

  private readonly loadAnew = (): void => {
    this.list.current?.refresh({ noRefreshAnim: true });
    this.list.current?.scrollToTop(false);
  };

  private readonly onFetch = this.requests.pages('goodsSource/alloyPrice.do', () => {
    const { type, province, city, keyword } = this.props;
    const { selectID: productID } = this.state;
    return { type, search: keyword, province, city: city === '全部' ? '' : city, productID };
  });

  private readonly choose = (selectIndex: number): void =>
    this.setState(({ navs }) => ({ selectIndex, selectID: navs[selectIndex].value }), this.loadAnew);

  render(): ReactNode {
    const { navs, selectIndex } = this.state;
    return (
      <View style={styles.page}>
        {navs.length > 0 && (
          <TextTabs
            labels={navs.map(({ text }) => text)}
            selectedIndex={selectIndex}
            onClick={this.choose}
            frame={styles.kinds}
          />
        )}
        <ListView<AlloyGoods>
          ref={this.list}
          separatorView={() => null}
          retriesFirstPage
          keyboardDismissMode="on-drag"
          onFetch={this.onFetch}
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
