import type { ReactNode, Ref } from 'react';

import { TabTitle } from '@/components/bars/TabTitle';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ChannelPager } from '@/components/tabs/ChannelPager';
import { labelledOf, listOf } from '@/services/http/paging';
import { whenAllowed } from '@/services/account/whenAllowed';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events, REPORT_CHANNELS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ReportChannelItem } from './report';
import { VipReportChannelView } from './VipReportChannelView';

/** Told by the channel manager. */
const CHANNEL_CHOSEN = 'vip_news_subscribe_item_key';

type State = {
  /** Nothing until the server has answered. */
  channels: readonly ReportChannelItem[] | null;
  /** Rises with the answers for which every channel begins anew. */
  edition: number;
  allWidth: number;
};

/** The research reports of each channel, as the third tab. */
export default class VipPage extends BasePage<ScreenProps, State> {
  private readonly isFromModule0 = Boolean(getParams(this).isFromModule0);

  state: State = { channels: null, edition: 0, allWidth: globals.__ScreenWidth__ };

  protected screenDidMount(): void {
    this.own(events.on(REPORT_CHANNELS_CHANGED, () => this.loadChannels(true)));
    this.own(events.on(CHANNEL_CHOSEN, () => this.loadChannels()));
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.setState({ allWidth: globals.__ScreenWidth__ })));
    this.loadChannels();
  }

  /** A login or a logout leads to the first channel. After a purchase or an unseen login the reader stays where he is. */
  protected userDidChange(shown: () => void): void {
    this.loadChannels(false, shown, this.userWatch.isForSameUser());
  }

  /** What the reader sees already stays while it is renewed, and after a failure. */
  private loadChannels(quietly = false, shown?: () => void, staysInPlace = false): void {
    const keepsContent = this.state.channels !== null;
    const show = (reply: unknown) => {
      const rows = listOf<ReportChannelItem>(reply);
      const channels = labelledOf<ReportChannelItem>(rows[0]?.values ? rows : rows.slice(1));
      this.setState(({ edition }) => ({ channels, edition: staysInPlace ? edition : edition + 1 }), shown);
    };
    this.requests.load('report/navigation.do', null, show, {
      accepts: Array.isArray,
      keepsContent,
      background: quietly && keepsContent,
    });
  }

  /** For a button at the end of the tabs; there is none as long as all users have the same channels. */
  openChannelManager(): void {
    whenAllowed({ needsLogin: true, right: this.getUser() }, () =>
      this.navigateWithHorizontal('NavMorePage', {
        showData: this.state.channels,
        type: 'vip',
        notificationKey: CHANNEL_CHOSEN,
      }),
    );
  }

  render(): ReactNode {
    const { navigation } = this.props;
    const { channels, edition, allWidth } = this.state;
    const title = (
      <TabTitle
        width={allWidth}
        start={this.isFromModule0 ? 'back' : 'brand'}
        searchID="report-search"
        navigation={navigation}
        onSearch={() => this.navigateWithoutAnimation('VipNewsListPage', { text: '' })}
      />
    );
    return (
      <ScreenFrame screen={this} bar={{ customNavBar: title }}>
        <ChannelPager key={edition} channels={channels ?? []}>
          {(channel, ref) => (
            <VipReportChannelView ref={ref as Ref<VipReportChannelView>} showData={channel} navigation={navigation} />
          )}
        </ChannelPager>
      </ScreenFrame>
    );
  }
}
