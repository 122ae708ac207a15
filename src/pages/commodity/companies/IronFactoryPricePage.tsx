import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CorpItemView } from '@/components/company/CorpItemView';
import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { FactoryRecord } from '@/services/market/mill';
import { whenAllowed } from '@/services/account/whenAllowed';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** The mills of a section. */
export default class IronFactoryPricePage extends BasePage<ScreenProps, { keyword: string }> {
  private readonly params = getParams(this);

  state = { keyword: '' };

  private readonly open = ({ id, role }: FactoryRecord): void => {
    const { pName, pid } = this.params;
    whenAllowed({ right: role, offer: { channel: pid } }, () =>
      this.navigateWithHorizontal('SteelFactoryDetailPage', { id, pid, type: pName }),
    );
  };

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName, barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <ProvinceSearchBarView
          showLeftPanel={false}
          searchBarHeight={36}
          searchBarBottomMargin={6}
          searchInputBgColor={GROUND}
          placeholder="请输入企业名称"
          reloadAction={({ keyword }) => this.setState({ keyword })}
        >
          <QueryList<FactoryRecord>
            isWhole
            action="index/queryFactory.do"
            query={{ id: this.params.id, keyword: this.state.keyword }}
            style={styles.mills}
            numColumns={2}
            keyboardDismissMode="on-drag"
            renderItem={(mill) => (
              <ZVTouchableOpacity testID="mill" activeOpacity={0.9} style={styles.mill} onPress={() => this.open(mill)}>
                <CorpItemView
                  name={mill.name}
                  province={mill.province}
                  city={mill.city}
                  logo={mill.logo}
                />
              </ZVTouchableOpacity>
            )}
          />
        </ProvinceSearchBarView>
      </ScreenFrame>
    );
  }
}

const GROUND = '#F6F5F5';

const styles = StyleSheet.create({
  // As high as its neighbour.
  mill: { flexGrow: 1 }, mills: { flex: 1, backgroundColor: GROUND } });
