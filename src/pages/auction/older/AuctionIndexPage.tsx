import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { LineView } from '@/components/lines/LineView';
import { RefreshScrollView } from '@/components/list/RefreshScrollView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { RecordView } from '@/components/status/ErrorBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { userChanges } from '@/services/account/userChanges';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { auctionIndex } from '@/services/storage/cachedReplies';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { settings } from '@/settings';
import { events, LISTING_PUBLISHED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';
import quality from '@imgs/auction/quality.png';
import subscribe from '@imgs/auction/subscribe.png';

import { AuctionCateHeaderView } from '../components/AuctionCateHeaderView';
import { DisposalTitle } from '../components/DisposalTitle';
import type { DisposalAd, DisposalModuleItem } from '../disposalIndex';
import {
  type DisposalPromotionItem,
  type OlderIndexReply,
  olderModulesIn,
  promotionsIn,
  withoutRepeats,
} from './olderIndex';
import { OlderListingLine } from './OlderListingLine';
import { PromoCarouselView } from './PromoCarouselView';

type Shown = Pick<OlderIndexReply, 'adTop' | 'list'> & {
  adCenter: readonly DisposalPromotionItem[][];
  moduleData: readonly DisposalModuleItem[] | null;
};

type State = Shown & { refreshing: boolean; isPublishing: boolean; ids?: ReadIds };

const AD_ASPECT = 0.34765625;
/** Where "我的订阅" stands in the content; it stays in sight while the listings move. */
const SUBSCRIPTIONS = 5;

/** The older home of the disposal board, which only links of the server lead to. */
export default class AuctionIndexPage extends BasePage<ScreenProps, State> {
  static readonly storedReplies = [auctionIndex];

  /** Called with each load, of which a later one can overtake that for another user. */
  private shownAnew = () => {};
  /** The changes that the load under way takes account of. */
  private loadingFor?: number;

  state: State = {
    adTop: globals.zcAdTop,
    adCenter: promotionsIn(globals.zcAdCenter),
    moduleData: olderModulesIn(globals.zcModuleData),
    refreshing: false,
    isPublishing: false,
  };

  protected screenDidMount(): void {
    this.userWatch.loadFirst();
    this.own(events.on(LISTING_PUBLISHED, this.queryData));
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  protected userDidChange(shown: () => void): void {
    this.shownAnew = shown;
    // Who taps while the rights are on their way would put them off with each tap.
    if (this.loadingFor !== userChanges.count()) this.queryData();
  }

  private readonly queryData = (): void => {
    const hasContent = this.state.moduleData !== null;
    const dropsContent = unasked.dropsContent();
    this.loadingFor = unasked.isNow() ? undefined : userChanges.count();
    this.setState({ refreshing: hasContent && !unasked.isNow() });
    this.requests.load<OlderIndexReply>('disposal/index2.do', null, (reply) => this.show(reply), {
      accepts: (reply) => olderModulesIn(reply?.module) !== null,
      background: hasContent,
      failed: (error) => {
        this.loadingFor = undefined;
        if (this.state.list) tellConnectionLost(error);
        this.setState({ refreshing: false, list: dropsContent ? undefined : this.state.list });
      },
    });
  };

  private show({ adTop, adCenter, keyword, module, list, role }: OlderIndexReply): void {
    AuctionUtils.saveAuctionIndex({ adTop, adCenter, keyword, moduleData: module, role });
    this.loadingFor = undefined;
    this.setState({
      adTop,
      adCenter: promotionsIn(adCenter),
      moduleData: olderModulesIn(module),
      list: withoutRepeats(listOf(list)),
      refreshing: false,
    }, () => this.shownAnew());
  }

  private readonly open = (link?: string | null, showTitleBar?: boolean): void => {
    if (link) AuctionUtils.intentAction(this, link, showTitleBar);
  };

  private readonly askToPromote = (): void =>
    AuctionUtils.callPhone('推广详情请拨打业务员电话', this.getUser()?.tel || settings.hotline);

  private renderSheet(): ReactNode {
    const close = () => this.setState({ isPublishing: false });
    const publish = (text: string, type: string) => ({
      text,
      onPress: () => {
        close();
        this.navigateWithHorizontal('AssetNewPublishPage', { type });
      },
    });
    const actions = [publish('发布供应', 'sell'), publish('发布求购', 'buy')];
    return <ActionSheet open={this.state.isPublishing} actions={actions} onClose={close} />;
  }

  private renderContent(modules: readonly DisposalModuleItem[]): ReactNode {
    const { adTop, adCenter, list, refreshing, ids } = this.state;
    const ads = listOf<DisposalAd>(adTop);
    return (
      <RefreshScrollView
        refreshing={refreshing}
        onRefresh={this.queryData}
        stickyHeaderIndices={[SUBSCRIPTIONS]}
      >
        <View style={styles.head}>
          {ads.length > 0 && (
            <AdSwiperView<DisposalAd>
              autoPlay
              data={ads}
              aspectRatio={AD_ASPECT}
              dotRight={false}
              itemClick={({ linkUrl, showTitlebar }) => this.open(linkUrl, showTitlebar)}
            />
          )}
          <AuctionCateHeaderView headData={modules} count={5} screen={this} />
        </View>
        <LineView height={8} />
        <SectionTitleRow
          showBotLine
          iconSource={quality}
          tag="优质商户推广"
          middleView={<PromoteButton onPress={this.askToPromote} />}
          callback={() => this.navigateWithHorizontal('AuctionADListPage')}
        />
        <View>
          <PromoCarouselView data={adCenter} callback={({ linkUrl, showTitleBar }) => this.open(linkUrl, showTitleBar)} />
        </View>
        <LineView height={8} />
        <View>
          <SectionTitleRow showBotLine iconSource={subscribe} tag="我的订阅" callback={() => this.open('zc_subscribe')} />
        </View>
        {list
          ? list.map((row) => (
              <RecordView key={row.id} record={row} render={() => <OlderListingLine row={row} ids={ids} />} />
            ))
          : !refreshing && (
              <View style={styles.failed}>
                <LoadFailedView onRetry={this.queryData} />
              </View>
            )}
      </RefreshScrollView>
    );
  }

  render(): ReactNode {
    const { moduleData } = this.state;
    const title = (
      <DisposalTitle
        onSearch={() => this.navigateWithoutAnimation('AssetSearchPage')}
        onPublish={() => this.setState({ isPublishing: true })}
      />
    );
    return (
      <ScreenFrame
        screen={this}
        bar={moduleData ? { wideTitle: true, titleView: title } : { title: '处置' }}
        overlay={this.renderSheet()}
      >
        {moduleData && this.renderContent(moduleData)}
      </ScreenFrame>
    );
  }
}

const PromoteButton = ({ onPress }: { onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.promote} onPress={onPress}>
    <Text fixedSize style={styles.promoteText}>
      我要推广
    </Text>
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  failed: { height: 200 },
  head: { paddingTop: 8, gap: 6 },
  promote: { alignSelf: 'flex-start', marginLeft: 10, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: '#D6B67A' },
  promoteText: { fontSize: 12, color: 'white' },
});
