/*
 * Holds three lists of scrap bases in tabs and reloads a list whenever its tab is entered. The
 * middle list reports the chosen place through textChanged, and that name becomes the label of its
 * tab. Going back is shared with that list: while its tab is open, canGoBack may bring back the
 * choice of place instead of closing the screen. The refs, the order of the tabs and ALL_BASES_TAB
 * have to agree.
 */
import { createRef, type ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { type TabChange, TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { toPelko } from '@/services/sharing/handOffs';
import type { ScreenProps } from '@/base/navigationTypes';

import SteelScrapBaseCommonList from './SteelScrapBaseCommonList';
import SteelScrapBaseList from './SteelScrapBaseList';

type State = {
  /** The place whose bases the second tab shows. */
  place: string;
};

/**
 * Label of the middle tab as long as no place has been chosen.
 */
const ALL_BASES = '全部基地';
/**
 * Position of the middle list, counted from 0, both among the TabPages in render and in the array
 * in changeTab; moving the tab means changing all three.
 */
const ALL_BASES_TAB = 1;

/** The scrap bases near the user, those of any place, and those that the user follows. */
export default class SteelScrapBaseIndexPage extends BasePage<ScreenProps, State> {
  state: State = { place: '' };

  private readonly near = createRef<SteelScrapBaseCommonList>();
  private readonly all = createRef<SteelScrapBaseList>();
  private readonly followed = createRef<SteelScrapBaseCommonList>();
  /**
   * Kept outside the state because nothing drawn depends on it, so a change needs no render.
   */
  private tab = 0;

  /**
   * True means that the step back is used up here. Asking has an effect: canGoBack reopens the
   * choice of place when it answers false, so call this once per step. A list that is not mounted
   * yields undefined, which does not hold the user back.
   */
  protected ignoreBack(): boolean {
    return this.tab === ALL_BASES_TAB && this.all.current?.canGoBack() === false;
  }

  /**
   * The tab is recorded before the reload, and a list that is not mounted yet is skipped.
   */
  private readonly changeTab = ({ i }: TabChange): void => {
    this.tab = i;
    [this.near, this.all, this.followed][i].current?.reload();
  };

  /**
   * The button on the right depends on the user: yards get 我的基地, others 申请加入. While isYard is
   * unknown there is neither, rather than a wrong offer.
   */
  private bar() {
    const isYard = this.getUser()?.isYard;
    const bar = { title: '废钢基地', leftItemFunc: () => this.ignoreBack() || this.goBack() };
    if (isYard === undefined || isYard === null) return bar;
    return isYard
      ? { ...bar, rightItemTitle: '我的基地', rightItemFunc: () => toPelko('bases_index') }
      : {
          ...bar,
          rightItemTitle: '申请加入',
          // Opens the form without a type, unlike the button for building steel on the detail
          // page.
          rightItemFunc: () => this.navigateWithHorizontal('SteelScrapBasePublishPage'),
        };
  }

  render(): ReactNode {
    const { navigation } = this.props;
    return (
      <ScreenFrame screen={this} bar={this.bar()}>
        <TabPagerView
          barHeight={42}
          fontSize={16}
          tabsBarBgColor="white"
          activeColor="#4971B2"
          normalColor="#737373"
          underlineColor="#4971B2"
          barBottomLine
          isLock
          preLoadNum={2}
          autoResetCurrentPage={false}
          handleChangeTab={this.changeTab}
        >
          <TabPage tabLabel="附近基地">
            <SteelScrapBaseCommonList ref={this.near} isNearByBase navigation={navigation} />
          </TabPage>
          <TabPage tabLabel={`${this.state.place || ALL_BASES} ▼`}>
            <SteelScrapBaseList
              ref={this.all}
              navigation={navigation}
              textChanged={(place) => this.setState({ place })}
            />
          </TabPage>
          <TabPage tabLabel="我的关注">
            <SteelScrapBaseCommonList ref={this.followed} navigation={navigation} />
          </TabPage>
        </TabPagerView>
      </ScreenFrame>
    );
  }
}
