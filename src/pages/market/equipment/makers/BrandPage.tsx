import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openLoginPage } from '@/services/http/loginPage';
import type { FetchPage } from '@/services/http/paging';
import { storage } from '@/services/storage/storage';
import { saveHistoryKeys } from '@/services/storage/storedLists';
import type { ScreenProps } from '@/base/navigationTypes';

import type { EquipmentMaker, EquipmentProduct } from '../equipment';
import { BrandSearchHeaderView } from './BrandSearchHeaderView';
import { ProductGrid } from './ProductGrid';

const HISTORY = 'brandHistoryKeys';

type State = {
  products: EquipmentProduct[];
  searchText: string | null;
  /** The place of the chosen product; -1 for none. */
  tabIndex: number;
  historyKeys: string[];
  /** What the makers on show were asked for. */
  query: { vid: number | null; corpName: string | null; vName: string | null };
};

/** The makers of equipment: found by what they make, or by name. */
export default class BrandPage extends BasePage<ScreenProps, State> {
  state: State = {
    products: [],
    searchText: null,
    tabIndex: -1,
    historyKeys: [],
    query: { vid: null, corpName: null, vName: null },
  };

  private readonly fetchMakers = this.requests.whole('equipment/querySellGroup.do', () => this.state.query);

  protected screenDidMount(): void {
    void this.openHistory();
  }

  private loadProducts(): void {
    this.requests.loadList<EquipmentProduct>('equipment/products.do', {}, (products) => this.setState({ products }), {
      background: true,
    });
  }

  private async openHistory(): Promise<void> {
    // Words can be added only to a list that is there.
    if (!(await storage.getItem(HISTORY))) await storage.save({ key: HISTORY, data: [] });
    await this.showHistory();
  }

  private async showHistory(): Promise<void> {
    const words = await storage.load<string[]>({ key: HISTORY }).catch(() => null);
    if (Array.isArray(words)) this.setState({ historyKeys: words });
  }

  /**
   * Visitors log in first; the list then loads by itself, or offers the same again to those who didn't.
   * Whoever loads the makers anew also gets the products, had these failed to load.
   */
  private readonly fetch: FetchPage = (page, deliver, fail, options) => {
    if (!this.state.products.length) this.loadProducts();
    if (this.getUser()) this.fetchMakers(page, deliver, fail);
    else if (options?.isUnasked) fail();
    else openLoginPage(this.props.navigation, { failCallback: fail });
  };

  private ask(tabIndex: number, searchText: string | null): void {
    const product = this.state.products[tabIndex];
    const query = { vid: product?.id ?? null, corpName: searchText || null, vName: product?.name ?? null };
    this.setState({ tabIndex, searchText, query });
  }

  private readonly choose = (index: number): void => this.ask(index === this.state.tabIndex ? -1 : index, null);

  private readonly type = (searchText: string): void => {
    if (searchText) this.setState({ searchText, tabIndex: -1 });
    else this.ask(-1, null);
  };

  private readonly search = (word: string): void => {
    if (!word.trim()) {
      AlertUtils.alertWithMsg('您未输入任何内容');
      return;
    }
    void saveHistoryKeys(word, HISTORY).then(() => this.showHistory());
    this.ask(-1, word);
  };

  private readonly clearHistory = (): void => {
    this.setState({ historyKeys: [] });
    void storage.save({ key: HISTORY, data: [] });
  };

  private readonly renderHeader = (): ReactNode => {
    const { products, searchText, tabIndex, historyKeys } = this.state;
    if (!products.length) return null;
    return (
      <>
        <BrandSearchHeaderView
          searchText={searchText}
          placeholder="请输入想要查找的设备厂商名称"
          returnKeyType="search"
          historyKeys={historyKeys}
          onChangeText={this.type}
          onClickSearch={this.search}
          onSubmitEditing={() => this.search(this.state.searchText ?? '')}
          onClickDel={this.clearHistory}
        />
        <ProductGrid products={products} chosen={tabIndex} onPress={this.choose} />
      </>
    );
  };

  private open({ corpID, corpName }: EquipmentMaker): void {
    const product = this.state.products[this.state.tabIndex];
    this.navigateWithHorizontal('EpCompanyPage', { corpID, vid: product?.id, vName: product?.name, corpName });
  }

  private readonly renderMaker = (maker: EquipmentMaker, index: number): ReactNode => {
    const { logo, corpName, products, specifications } = maker;
    const isChosen = this.state.tabIndex >= 0;
    return (
      <ZVTouchableOpacity
        testID="maker"
        activeOpacity={0.7}
        style={[styles.row, index === 0 && styles.firstRow]}
        onPress={() => this.open(maker)}
      >
        <CachedImage source={{ uri: logo }} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={styles.name}>{corpName}</Text>
          <Text style={styles.products}>
            {isChosen ? `型号：${specifications ?? ''}` : `主营：${products ?? ''}`}
          </Text>
        </View>
      </ZVTouchableOpacity>
    );
  };

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '设备品牌馆' }} style={styles.page}>
        <ListView<EquipmentMaker>
          onFetch={this.fetch}
          question={this.state.query}
          pagination={false}
          keyboardShouldPersistTaps="handled"
          headerView={this.renderHeader}
          renderItem={this.renderMaker}
          separatorMarginLeft={20}
          separatorMarginRight={20}
          fetchingViewText="正在加载"
          fetchingViewHeight={200}
          emptyViewHeight={200}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  row: { paddingHorizontal: 20, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 12, backgroundColor: 'white' },
  firstRow: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  logo: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 17, fontWeight: 'bold', color: colors.text },
  products: { fontSize: 14, color: colors.faintText },
});
