/*
 * Shows one tab for each named category and a list of data groups in each tab. The categories are
 * loaded once the screen has mounted and kept in the state; each one is then passed whole to
 * `DataListView`, which makes its own query from it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { DataListView } from './components/DataListView';
import { type DataNavTab, firstTab } from './dataGroup';

type Params = { pid?: number | string; pName?: string };

/** The latest figures of all data series, a tab for each category. */
export default class ReferralsDataPages extends BasePage<ScreenProps, { tabs: DataNavTab[] }> {
  private readonly params: Params = getParams(this);

  state = { tabs: [] };

  protected screenDidMount(): void {
    // Categories without a name are dropped before they reach the state. `firstTab` thus counts in
    // the same list that is drawn, and its index fits the pages.
    this.requests.loadList<DataNavTab>('index/dataNav.do', {}, (tabs) => this.setState({ tabs: tabs.filter(({ name }) => name) }));
  }

  render(): ReactNode {
    // The initial state holds an empty list without an element type, so the annotation is what
    // lets the code below read `tab.name`.
    const { tabs }: { tabs: DataNavTab[] } = this.state;
    const { pid, pName } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title: pName }} overlay={this.waterMark()}>
        <TabPagerView
          initialPage={firstTab(tabs, pid)}
          autoResetCurrentPage={false}
          underline={false}
          barBottomLine
          activeColor="#0A70E2"
          tabsBarBgColor="white"
        >
          {tabs.map((tab, index) => (
            <TabPage key={index} tabLabel={tab.name}>
              <View style={styles.page}>
                <DataListView params={tab} />
              </View>
            </TabPage>
          ))}
        </TabPagerView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
