/*
 * Shows news rows, flash news, price notices and article cards in their variants, and a tabbed
 * feed that loads its rows by request. The simple sections draw fixed items and keep at most a
 * little local state. The tabbed one mounts a Channel for each feed; every Channel owns its list,
 * and the pager reaches the mounted ones through an array of refs when the tab changes.
 */
import { createRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AdjustPriceRowView, type PriceNotice } from '@/components/feed/AdjustPriceRowView';
import { ArticleCardRowView } from '@/components/feed/ArticleCardRowView';
import { FeedItemRow } from '@/components/feed/FeedItemRow';
import { FlashNewsItemView } from '@/components/feed/FlashNewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { TimelineNewsRowView } from '@/components/feed/TimelineNewsRowView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { changeModule } from '@/components/tabs/changeModule';
import { TabModuleBase } from '@/components/tabs/TabModuleBase';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { HttpUtils } from '@/services/http/HttpUtils';
import { Tools } from '@/services/Tools';
import { settings } from '@/settings';
import type { ScreenProps } from '@/base/navigationTypes';

const picture = `${settings.imageHost}/pictures/news/1.jpg`;

/**
 * The id 300201 occurs twice, once as news and once as an ad, so an id alone does not identify an
 * entry in this list.
 */
const ITEMS: NewsItem[] = [
  {
    id: 300301,
    type: 'news',
    text: '华东地区废钢价格稳中有涨，主流钢厂到货量回升，市场成交氛围转暖，部分基地惜售情绪升温，预计短期内仍以窄幅震荡为主，后市需关注成品材走势',
    channelName: '废钢',
    hits: 1280,
    time: '10:35',
    defaultPicUrl: picture,
  },
  { id: 300201, type: 'news', text: '已经读过的一条：江岭今日废钢采购价上调30元/吨', channelName: '调价', hits: 0, time: '09:12' },
  { id: 340001, type: 'zvhNew', text: '置顶：本周钢市述评', channelName: '泽沃号', hits: 56, time: '08:00', top: true },
  { id: 650001, type: 'fyszy', text: '已读的置顶：某钢厂一批废旧设备公开处置', channelName: '处置', time: '05-06', top: true, defaultPicUrl: picture },
  { id: 300201, type: 'ad', text: '加入泽沃会员，实时掌握全国废钢行情，专属客服一对一服务，短信报价及时到达，更有行业报告与价格预测等多项权益等你来领取，现在开通立享优惠，名额有限', link: 'https://example.com/ad', color: '#E8590C', hits: 320, time: '11:00', defaultPicUrl: picture },
  { id: 5, type: 'notice', text: '一条只告知、不打开任何页面的消息', time: '05-05' },
  { id: 6, type: 'zichan', text: '江苏某企业报废车辆一批招标出售', channelName: '资产', hits: 12, time: '05-04' },
];

/**
 * Rows are keyed by index because ids repeat. The ids prop holds strings although the items carry
 * numbers, so a comparison between them has to convert one side.
 */
function Feed({ useNewStyle }: { useNewStyle: boolean }) {
  // Holds the original objects from ITEMS, and includes compares them by identity. The handlers
  // must therefore pass item itself: the copy made for the row would never match, and matching by
  // id would also mark the other entry with 300201.
  const [deleted, setDeleted] = useState<NewsItem[]>([]);
  const remove = (item: NewsItem) => setDeleted([...deleted, item]);
  return (
    <ScrollView>
      {ITEMS.map((item, index) => (
        <FeedItemRow
          key={index}
          item={{ ...item, deleted: deleted.includes(item) }}
          index={index}
          ids={['300201', '650001']}
          useNewStyle={useNewStyle}
          isManage
          deleteBySelf={() => remove(item)}
          deleteAction={() => remove(item)}
          goShare={({ id, text }) => Tools.toShare(id, '', text, null, settings.shareThumbnail)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A section's View is a component without props of its own, so each style gets a small wrapper
 * that fixes useNewStyle.
 */
const TimelineFeed = () => <Feed useNewStyle />;
const ClassicFeed = () => <Feed useNewStyle={false} />;

type ChannelProps = ScreenProps & { feed: string };

/**
 * One tab's feed. The requests and the ids in its state come from the base class, and the instance
 * itself goes to each row as context. Both the first page and later ones are fetched through the
 * list's onFetch.
 */
class Channel extends TabModuleBase<ChannelProps> {
  protected readonly moduleName = 'GalleryChannel';
  /**
   * Read once, when the instance is constructed, so it would not follow a later change of the feed
   * prop, whereas render reads the prop anew.
   */
  protected pid = this.props.feed;
  // The list loads by itself when it is first drawn.
  protected isLoaded = true;
  private readonly list = createRef<ListHandle<NewsItem>>();

  /**
   * Passes the refresh on to the list. Before the list is mounted the ref is null and the call
   * does nothing.
   */
  protected _onRefresh(): void {
    this.list.current?.refresh();
  }

  render() {
    return (
      <ListView<NewsItem>
        ref={this.list}
        onFetch={this.requests.pages('gallery/feed.do', { feed: this.props.feed })}
        separatorView={() => null}
        renderItem={(item, index) => (
          <FeedItemRow item={item} index={index} ids={this.state.ids} context={this} />
        )}
      />
    );
  }
}

/**
 * The keys are the tab labels and the values go to the server as the feed parameter. Their order
 * here is the order of the tabs and of the refs in Channels.
 */
const CHANNELS = { 废钢: 'long', 钢厂: 'short', 有色: 'empty' };

function Channels() {
  // A ref and not state, since storing a module must not cause a redraw. Position i belongs to tab
  // i, which is what lets changeModule be given the array together with the change.
  const modules = useRef<(Channel | null)[]>([]);
  return (
    <TabPagerView
      barHeight={40}
      underline={false}
      activeColor="#3675fc"
      tabsBarBgColor="#fff"
      handleChangeTab={(change) => changeModule(modules.current, change)}
    >
      {Object.entries(CHANNELS).map(([name, feed], index) => (
        <TabPage key={name} tabLabel={name}>
          <Channel
            ref={(module) => {
              // React calls this with null when the channel unmounts, so an entry can be null and
              // the array keeps its positions.
              modules.current[index] = module;
            }}
            navigation={HttpUtils.navigation!}
            feed={feed}
          />
        </TabPage>
      ))}
    </TabPagerView>
  );
}

/**
 * Props written after the spread win, so the second flash item shows 05-06 instead of 10:35. It is
 * also the one with a push switch: pushAndConfig flips the state here and the new value comes back
 * as push.
 */
function OtherRows() {
  const [push, setPush] = useState(false);
  const news = { time: '10:35', title: '【东岭钢铁】6月1日起废钢采购价格上调20元/吨，重废执行2680元/吨' };
  return (
    <ScrollView>
      <TimelineNewsRowView {...news} isFirst isIron />
      <TimelineNewsRowView {...news} isRead img={picture} />
      <TimelineNewsRowView title="没有括号的标题" time="05-06" isIron isLast />
      <View style={styles.grey}>
        <FlashNewsItemView {...news} />
        <FlashNewsItemView
          {...news}
          time="05-06"
          img={picture}
          pId={7}
          push={push}
          logo={`${settings.imageHost}/pictures/logo/3.jpg`}
          pushAndConfig={() => setPush(!push)}
        />
      </View>
    </ScrollView>
  );
}

const NOTICES: PriceNotice[] = [
  { id: 1, title: '东岭钢铁', priceStr: '6月1日起废钢采购价格上调20元/吨，重废执行2680元/吨，其余料型同步调整，以到厂时间为准。', dateTime: '10:35', uad: '上调20', pid: 7 },
  { id: 2, title: '江阴市场', priceStr: '重废不含税主流报价2210元/吨。', dateTime: '05-06', uad: '下跌10', push: true, pid: 8 },
];

function PriceNotices() {
  // Without ppid, only the second notice shows the push control and both can be shared. With 21,
  // both show push and neither shows share. A ppid of 0 would count as none. The ids can repeat as
  // keys because each call returns a separate array.
  const cards = (ppid?: number) =>
    NOTICES.map((data, index) => (
      <AdjustPriceRowView key={data.id} {...{ data, index, ppid }} showPush={index === 1 || Boolean(ppid)} showShare={!ppid} />
    ));
  return (
    <ScrollView>
      {cards()}
      {cards(21)}
    </ScrollView>
  );
}

function ArticleCards() {
  const article = {
    title: '废钢市场月报：需求回升，价格重心上移',
    description: '本月电炉开工率回升至六成以上，钢厂补库带动到货价格走高，预计下月仍以震荡偏强为主，基地出货节奏加快。',
    time: '10:35',
    hits: 1280,
  };
  // The last card overrides hits with null and has no picture, so it shows the row with both
  // absent.
  return (
    <ScrollView>
      <ArticleCardRowView {...article} img={picture} />
      <ArticleCardRowView {...article} img={picture} isRead />
      <ArticleCardRowView {...article} hits={null} />
    </ScrollView>
  );
}

export const feedSections = [
  { title: '时间线资讯', View: TimelineFeed },
  { title: '图文资讯', View: ClassicFeed },
  { title: '频道资讯', View: Channels },
  { title: '快讯', View: OtherRows },
  { title: '调价与快讯', View: PriceNotices },
  { title: '文章卡片', View: ArticleCards },
];

const styles = StyleSheet.create({ grey: { paddingVertical: 10, backgroundColor: '#F6F5F5' } });
