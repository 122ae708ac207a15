/*
 * Shows one offer with its video, facts, description and photos, and lets the user report it, keep
 * it as a favourite, share it or call the seller. On mount the channels are loaded quietly in the
 * background, and the offer itself once the page transition is over; a change of user loads both
 * again. What is drawn comes from the source in the state, and a single field says which dialog is
 * open. The first source that arrives also marks the offer as read.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BarButton, BarItem, BottomBar } from '@/components/bars/BottomBar';
import { colors } from '@/components/colors';
import { ReportBox } from '@/components/dialogs/ReportBox';
import { IconButton } from '@/components/icons/IconButton';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { toggleFavourite } from '@/services/account/toggleFavourite';
import { isIphoneX } from '@/services/device/device';
import { cleanTypedHtml, escapeHtml } from '@/services/html/cleanHtml';
import { listOf } from '@/services/http/paging';
import { getImageUrls, photosOf } from '@/services/images/images';
import { getParams } from '@/services/links/navigation';
import { callSeller, type GoodsSourceDetail } from '@/services/market/goodsSource';
import type { ChannelNavigation, QuoteChannel } from '@/services/quotes/markets';
import { toShare } from '@/services/sharing/share';
import { markRead } from '@/services/storage/readMarks';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { events, LISTING_READ } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ReportThanks } from './ReportThanks';
import { SourceVideo } from './SourceVideo';

type Id = number | string;
type Params = {
  id?: Id;
  data?: { id?: Id };
  /** Only what is opened as "new" is marked as read. */
  type?: string;
  /**
   * Changes only the look of the bar: white with a dark icon instead of coloured with a white one.
   */
  isFromResource?: boolean;
  /** Opened from the home tab, which shows what was read. */
  isFromModule0?: boolean;
};

type State = {
  /**
   * Null until the first reply; the frame is then drawn without a body.
   */
  source: GoodsSourceDetail | null;
  /** What the purchase of a membership starts with; null when it could not be loaded. */
  channels: ChannelNavigation | null;
  /**
   * One field for both dialogs, so they cannot be open together. It goes from 'report' to 'thanks'
   * when the report was received, and to null on closing.
   */
  box: 'report' | 'thanks' | null;
};

const REASONS = ['涉嫌诈骗', '虚假货源', '交易纠纷', '人身攻击'];
/** Users write their texts in lines. */
const TEXT_STYLE = '[data-part=content] > div { margin-bottom: 10px; white-space: pre-line }';

/** One offer of goods. */
export default class ResourceDetailPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  /**
   * The id may come directly or inside data, and the direct one wins. Fields are set up in the
   * order they are written, so this has to stay below params.
   */
  private readonly id = this.params.id ?? this.params.data?.id;

  state: State = { source: null, channels: null, box: null };

  protected screenDidMount(): void {
    this.loadChannels();
    afterTransitions(() => this.loadSource());
  }

  /**
   * The callback is handed on to setState, so it runs once the source loaded for the new user is
   * in the state.
   */
  protected userDidChange(shown: () => void): void {
    this.loadChannels();
    this.loadSource(shown);
  }

  private loadChannels(): void {
    this.requests.load<ChannelNavigation>('quote/navigation.do', null, (channels) => this.setState({ channels }), {
      background: true,
      isSilent: true,
      // A reply whose show list is empty is not accepted, so channels keeps its earlier value,
      // which is null at the start.
      accepts: (reply) => listOf(reply?.show).length > 0,
    });
  }

  /**
   * The call may come after a transition, when the page is already closed; the guard then stops
   * it. A reply without an id is not accepted and leaves the source as it was.
   */
  private loadSource(shown?: () => void): void {
    if (this.requests.isClosed) return;
    this.requests.load<GoodsSourceDetail>(
      'goodsSource/detail.do',
      { id: this.id },
      (source) => {
        // Read before setState, as afterwards the state may already hold the new source. A second
        // load after a change of user therefore does not mark the offer again.
        const isFirst = !this.state.source;
        this.setState({ source }, shown);
        if (isFirst) void this.markAsRead();
      },
      { accepts: (source) => source?.id !== undefined },
    );
  }

  /**
   * A missing type counts as 'new'. The mark is awaited before the event goes out, so that whoever
   * listens finds it stored. With another type nothing is marked, yet the event is still sent when
   * the page was opened from the home tab.
   */
  private async markAsRead(): Promise<void> {
    const { type = 'new', isFromModule0 } = this.params;
    if (type === 'new' && this.id !== undefined) await markRead(this.id);
    if (isFromModule0) events.emit(LISTING_READ);
  }

  private readonly call = (): void =>
    callSeller(this.requests, {
      id: this.id,
      // A function, so it takes the channels as they are when it is called. It renames show and
      // more to the names the purchase uses and suggests the first channel: a list that begins
      // with id 7 gives guessVid { id: 7 }. While channels is null, the fields are undefined.
      offer: () => {
        const { show: showData, more: moreData, roleName } = this.state.channels ?? {};
        return { data: { moreData, showData, roleName, guessVid: { id: listOf<QuoteChannel>(showData)[0]?.id } } };
      },
    });

  private readonly toFavor = (): void =>
    toggleFavourite(this, {
      // Reads the state when called, so it sees the present mark and not the one from the time of
      // the tap.
      isOn: () => Boolean(this.state.source?.isFavorite),
      action: 'goodsSource/setFavorite.do',
      fields: { id: this.id },
      // Changes only the mark in the latest source, which keeps the rest of a source loaded in the
      // meantime. A null source stays null.
      done: (isFavorite) => this.setState(({ source }) => ({ source: source && { ...source, isFavorite } })),
    });

  /**
   * The source is there whenever this runs, since both share buttons are drawn only with a source.
   * A new button outside that condition would break the assertion.
   */
  private readonly share = (): void => {
    const { id, tradeAddress, content } = this.state.source!;
    const page = `${settings.dataHost}/data2/quan/goodsSourceDetail.do?id=${id}`;
    toShare(id, tradeAddress, content, page, settings.shareThumbnail, this.getUser()?.corpID);
  };

  private readonly closeBox = (): void => this.setState({ box: null });

  /**
   * An empty description is left out of the request instead of being sent as an empty text. The
   * thanks appear only when the server has replied.
   */
  private readonly sendReport = (reason: string, describe: string): void =>
    this.requests.send('goodsSource/accusation.do', { sourceID: this.id, reason, ...(describe && { describe }) }, () =>
      this.setState({ box: 'thanks' }),
    );

  /**
   * An offer without a count of hits shows 0. A missing address gives null rather than an empty
   * string, because React Native wants text inside a Text and not directly in a View.
   */
  private renderFacts({ tradeAddress, quantity, unit, hits }: GoodsSourceDetail): ReactNode {
    return (
      <View style={styles.card}>
        {tradeAddress ? <Text style={styles.place}>{tradeAddress}</Text> : null}
        <View style={styles.facts}>
          <Text style={styles.quantity}>
            {quantity}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
          <Text style={styles.hits}>{`${hits ?? 0}预览`}</Text>
        </View>
        <Text style={styles.warning}>泽沃提醒您：为规避购买风险，建议您现场交易谨防上当受骗</Text>
      </View>
    );
  }

  /**
   * Builds one HTML text: the typed description first, then a paragraph for each photo at full
   * width. The description passes through cleanTypedHtml, and the addresses are escaped because
   * they stand inside a quoted attribute. The div around the description is what the selector in
   * TEXT_STYLE matches, so removing it would lose the line breaks of the text.
   */
  private renderDescription({ content, photo }: GoodsSourceDetail): ReactNode {
    const photos = photosOf(photo).map((address) => `<p><img src="${escapeHtml(getImageUrls(address))}" width="100%"></p>`);
    return (
      <View style={styles.card}>
        <Text style={styles.heading}>详情描述</Text>
        <HtmlBlock
          html={`<div>${cleanTypedHtml(content)}</div>${photos.join('')}`}
          navigation={this.props.navigation}
          fontSize={14}
          css={TEXT_STYLE}
          isPlain={globals.__IS_ANDROID__}
        />
      </View>
    );
  }

  private renderSource(source: GoodsSourceDetail): ReactNode {
    const { video, content, isFavorite } = source;
    return (
      <View style={[styles.page, { paddingBottom: isIphoneX() ? 20 : 0 }]}>
        <ScrollView>
          {video ? <SourceVideo video={video} navigation={this.props.navigation} /> : null}
          {this.renderFacts(source)}
          {content ? this.renderDescription(source) : null}
        </ScrollView>
        <BottomBar>
          <BarItem icon="warning" text="举报" onPress={() => this.setState({ box: 'report' })} />
          <BarItem
            icon="star"
            text="收藏"
            color={isFavorite ? colors.accent : undefined}
            filled={Boolean(isFavorite)}
            onPress={this.toFavor}
          />
          <BarItem icon="share" text="分享" onPress={this.share} />
          <BarButton text="拨打联系电话" color={globals.__AUCTION_NAV_NAR_BG_COLOR__} onPress={this.call} />
        </BottomBar>
      </View>
    );
  }

  render(): ReactNode {
    const { isFromResource } = this.params;
    const { source, channels, box } = this.state;
    // The share button at the top needs a source with an imgUrl and also the channels, so it may
    // appear later than the page. The one in the bottom bar needs the source alone.
    const bar = {
      title: '货源详情',
      barBGColor: isFromResource ? 'white' : globals.__AUCTION_NAV_NAR_BG_COLOR__,
      showBarBorderBottomLine: isFromResource,
      rightItemView: source?.imgUrl && channels && (
        <IconButton
          label="分享"
          name="more"
          size={20}
          strokeWidth={3}
          color={isFromResource ? colors.text : 'white'}
          style={styles.share}
          onPress={this.share}
        />
      ),
    };
    return (
      <ScreenFrame
        screen={this}
        bar={bar}
        overlay={
          <>
            <ReportBox
              isOpen={box === 'report'}
              reasons={REASONS}
              usual={0}
              placeholder="请描述具体情况和场景…"
              closesOutside
              onSend={this.sendReport}
              onClose={this.closeBox}
            />
            <ReportThanks isOpen={box === 'thanks'} onClose={this.closeBox} />
          </>
        }
      >
        {source && this.renderSource(source)}
      </ScreenFrame>
    );
  }
}

/**
 * The quantity may shrink, so a long one wraps instead of pushing the hits out of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  card: { marginTop: 10, padding: 15, backgroundColor: colors.surface },
  place: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  facts: { marginTop: 6, flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  quantity: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.price },
  unit: { fontSize: 12 },
  hits: { fontSize: 12, color: colors.faintText },
  warning: {
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    fontSize: 14,
    lineHeight: 20,
    color: colors.softText,
  },
  heading: { marginBottom: 10, fontSize: 16, fontWeight: 'bold', color: colors.text },
});
