import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BarButton, BarItem, BottomBar, FavouriteItem } from '@/components/bars/BottomBar';
import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { IconButton } from '@/components/icons/IconButton';
import { LineView } from '@/components/lines/LineView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { toggleFavourite } from '@/services/account/toggleFavourite';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { toShare, toSharePureImage } from '@/services/sharing/share';
import { markRead } from '@/services/storage/readMarks';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { TipsBox } from './components/TipsBox';
import { exportListing } from './exportListing';
import { BODY_STYLE, hasRight, type ListingParams } from './listing';
import { type DisposalInfoDetail, isCallable, propertiesOf } from './olderListing';

/** Beside what a trader offers on the older board there are notices of sales and non-ferrous resources. */
const PUBLISHED: Record<string, string> = { new: 'disposal/getNews.do', fyszy: 'index/getFysNews.do' };

const LIST_STYLE = `${BODY_STYLE}
  ul { margin: 0; padding: 5px; line-height: 30px }
  li { height: 30px; overflow: hidden; border-bottom: 1px solid #ccc }`;

type Params = ListingParams & {
  /** Leaves out the export. */
  isHidden?: boolean;
};

type State = { item: DisposalInfoDetail | null };

/** An item of the older disposal board, a non-ferrous resource, or a supply of the marketplace. */
export default class AuctionDetailPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly type = this.params.type ?? 'new';
  private readonly isPublished = Object.hasOwn(PUBLISHED, this.type);

  state: State = { item: null };

  protected screenDidMount(): void {
    afterTransitions(() => this.queryData());
  }

  protected userDidChange(shown: () => void): void {
    this.queryData(shown);
  }

  private get request() {
    return { type: this.type, id: this.params.id };
  }

  private mayCall({ roleID }: DisposalInfoDetail): boolean {
    return hasRight(roleID, this.params.isFromResource);
  }

  private queryData(shown?: () => void): void {
    const usual = this.isPublished ? PUBLISHED[this.type] : 'disposal/detail.do';
    const action = this.params.isFromResource ? 'business/detail.do' : usual;
    const show = (item: DisposalInfoDetail) => this.show(item, shown);
    this.requests.load<DisposalInfoDetail>(action, this.request, show, { accepts: (item) => Boolean(item?.title || item?.content) });
  }

  private show(item: DisposalInfoDetail, shown?: () => void): void {
    const { id } = this.params;
    this.setState({ item }, shown);
    if (this.type === 'new' && id !== undefined && this.mayCall(item)) void markRead(id);
  }

  private readonly callOrPay = (item: DisposalInfoDetail): void =>
    whenAllowed({ right: this.mayCall(item), offer: this.toShop }, () =>
      AuctionUtils.callWithWarning(item.sms || item.tel),
    );

  /** Sells the right to call. */
  private readonly toShop = (): void => {
    if (this.params.isFromResource) this.navigateWithVertical('PurchasePage', { guessVid: { id: UNKNOWN_CHANNEL } });
    else this.navigateWithVertical(this.type === 'fyszy' ? 'FyszyPurchasePage' : 'AuctionPurchasePage');
  };

  private readonly toFavor = (): void =>
    toggleFavourite(this, {
      isOn: () => Boolean(this.state.item?.isFavorite),
      action: (isFavorite) => (isFavorite ? 'disposal/saveFavorite.do' : 'disposal/deleteFavorite.do'),
      fields: this.request,
      done: (isFavorite) => this.setState(({ item }) => ({ item: item && { ...item, isFavorite } })),
    });

  private readonly toShare = ({ title }: DisposalInfoDetail): void => {
    const text = '我在用泽沃资讯查看信息，强烈推荐！';
    toShare(this.params.id, text, title, null, settings.shareThumbnail, this.getUser()?.corpID);
  };

  private readonly goPdf = (item: DisposalInfoDetail): void => {
    const { title } = item;
    const gate = { right: this.mayCall(item), offer: { reason: 'customersOnly', route: 'AuctionPurchasePage' } } as const;
    whenAllowed(gate, () =>
      exportListing(this.requests, title, ['disposal/getPdf.do', { articleId: this.params.id, title }]),
    );
  };

  private renderHead({ title, tradeAddress, datetime, updateTime }: DisposalInfoDetail): ReactNode {
    return (
      <View style={styles.part}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.origin}>
          <Text style={[styles.quiet, styles.place]}>{tradeAddress && `${tradeAddress}(所在地)`}</Text>
          <Text style={styles.quiet}>{`发布时间：${datetime || updateTime || ''}`}</Text>
        </View>
      </View>
    );
  }

  private renderItem(item: DisposalInfoDetail): ReactNode {
    return (
      <View style={[styles.page, { paddingBottom: isIphoneX() ? 20 : 0 }]}>
        <ScrollView>
          <TipsBox
            text={
              this.isPublished
                ? '同城交易请当面进行，外地交易信息或低价商品请慎重，切勿支付定金，谨防上当受骗。'
                : '为规避购买风险，建议您现场交易，谨防上当受骗!'
            }
          />
          {this.renderHead(item)}
          <LineView height={8} />
          <View style={styles.part}>
            {propertiesOf(item).map(([label, value]) => (
              <Text key={label} style={styles.property}>
                {label + value}
              </Text>
            ))}
          </View>
          <LineView height={8} />
          <View style={styles.part}>
            <HtmlBlock html={item.content} navigation={this.props.navigation} css={LIST_STYLE} />
          </View>
        </ScrollView>
        {this.renderBottomBar(item)}
      </View>
    );
  }

  private renderBottomBar(item: DisposalInfoDetail): ReactNode {
    const mayCall = this.mayCall(item);
    const isClosed = this.isPublished && !isCallable(item);
    return (
      <BottomBar>
        <FavouriteItem isFavorite={item.isFavorite} onPress={this.toFavor} />
        {this.isPublished && <BarItem icon="share" text="分享" onPress={() => this.toShare(item)} />}
        {!this.params.isHidden && (
          <BarItem
            icon="download"
            text="导出至微信"
            color={mayCall ? undefined : '#B5B5B5'}
            onPress={() => this.goPdf(item)}
          />
        )}
        <BarButton
          text={mayCall ? '拨打联系电话' : '查看联系方式'}
          color={isClosed ? 'gray' : globals.__AUCTION_NAV_NAR_BG_COLOR__}
          disabled={isClosed}
          onPress={() => this.callOrPay(item)}
        />
      </BottomBar>
    );
  }

  private barProps(): NavigatorBarProps {
    const { isFromResource } = this.params;
    const picture = this.state.item?.imgUrl;
    return {
      title: '信息详情',
      barBGColor: isFromResource ? 'white' : globals.__AUCTION_NAV_NAR_BG_COLOR__,
      showBarBorderBottomLine: isFromResource,
      rightItemView: picture && (
        <IconButton
          label="分享图片"
          name="more"
          size={20}
          strokeWidth={3}
          color={isFromResource ? '#454545' : 'white'}
          style={styles.sharePicture}
          onPress={() => toSharePureImage(picture)}
        />
      ),
    };
  }

  render(): ReactNode {
    const { item } = this.state;
    return (
      <ScreenFrame screen={this} bar={this.barProps()} overlay={item && this.waterMark()}>
        {item && this.renderItem(item)}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  part: { paddingHorizontal: 15, paddingVertical: 10 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: 'black' },
  origin: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  place: { flexShrink: 1 },
  quiet: { fontSize: 14, color: 'gray' },
  property: { fontSize: 16, lineHeight: 26, color: '#6B6B6B' },
  sharePicture: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
