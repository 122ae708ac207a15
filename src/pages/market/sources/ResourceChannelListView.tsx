/*
 * Lists the goods of one channel with a province filter, a choice of order, adverts in the first
 * page and a button to publish. On mount the adverts are asked for; the first tab starts its list
 * once that request has ended, the others when they are entered. A choice in the menu changes the
 * state, and the list then fetches again through a request that reads area and order from there.
 * The position comes from the shared globals and may arrive later than the first goods.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import noData from '@imgs/no_data2.png';
import type { DropdownMenuHandle } from '@/components/filters/DropdownMenu';
import type { Pair } from '@/components/filters/entries';
import { CachedImage } from '@/components/images/CachedImage';
import { EmptyPicture } from '@/components/list/EmptyPicture';
import type { ListHandle } from '@/components/list/ListView';
import { QuanListView } from '@/components/list/QuanListView';
import { ResourceItemView } from '@/components/market/ResourceItemView';
import { RequestCover } from '@/components/screen/RequestCover';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { FloatingButton } from '@/components/touch/FloatingButton';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { type FetchPage, listOf } from '@/services/http/paging';
import { navigate } from '@/services/links/navigation';
import { callSeller, type ContactPhone, type GoodsSourcePost } from '@/services/market/goodsSource';
import { findPlace, findPlaceOnWish } from '@/services/regions/location';
import { getProvinceArr } from '@/services/regions/provinceAndCity';
import { toPelko } from '@/services/sharing/handOffs';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { isAdRow, type SourceRow, withAds } from './adRows';
import { ResourceDropdownMenu } from './ResourceDropdownMenu';

type Props = ScreenProps & {
  /** The channel. */
  pid: number | string;
  /** Starts by itself; the others when they are entered. */
  isFirstPage: boolean;
};

type State = TabModuleState & {
  /** A province; null for the whole country once that was chosen. */
  area?: string | null;
  /**
   * Sent to the server as it stands; the sorting is not done here.
   */
  order: 'dateTime' | 'distance';
  /** Counts the choices: each loads the goods anew, also one that changes nothing. */
  choices: number;
};

/**
 * The position in this list is the entry number of the second menu column, so entry 1 is
 * 'distance'. MENU takes its texts from here, which keeps both in step.
 */
const ORDERS = [
  { text: '最新发布', order: 'dateTime' },
  { text: '离我最近', order: 'distance' },
] as const;

/**
 * choose tells the columns apart by position: 0 is the province, 1 the order. Swapping them here
 * would break it.
 */
const MENU = [
  { name: 'category', values: getProvinceArr() },
  { name: 'channel', values: ORDERS.map(({ text }) => text) },
];

/** The goods on offer in one channel. */
export class ResourceChannelListView extends TabModuleBase<Props, State> {
  protected readonly moduleName = 'ResourceChannelListView';
  protected pid = this.props.pid;

  state: State = { order: 'dateTime', choices: 0 };

  private readonly menu = createRef<DropdownMenuHandle>();
  private readonly list = createRef<ListHandle<SourceRow>>();
  /**
   * Not part of the state, so a change draws nothing by itself. It has to be filled before the
   * first page is fetched.
   */
  private ads: AdRecord[] = [];

  /**
   * The goods wait for the adverts because these are mixed in while page one is delivered. A
   * failure begins the list as well, so missing adverts never hold back the goods.
   */
  protected moduleDidMount(): void {
    const begin = () => this.props.isFirstPage && this.start();
    this.requests.loadList<AdRecord>(
      'goodsSource/sourceAd.do',
      { vid: this.pid },
      (ads) => {
        // An advert is drawn as its picture alone, so those without one are dropped.
        this.ads = ads.filter(({ imgUrl }) => imgUrl);
        begin();
      },
      { background: true, isSilent: true, failed: begin },
    );
  }

  /** A list that is there stays as it is when its tab is entered again. */
  protected _onRefresh(): void {
    this.start();
  }

  /**
   * Runs once: later calls find isLoaded set and return. The search for the position is not waited
   * for, so the first request goes out without coordinates if none are known yet.
   */
  private start(): void {
    if (this.isLoaded) return;
    this.isLoaded = true;
    this.list.current?.refresh({ noRefreshAnim: true });
    if (!hasPosition()) void findPlace();
  }

  /**
   * Without this an open filter panel could stay open after its tab was left.
   */
  onLeave(): void {
    super.onLeave();
    this.menu.current?.closeImmediately();
  }

  /**
   * The fields come from a function, so area, order and position are read when it is called and
   * not when this field is set up. Without a position the spread of false adds neither lng nor
   * lat.
   */
  private readonly source = this.requests.pages('goodsSource/sourceData.do', () => ({
    id: this.pid,
    order: this.state.order,
    area: this.state.area,
    ...(hasPosition() && { lng: globals.longitude, lat: globals.latitude }),
  }));

  /**
   * Puts its own step between the request and the list: page 1 gets the adverts, while page 2 and
   * later pass on the bare posts. The end mark goes through unchanged.
   */
  private readonly fetch: FetchPage = (page, deliver, fail, options, place) => {
    const take: typeof deliver = (reply, end) => {
      const posts = listOf<GoodsSourcePost>(reply);
      deliver(page === 1 ? withAds(posts, this.ads) : posts, end);
    };
    this.source(page, take, fail, options, place);
  };

  /**
   * Entry 0 of the provinces stands for no filter and gives null; entry 3 gives the text at place
   * 3. In the other column the entry picks from ORDERS.
   */
  private readonly choose = (column: number, [entry]: Pair): void => {
    this.setState(({ choices }) => ({ choices: choices + 1 }));
    if (column === 0) this.setState({ area: entry ? MENU[0].values[entry] : null });
    else {
      const { order } = ORDERS[entry];
      this.setState({ order });
      if (order === 'distance' && !hasPosition()) this.sortOnceFound();
    }
  };

  /**
   * Finding the position takes time, so both conditions are looked at again afterwards: the screen
   * may be closed, or the user may have gone back to the newest first. Only then is the list
   * loaded again, now with coordinates, or the failure told.
   */
  private sortOnceFound(): void {
    void findPlaceOnWish().then((isFound) => {
      if (this.requests.isClosed || this.state.order !== 'distance') return;
      if (isFound) this.list.current?.refresh({ noRefreshAnim: true });
      else AlertUtils.alertWithMsg('无法获取您的位置，暂不能按距离排序');
    });
  }

  /**
   * The server decides for each post whether this user may call. A null reply or one without
   * isCall leads to the other app instead.
   */
  private readonly callPhone = (id: GoodsSourcePost['id']): void =>
    this.requests.send<ContactPhone | null>('goodsSource/getPhone.do', { id }, (reply) => {
      const offer = () => ({ route: 'NewPurchasePage', data: {} }) as const;
      if (reply?.isCall) callSeller(this.requests, { id, offer, accept: '确定' });
      else toPelko(`ShopDetail?noteID=${id}`, '是否需要打开佩可App?', '如需查看货主电话,请下载佩可废钢App');
    });

  /**
   * Rows are of two kinds and isAdRow has to be asked first, as an advert has no post fields. An
   * advert without a link is shown, but a tap on it does nothing.
   */
  private readonly renderRow = (row: SourceRow): ReactNode => {
    const { navigation } = this.props;
    if (isAdRow(row)) {
      const { imgUrl, linkUrl: url } = row.ad;
      return (
        <ZVTouchableOpacity
          testID="list-ad"
          accessibilityRole="imagebutton"
          accessibilityLabel="广告"
          activeOpacity={0.9}
          style={styles.ad}
          onPress={() => url && navigate(navigation, 'QuanPage', { url, showWebViewTitleBar: true })}
        >
          <CachedImage source={{ uri: imgUrl }} resizeMode="contain" style={styles.adPicture} />
        </ZVTouchableOpacity>
      );
    }
    return (
      <ZVTouchableOpacity
        testID="goods-source"
        activeOpacity={0.9}
        onPress={() => navigate(navigation, 'ResourceDetailPage', { id: row.id })}
      >
        <ResourceItemView {...row} callPhone={this.callPhone} />
      </ZVTouchableOpacity>
    );
  };

  /**
   * The list gets the count of choices as its question, not the area or the order, so this number
   * is what makes it ask again.
   */
  render(): ReactNode {
    return (
      <ResourceDropdownMenu ref={this.menu} data={MENU} bgColor="white" tintColor="#333333" handler={this.choose}>
        <RequestCover requests={this.requests}>
          <QuanListView<SourceRow>
            ref={this.list}
            isResource
            question={this.state.choices}
            style={styles.list}
            onFetch={this.fetch}
            separatorView={() => null}
            renderEmptyView={(height) => <EmptyPicture source={noData} height={height} text="暂无数据" />}
            renderItem={this.renderRow}
          />
          <FloatingButton
            testID="publish-goods"
            icon="plus"
            text="发布"
            label="发布货源"
            onPress={() => navigate(this.props.navigation, 'QuanNewPublishPage')}
          />
        </RequestCover>
      </ResourceDropdownMenu>
    );
  }
}

/**
 * Zero counts as missing: 121.5 and 31.2 give true, 0 and 0 give false. Being a const below the
 * class, it can only be called once the module has been evaluated, which holds for the methods
 * above.
 */
const hasPosition = (): boolean => Boolean(globals.longitude && globals.latitude);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#F7F7F7' },
  // The picture is lower than its place.
  ad: { marginHorizontal: 15, marginBottom: -15 },
  adPicture: { height: 100 },
});
