/*
 * Asks the server for the futures categories, puts two report tabs behind them and shows them in a
 * pager. Until the list has come there is just an empty frame, as the pager is built from it. The
 * page number in state is written from two sides: by the pager when the user turns, and by an
 * event when a card is tapped on FutureMorePage, which gets its list from here.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { OverScreenHost } from '@/components/screen/OverScreen';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { setFutureStatusBarShow, statusBarSpace } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { __VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import AnalysisModule from './AnalysisModule';
import type { FuturesCategory } from './category';
import { BasisQuoteListView } from './components/BasisQuoteListView';
import { FuturesQuoteListView } from './components/FuturesQuoteListView';
import ReportModule from './ReportModule';

type NamedCategory = FuturesCategory & { name: string };
/**
 * A null list means not loaded yet; page is an index into categories.
 */
type State = { categories: NamedCategory[] | null; page: number };

/** What the camera takes of the largest iPhones. */
const TALL_STATUS_BAR = 50;

const charts = { history: true, kLine: true, minLine: true, isNew: true };

/** The tabs behind those of the server. */
const REPORTS: NamedCategory[] = [
  { code: 'Report', name: '仓单日报', ...charts },
  { code: 'Analysis', name: '持仓分析', ...charts },
];

/** What other tabs than quotes show, by their names. */
const pages: Record<string, (props: ScreenProps) => ReactElement> = {
  // Looked up by the exact name of the tab. A name without an entry gives undefined, and render
  // falls back to FuturesQuoteListView.
  仓单日报: (props) => <ReportModule {...props} />,
  持仓分析: (props) => <AnalysisModule {...props} />,
  // No tab added here has this name, so the view appears only when the server sends a category
  // called so.
  基差: (props) => <BasisQuoteListView {...props} />,
};

/** Futures: a tab for each exchange, then the reports on what is held and stored. */
export default class FuturePage1 extends BasePage<ScreenProps, State> {
  state: State = { categories: null, page: 0 };

  private readonly psnId: unknown = getParams(this).id;

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    this.own(events.on(__VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__, this.showTab));
    this.requests.loadList<FuturesCategory>('futures/getCategory.do', { psnId: this.psnId }, (own) => {
      // The name is the label, the key into pages and what showTab compares, so a category without
      // one is dropped. Of three categories with one unnamed, two stay, and the reports get the
      // indexes 2 and 3.
      const named = own.filter((category): category is NamedCategory => Boolean(category.name));
      this.setState({ categories: [...named, ...REPORTS] });
    });
  }

  private readonly showTab = (name: unknown): void => {
    // With a name that occurs twice the later tab wins, so a report goes before a server category
    // of the same name. An unknown name, or a list that has not come, gives -1 and leaves the page
    // as it is.
    const page = this.state.categories?.findLastIndex((category) => category.name === name) ?? -1;
    if (page >= 0) this.setState({ page });
  };

  /**
   * Passes the merged list, reports included, so that a name coming back from the grid is found by
   * showTab.
   */
  private readonly openGrid = (): void => this.navigateWithHorizontal('FutureMorePage', { data: this.state.categories });

  render(): ReactNode {
    const { categories, page } = this.state;
    if (!categories) return <ScreenFrame screen={this} />;
    const { __NAV_BAR_BG_COLOR__: backgroundColor, __SYS_STATE_BAR_HEIGHT__: statusBar } = globals;
    const isTall = globals.isIphone14promax && globals.showExra;
    // This page draws the strip behind the status bar itself: 50 high on the tall phones,
    // otherwise the global height if space is needed, otherwise 0.
    const height = isTall ? TALL_STATUS_BAR : statusBarSpace() ? statusBar : 0;
    return (
      <View style={styles.page}>
        <View style={{ height, backgroundColor }} />
        <OverScreenHost>
          <TabPagerView
            isFuture
            initialPage={page}
            handleChangeTab={({ i }) => this.setState({ page: i })}
            barHeight={40}
            tabLineWidth={26}
            tabsBarBgColor={backgroundColor}
            activeColor="#fff"
            normalColor="rgba(255,255,255,0.8)"
            leftItemFuc={() => this.goBack()}
            rightItemFuc={this.openGrid}
          >
            {categories.map((category, index) => (
              <TabPage key={index} tabLabel={category.name}>
                {pages[category.name]?.({ navigation: this.props.navigation }) ?? (
                  <FuturesQuoteListView navigation={this.props.navigation} category={category} psnId={this.psnId} />
                )}
              </TabPage>
            ))}
          </TabPagerView>
        </OverScreenHost>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
