/*
 * Shows a two-column list of mills that the user narrows by province tag or by name, follows, and
 * opens for details. The list mounts once `choices` is set and then gets its rows from `fetch`,
 * which reads the province out of state and the keyword out of a field. A change to either must
 * therefore be in place before a refresh is asked for. The list holds the rows itself, so
 * following a mill edits them through the list's handle and not through state. The category's
 * `pid` separates iron from the rest, which differ in choices, endpoint and wording.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { CorpItemView } from '@/components/company/CorpItemView';
import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { RadioTagGroupView } from '@/components/filters/RadioTagGroupView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import type { FetchPage } from '@/services/http/paging';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { CategoryItem } from '@/services/links/navigateLink';
import type { FactoryRecord } from '@/services/market/mill';
import { PIG_IRON, SCRAP_STEEL } from '@/services/quotes/sections';
import { toggle } from '@/services/account/toggle';
import { whenAllowed } from '@/services/account/whenAllowed';
import { asNumber } from '@/services/values/ids';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ProvinceChoice } from './mill';
import { NoMills } from './NoMills';

const ADS = 1285;
const FOLLOWED_TYPE = 0;
const ALL_TYPE = 1;
/**
 * Both the label and the province value of the followed mills. `toggleFollow` and `createEmpty`
 * compare against this exact text, so an entry from the service counts as the followed one only if
 * its province equals it.
 */
const FOLLOWED = '我的关注';
const IRON_CHOICES: ProvinceChoice[] = [
  { city: FOLLOWED, province: FOLLOWED, type: FOLLOWED_TYPE },
  { city: '全国', province: '', type: ALL_TYPE },
];

type Ad = Pick<AdRecord, 'imgUrl' | 'linkUrl' | 'showTitlebar'>;

type State = {
  /** Nothing until they have arrived. */
  choices: ProvinceChoice[] | null;
  /** The chosen one, and how often the screen itself has chosen. */
  chosen: number;
  resets: number;
  ads: Ad[];
};

/** The mills whose prices the service publishes, by province and name. */
export default class SteelFactoryPricePage extends BasePage<ScreenProps, State> {
  /**
   * The order of the fields matters: `isIron` reads `item` and `millWord` reads `isIron`, and
   * initializers run from top to bottom.
   */
  private readonly item: CategoryItem = getParams(this);
  private readonly isIron = Number(this.item.pid) === PIG_IRON;
  private readonly millWord = this.isIron ? '铁厂' : '钢厂';
  private readonly list = createRef<ListHandle<FactoryRecord>>();
  /**
   * Kept out of state because only `fetch` reads it and nothing drawn depends on it.
   */
  private keyword = '';

  state: State = { choices: null, chosen: -1, resets: 0, ads: [] };

  protected screenDidMount(): void {
    // Iron has its choices built in, so it sends no request here, and `ads` stays empty for it.
    if (this.isIron) {
      this.offer(IRON_CHOICES);
      return;
    }
    this.requests.loadList<ProvinceChoice>('index/queryPriceByDuvavavNavigation.do', {}, (choices) => this.offer(choices));
    this.requests.loadList<Ad>('corp/getADMobileList.do', { id: ADS }, (ads) => this.setState({ ads }), { background: true });
  }

  private offer(choices: ProvinceChoice[]): void {
    const wanted = this.isIron ? FOLLOWED_TYPE : ALL_TYPE;
    // Iron starts on the followed mills, the rest on the whole country. Should no entry have the
    // wanted type, `findIndex` gives -1 and `Math.max` makes that 0, the first entry.
    this.setState({ choices, chosen: Math.max(0, choices.findIndex(({ type }) => asNumber(type) === wanted)) });
  }

  /**
   * An empty string stands for no choices yet, an index without an entry, and the whole country
   * alike.
   */
  private get province(): string {
    return this.state.choices?.[this.state.chosen]?.province ?? '';
  }

  private readonly reload = (): void => this.list.current?.refresh();
  /** Another choice never stands over the mills of the one before. */
  private readonly reloadAnew = (): void => this.list.current?.refresh({ noRefreshAnim: true });

  /**
   * The page number goes unused, as one reply brings the whole list, which `allLoaded` tells the
   * ListView. Spreading `false` adds no field, so `id` is in the query for iron alone.
   */
  private readonly fetch: FetchPage = (_page, deliver, failed) => {
    const { keyword, province } = this;
    const query = { keyword, province, ...(this.isIron && { id: this.item.id }) };
    const action = this.isIron ? 'index/queryFactory.do' : 'index/queryPriceFactory.do';
    this.requests.loadList<FactoryRecord>(action, query, (mills) => deliver(mills, { allLoaded: true }), {
      background: true,
      failed,
    });
  };

  private readonly search = (keyword: string): void => {
    this.keyword = keyword;
    this.reloadAnew();
  };

  /**
   * State changes later than the call, so the refresh waits in the callback; asked for at once,
   * `fetch` could still send the province of the earlier choice.
   */
  private readonly choose = (chosen: number): void => this.setState({ chosen }, this.reloadAnew);

  /**
   * The way out of an empty list: picks the first choice with an empty province, index 1 in
   * `IRON_CHOICES`. The tag group did not make this choice itself, so the raised `resets` goes to
   * it as `reChecked`. `choices` cannot be null here, since the empty view belongs to a list that
   * is drawn only once they are set.
   */
  private readonly showAll = (): void => {
    const all = this.state.choices!.findIndex(({ province }) => !province);
    this.setState(({ resets }) => ({ chosen: Math.max(0, all), resets: resets + 1 }), this.reloadAnew);
  };

  private readonly toggleFollow = (mill: FactoryRecord): void =>
    toggle(this, {
      // Looks the mill up among the present rows, because `mill` is the row as it was when drawn.
      // Under the followed choice a listed mill counts as followed whatever its `isFollow` says.
      isOn: () => {
        const listed = this.list.current?.getRows().find(({ id }) => id === mill.id);
        return listed && (this.province === FOLLOWED || Boolean(listed.isFollow));
      },
      action: 'index/saveOrdeleteFactory.do',
      fields: { id: mill.id },
      question: `是否取消关注此${this.millWord}？`,
      decline: '再看看',
      // Brings the rows up to date without a new request. With mills 1, 2 and 3 and a change to 2,
      // the followed choice keeps 1 and 3; any other choice keeps all three, with 2 replaced by a
      // copy that has the new `isFollow`.
      done: (isFollow) => {
        const mills = this.list.current?.getRows() ?? [];
        const changed =
          this.province === FOLLOWED
            ? mills.filter(({ id }) => id !== mill.id)
            : mills.map((one) => (one.id === mill.id ? { ...one, isFollow } : one));
        this.list.current?.updateDataSource(changed);
      },
    });

  /**
   * Navigation sits in the callback, so it waits for the check of the mill's `role`. The detail
   * page gets `reload` as `followCallback`, by which a change made there can reach these rows.
   */
  private readonly open = ({ id, name, role }: FactoryRecord): void => {
    const { pid, pName: type } = this.item;
    const route = Number(pid) === SCRAP_STEEL ? 'SteelFactoryDetailPageNews' : 'SteelFactoryDetailPage';
    whenAllowed({ right: role, offer: { channel: pid ?? SCRAP_STEEL } }, () =>
      this.navigateWithHorizontal(route, { id, pid, name, type, followCallback: this.reload }),
    );
  };

  private readonly createHead = (): ReactNode => {
    const { choices, chosen, resets, ads } = this.state;
    return (
      <View>
        {ads.length > 0 && (
          <AdSwiperView
            data={ads}
            autoPlay
            itemClick={({ linkUrl, showTitlebar }) => ActionUtils.intentAction(this, linkUrl, showTitlebar)}
          />
        )}
        <RadioTagGroupView
          data={choices ?? []}
          checkedIndex={chosen}
          reChecked={resets}
          radioChangeAction={(_choice, index) => this.choose(index)}
        />
        <ProvinceSearchBarView
          showLeftPanel={false}
          placeholder={`请输入${this.millWord}名称`}
          searchBarHeight={36}
          searchBarBottomMargin={6}
          searchInputBgColor="#F6F5F5"
          containerStyle={styles.search}
          reloadAction={({ keyword }) => this.search(keyword)}
        />
      </View>
    );
  };

  private readonly createMill = (mill: FactoryRecord): ReactNode => (
    <ZVTouchableOpacity testID="mill" activeOpacity={0.9} style={styles.mill} onPress={() => this.open(mill)}>
      <CorpItemView
        name={mill.name}
        logo={mill.logo}
        province={mill.province}
        city={mill.city}
        showFollow
        isFollow={Boolean(mill.isFollow)}
        followAction={() => this.toggleFollow(mill)}
      />
    </ZVTouchableOpacity>
  );

  /**
   * The mill word is passed on under the followed choice alone; elsewhere it was the province or
   * the keyword that matched nothing.
   */
  private readonly createEmpty = (): ReactNode => (
    <NoMills millWord={this.province === FOLLOWED ? this.millWord : undefined} onAdd={this.showAll} />
  );

  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: this.item.pName ?? '', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}
      >
        {this.state.choices && (
          <ListView<FactoryRecord>
            ref={this.list}
            numColumns={2}
            firstLoader={false}
            pagination={false}
            keyboardDismissMode="on-drag"
            fetchingViewHeight={200}
            style={styles.list}
            headerView={this.createHead}
            emptyView={this.createEmpty}
            onFetch={this.fetch}
            renderItem={this.createMill}
          />
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  // As high as its neighbour.
  mill: { flexGrow: 1 },
  list: { flex: 1, backgroundColor: '#F4F4F4' },
  search: { backgroundColor: 'white' },
});
