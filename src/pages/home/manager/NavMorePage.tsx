import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ChannelItem, ChannelNavigation, ChannelOrder } from '@/services/channels/ChannelOrderUtils';
import { listOf } from '@/services/http/paging';
import { isAppleAuditorOrNobody } from '@/services/account/account';
import { getParams } from '@/services/links/navigation';
import { whiteBar } from '@/services/Utils';
import { afterTransitions } from '@/base/afterTransitions';
import {
  __NAV_BAR_UPDATE__,
  __SYS_WIDTH_UPDATE__,
  __VERARODA_MODULES_RELOAD_NOTIFICATION__,
  __VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__,
  __VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__,
  __VERARODA_VIP_MODULES_RELOAD_NOTIFICATION__,
  events,
} from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { ChannelChips } from './ChannelChips';
import { raiseChannelFlags, saveChannelOrder } from './saveChannelOrder';
import { SpecialistFooter } from './SpecialistFooter';

type Params = {
  /** The tab that opened the manager and goes to the channel that is tapped. */
  type?: string;
  /** The event by which a tapped channel is announced, too. */
  notificationKey?: string;
};

type State = {
  channels: { showData: ChannelItem[]; moreData: ChannelItem[]; roleName: string } | null;
  /** An order that the server could not take. */
  unsaved: ChannelOrder | null;
  /** Nothing is sold to reviewers of the app stores, nor to visitors. */
  sellsNothing: boolean;
};

/** What makes each tab go to a channel. */
const SWITCH_EVENTS: Record<string, string> = {
  home: __VERARODA_MODULES_RELOAD_NOTIFICATION__,
  spot: __VERARODA_SPOT_MODULES_RELOAD_NOTIFICATION__,
  resource: __VERARODA_RESOURCE_MODULES_RELOAD_NOTIFICATION__,
  vip: __VERARODA_VIP_MODULES_RELOAD_NOTIFICATION__,
};
const MEMBER = '已购买';

const channelsIn = (rows: unknown) =>
  listOf<ChannelItem>(rows).filter(({ id, text }) => id !== undefined && id !== null && typeof text === 'string');

/** The user's channels and the others: to go to one, to bring them into order, and to buy more. */
export default class NavMorePage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = { channels: null, unsaved: null, sellsNothing: true };

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.loadChannels();
  }

  /** Who has bought channels finds them among the own ones. */
  protected userDidChange(shown: () => void): void {
    this.loadChannels(shown);
  }

  private loadChannels(shown?: () => void): void {
    const sell = (sellsNothing: boolean) => () => this.setState({ sellsNothing });
    void isAppleAuditorOrNobody(sell(true), sell(false));
    this.requests.load<ChannelNavigation | null>(
      'index/navigation.do',
      null,
      (reply) =>
        this.setState(
          {
            channels: {
              showData: channelsIn(reply?.showData),
              moreData: channelsIn(reply?.moreData),
              roleName: reply?.roleName ?? '',
            },
          },
          shown,
        ),
      { accepts: (reply) => Array.isArray(reply?.showData) },
    );
  }

  protected screenWillUnmount(): void {
    events.emit(__NAV_BAR_UPDATE__);
    events.emit('NavSpotDataHasChange');
  }

  private goTo({ id }: ChannelItem): void {
    const name = SWITCH_EVENTS[this.params.type ?? ''];
    if (name) events.emit(name, id);
  }

  private readonly chooseOwn = (channel: ChannelItem, index: number): void => {
    this.goTo(channel);
    events.emit(this.params.notificationKey ?? 'defaultNotificationKey', { data: channel, index });
    // Most tabs have come to the front by now, which has closed this screen.
    this.goBack();
    raiseChannelFlags();
  };

  private readonly sort = (): void =>
    this.navigateWithHorizontal('NavSubscribePage', {
      array: this.state.channels?.showData,
      type: this.params.type,
      callback: this.save,
    });

  /** What was dragged stays in sight, whether or not the server takes it. */
  private readonly save = (order: ChannelOrder): void => {
    this.setState(({ channels }) => ({
      channels: channels && { ...channels, showData: order.dataArray },
      unsaved: null,
    }));
    afterTransitions(async () => {
      const isSaved = await this.requests.during(saveChannelOrder(order));
      if (!isSaved && !this.requests.isClosed) this.setState({ unsaved: order });
    });
  };

  private renderHead({ roleName, showData }: NonNullable<State['channels']>): ReactNode {
    const sells = !this.state.sellsNothing && roleName !== '';
    return (
      <View style={styles.band}>
        <Text style={styles.heading}>
          我的频道
          {sells && <Text style={styles.role}>{` ( ${roleName} ) `}</Text>}
        </Text>
        {sells && (
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={styles.buy}
            onPress={() => this.navigateWithHorizontal('NewPurchasePage', {})}
          >
            <Text style={styles.buyText}>{roleName === MEMBER ? '点击续费' : '点击购买'}</Text>
          </ZVTouchableOpacity>
        )}
        {showData.length > 1 && (
          <ZVTouchableOpacity accessibilityRole="button" style={styles.sort} onPress={this.sort}>
            <Icon name="sort" size={16} color="#666666" />
            <Text style={styles.sortText}>排序</Text>
          </ZVTouchableOpacity>
        )}
      </View>
    );
  }

  render(): ReactNode {
    const { channels, unsaved } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ ...whiteBar, title: '全部频道' }}>
        {channels && (
          <ScrollView>
            {this.renderHead(channels)}
            {unsaved && (
              <ZVTouchableOpacity accessibilityRole="button" style={styles.unsaved} onPress={() => this.save(unsaved)}>
                <Text style={styles.unsavedText}>新的顺序没有保存成功，点击重新保存</Text>
              </ZVTouchableOpacity>
            )}
            <ChannelChips isOwn channels={channels.showData} onPress={this.chooseOwn} />
            {channels.moreData.length > 0 && (
              <>
                <View style={styles.band}>
                  <Text style={styles.heading}>其他频道</Text>
                </View>
                <ChannelChips channels={channels.moreData} onPress={(channel) => this.goTo(channel)} />
              </>
            )}
            <SpecialistFooter />
          </ScrollView>
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  band: {
    minHeight: 44,
    paddingHorizontal: 15,
    paddingVertical: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    backgroundColor: '#F4F4F4',
  },
  heading: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  role: { fontSize: 14, fontWeight: 'normal' },
  buy: { marginLeft: 8, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 4, backgroundColor: '#FF3030' },
  buyText: { fontSize: 13, color: 'white' },
  sort: { marginLeft: 'auto', paddingLeft: 10, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 4 },
  sortText: { fontSize: 14, color: '#666666' },
  unsaved: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: '#FFF6E5' },
  unsavedText: { fontSize: 14, color: '#C25E00' },
});
