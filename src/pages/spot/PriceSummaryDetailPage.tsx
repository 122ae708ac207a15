import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AuctionDropdownMenu, type DropdownMenuHandle } from '@/components/filters/AuctionDropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { panelHeight } from '@/components/filters/panelHeight';
import { Icon } from '@/components/icons/Icon';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getProvinceArr } from '@/services/CommonUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type SummaryPrice, SummaryPriceCard } from './components/SummaryPriceCard';

type State = { city: string };

const EVERYWHERE = '全国';

/** The latest prices of one kind, by province. */
export default class PriceSummaryDetailPage extends BasePage<ScreenProps, State> {
  private readonly params: { name?: string; cid?: number | string; vid?: number | string } = getParams(this);
  private readonly list = createRef<ListHandle<SummaryPrice>>();
  private readonly menu = createRef<DropdownMenuHandle>();
  private readonly menuData = [{ values: getProvinceArr().map((text) => ({ text })) }];

  state: State = { city: EVERYWHERE };

  private readonly menuItemSelected = (column: number, [left]: Pair): void =>
    this.setState({ city: this.menuData[column].values[left].text });

  private readonly toHistory = (row: SummaryPrice): void => {
    // After a login the price and the right to it have come anew.
    const present = () => this.list.current?.getRows().find(({ pid }) => pid === row.pid) ?? row;
    whenAllowed({ needsLogin: true, right: () => present().role, screen: this, offer: { channel: this.params.cid } }, () =>
      openHistory(historyOf(present(), ['diffName'])),
    );
  };

  private createBar() {
    return {
      barBGColor: globals.__NAV_TWO_BG_COLOR__,
      backButtonShow: false,
      leftItemView: (
        <ZVTouchableOpacity
          testID="navigator-back"
          accessibilityRole="button"
          accessibilityLabel="返回"
          style={styles.back}
          onPress={() => this.goBack()}
        >
          <Icon name="chevron-left" size={16} color="white" />
          <FittedText style={[styles.name, { maxWidth: NAME_SHARE * globals.__ScreenWidth__ }]}>{this.params.name}</FittedText>
        </ZVTouchableOpacity>
      ),
      titleView: (
        <ZVTouchableOpacity
          accessibilityRole="button"
          style={styles.region}
          onPress={() => this.menu.current?.openOrClosePanel(0)}
        >
          <Text style={styles.city}>{this.state.city}</Text>
          <Icon name="chevron-down" size={14} color="white" />
        </ZVTouchableOpacity>
      ),
    };
  }

  render(): ReactNode {
    const { name: title, cid, vid } = this.params;
    const { city } = this.state;
    return (
      <ScreenFrame screen={this} bar={this.createBar()} style={styles.page}>
        <AuctionDropdownMenu
          ref={this.menu}
          data={this.menuData}
          showHeader={false}
          maxHeight={panelHeight()}
          selectItemColor="red"
          handler={this.menuItemSelected}
        >
          <QueryList<SummaryPrice>
            ref={this.list}
            action="index/priceSummaryDetaile.do"
            query={{ cid, vid, title, provice: '', city: city === EVERYWHERE ? '' : city }}
            separatorView={() => null}
            renderItem={(row) => <SummaryPriceCard {...row} onPress={() => this.toHistory(row)} />}
          />
        </AuctionDropdownMenu>
      </ScreenFrame>
    );
  }
}

/** Of the bar's width; a wider name would lie over the region. */
const NAME_SHARE = 0.27;

const styles = StyleSheet.create({
  page: { backgroundColor: '#f0f0f0' },
  back: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 0, fontSize: 15, color: 'white' },
  region: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  city: { fontSize: 17, color: 'white' },
});
