import { createRef, type ReactNode } from 'react';

import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { ListChoices } from '@/components/list/ListChoices';
import { PaginationViews } from '@/components/list/PaginationViews';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { TabPage, type TabPagerHandle, TabPagerView } from '@/components/tabs/TabPagerView';
import { categoriesIn } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { CityTitle } from './components/CityTitle';
import { initActionByPid } from './sectionActions';
import type { SectionNavigationReply } from './sectionReply';
import { screenOf } from './sectionScreens';
import { SectionTab } from './SectionTab';

type State = {
  /** The city in force; at first the name of the menu entry. */
  pName?: string | null;
  tabs: SectionNavigationReply['navigation'] | null;
  /** What the header shows; nothing while it belongs to another city. */
  reply: SectionNavigationReply | null;
  /** Loads the header again after a failure. */
  retryHeader?: () => void;
  keyword?: string;
  channel?: string;
  /** Counts the choices of a channel. */
  choices: number;
};

/** A section of the trade as the server arranges it: a header and tabs. `sectionScreens` tells how the routes differ. */
export default class SectionPage extends BasePage<ScreenProps, State> {
  private readonly params: CategoryItem = getParams(this);
  private readonly look = screenOf(this.routeName);
  private readonly actions = (this.look.actions ?? initActionByPid)(this.params);

  state: State = {
    pName: this.params.pName,
    tabs: null,
    reply: null,
    keyword: this.look.search === 'tabs' ? '' : undefined,
    channel: this.look.channel,
    choices: 0,
  };

  private readonly pager = createRef<TabPagerHandle>();

  protected screenDidMount(): void {
    this.requestData();
  }

  /** What the user asks of all tabs leads to the first one; what is merely loaded again moves nothing. */
  componentDidUpdate(_props: ScreenProps, before: State): void {
    const { pName, keyword, choices } = this.state;
    const isAsked = pName !== before.pName || keyword !== before.keyword || choices !== before.choices;
    if (isAsked) this.pager.current?.goToPage(0);
  }

  private readonly requestData = (): void => this.load();

  /** The header has prices, which are closed to those without the right. */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(renewed?: () => void): void {
    this.requests.load<SectionNavigationReply>(
      this.actions.navigation,
      { pName: this.state.pName, id: this.params.id },
      (reply) =>
        this.setState(
          {
            reply,
            tabs: categoriesIn(reply.navigation),
            retryHeader: undefined,
            ...(this.look.search === 'top' && !renewed && { keyword: undefined }),
          },
          renewed,
        ),
      {
        accepts: (reply) => Array.isArray(reply?.navigation),
        // The tabs that are there load by themselves.
        keepsContent: this.state.tabs !== null,
        failed: (_error, isOfToday) =>
          (isOfToday && this.state.reply) || this.setState({ retryHeader: () => this.load(renewed) }),
      },
    );
  }

  private readonly titleCityFuc = (): void =>
    this.navigateWithVertical('SelectCityView', {
      // The name that the page was opened with leads back to what it showed at first.
      currentCity: this.params.pName,
      historyCity: ModulesUtils.steelSearchCity ?? [],
      callback: (pName: string) => this.setState({ pName, reply: null, retryHeader: undefined }, this.requestData),
    });

  /** The search bar reports again whenever its field was left, whether or not the word has changed. */
  private readonly reloadAction = ({ keyword }: { keyword: string }): void => {
    if (keyword !== (this.state.keyword ?? '')) this.setState({ keyword });
  };

  private readonly chooseChannel = (channel: string): void =>
    this.setState(({ choices }) => ({ channel, choices: choices + 1 }));

  private createHeader(): ReactNode {
    const { reply, tabs, channel, retryHeader } = this.state;
    const { Header } = this.look;
    if (tabs && retryHeader) return PaginationViews._renderPaginationLoadViewWithError(retryHeader);
    if (!Header || !reply) return null;
    const { id, pid } = this.params;
    // A header that can't be drawn leaves the tabs alone.
    return (
      <ErrorBoundary record={reply}>
        <Header id={id} pid={pid} reply={reply} channel={channel} onChannel={this.chooseChannel} />
      </ErrorBoundary>
    );
  }

  private createTabs(): ReactNode {
    const { id, pid } = this.params;
    const { tabs, pName, keyword, channel } = this.state;
    return (
      <TabPagerView
        ref={this.pager}
        autoResetCurrentPage={false}
        underline={false}
        activeColor="#0A70E2"
        tabsBarBgColor={this.look.tabBarColor}
      >
        {tabs?.map(({ category }, index) => (
          <TabPage key={`${index} ${category}`} tabLabel={category}>
            <SectionTab
              action={this.actions.list}
              type={category}
              {...{ id, pid, keyword, channel }}
              city={pName}
            />
          </TabPage>
        ))}
      </TabPagerView>
    );
  }

  render(): ReactNode {
    const { pName: title } = this.params;
    const { switchesCity, search, barColor = globals.__NAV_TWO_BG_COLOR__ } = this.look;
    const header = this.createHeader();
    const tabs = <ListChoices value={this.state.choices}>{this.createTabs()}</ListChoices>;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: title ?? '',
          barBGColor: barColor,
          titleView: switchesCity && <CityTitle city={this.state.pName} onPress={this.titleCityFuc} />,
        }}
      >
        {search !== 'top' && header}
        {search ? (
          <SearchMenuBar reloadAction={this.reloadAction}>
            {search === 'top' && header}
            {tabs}
          </SearchMenuBar>
        ) : (
          tabs
        )}
      </ScreenFrame>
    );
  }
}
