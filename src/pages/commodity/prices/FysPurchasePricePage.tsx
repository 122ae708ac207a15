import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import { panelHeight } from '@/components/filters/panelHeight';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { IconButton } from '@/components/icons/IconButton';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ListTableHead } from '@/components/table/ListTable';
import { PriceTableCell } from '@/components/table/PriceTableCell';
import { tableLayoutOf } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { callPhone } from '@/services/device/phone';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** What a buyer pays. */
export type PurchasePrice = {
  goodsName?: string | null;
  /** The buyer, by the name that the trade uses. */
  alikeName?: string | null;
  lastPrice?: string | number | null;
  time?: string | null;
  /** The buyer's phone number. */
  sms?: string | number | null;
};

type Filter = { variety: string; factory: string; keyword: string };

type Menu = { name: keyof Filter; values: { text: string }[] };

type State = {
  /** The varieties and the buyers; nothing until they have arrived. */
  menus: Menu[] | null;
};

const menuOf = (name: keyof Filter, texts: readonly string[]): Menu => ({
  name,
  values: texts.map((text) => ({ text })),
});

const LAYOUT = tableLayoutOf([
  { name: '品名', value: 'goodsName', flex: 2 },
  { name: '采购商', value: 'alikeName', flex: 3 },
  { name: '价格', value: 'lastPrice', flex: 2 },
  { name: '日期', value: 'time', flex: 2 },
  { name: '电话', value: 'sms', flex: 1 },
]);
const TEXTS = ['goodsName', 'alikeName', 'lastPrice', 'time'] as const;
const PHONE = TEXTS.length;

/** What buyers pay for non-ferrous scrap, and how to reach them. */
export default class FysPurchasePricePage extends BasePage<ScreenProps, State> {
  state: State = { menus: null };

  private readonly list = createRef<ListHandle<PurchasePrice>>();
  private filter: Filter = { variety: '', factory: '', keyword: '' };
  private readonly fetch = this.requests.whole('index/queryFysQuote.do', () => this.filter);

  protected screenDidMount(): void {
    this.requests.load<[string[], string[]]>(
      'index/queryVarCorp.do',
      null,
      ([varieties, buyers]) => {
        const variety = listOf<string>(varieties);
        const factory = listOf<string>(buyers);
        this.filter = { ...this.filter, variety: variety[0] ?? '', factory: factory[0] ?? '' };
        this.setState({ menus: [menuOf('variety', variety), menuOf('factory', factory)] });
      },
      { accepts: (reply) => Array.isArray(reply) && Array.isArray(reply[0]) && Array.isArray(reply[1]) },
    );
  }

  /** Before the menus are there, the search field's first word finds no list, which then begins with it. */
  private reload(choice: Partial<Filter>): void {
    this.filter = { ...this.filter, ...choice };
    this.list.current?.refresh({ noRefreshAnim: true });
  }

  private createList(): ReactNode {
    return (
      <ListView<PurchasePrice>
        ref={this.list}
        pagination={false}
        separatorMarginLeft={10}
        separatorMarginRight={10}
        fetchingViewHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__ - 95}
        headerView={() => <ListTableHead layout={LAYOUT} />}
        onFetch={this.fetch}
        renderItem={(row) => <PurchasePriceRow row={row} />}
      />
    );
  }

  render(): ReactNode {
    const { menus } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: getParams(this).pName ?? '', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <SearchMenuBar reloadAction={({ keyword }) => this.reload({ keyword })}>
          {menus && (
            <AuctionDropdownMenu
              data={menus}
              bgColor="white"
              tintColor="#454545"
              selectItemColor="red"
              iconSize={16}
              maxHeight={panelHeight(55)}
              handler={(column, [entry]) => {
                const { name, values } = menus[column];
                this.reload({ [name]: values[entry].text });
              }}
            >
              {this.createList()}
            </AuctionDropdownMenu>
          )}
        </SearchMenuBar>
      </ScreenFrame>
    );
  }
}

function PurchasePriceRow({ row }: { row: PurchasePrice }) {
  const { sms } = row;
  return (
    <View testID="purchase-price" style={styles.row}>
      {TEXTS.map((field, column) => (
        <PriceTableCell
          key={field}
          text={row[field]}
          width={LAYOUT.flexArr[column]}
          style={[styles.text, column === 0 && styles.name]}
        />
      ))}
      <View style={[styles.phone, { flex: LAYOUT.flexArr[PHONE] }]}>
        {sms ? (
          <IconButton label="拨打电话" name="phone" size={25} color="#3675FC" hitSlop={10} onPress={() => callPhone(sms)} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', backgroundColor: 'white' },
  text: { fontSize: 14, color: '#454545' },
  name: { fontWeight: 'bold' },
  phone: { alignItems: 'center', justifyContent: 'center' },
});
