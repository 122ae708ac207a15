import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { VarNavigatorBar } from '@/components/bars/VarNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SwipeArea, type SwipeHandlers } from '@/native/input/SwipeArea';
import { ChannelOrderUtils } from '@/services/channels/ChannelOrderUtils';
import { openChannelManager } from '@/services/channels/openChannelManager';
import { whenAllowed } from '@/services/account/whenAllowed';
import { type ChannelNavigation, marketParams, type QuoteChannel, type QuoteMarketRow } from '@/services/quotes/markets';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { SelfOpening } from '@/services/state/SelfOpening';
import { getParams } from '@/services/links/navigation';
import { events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type OldSpotParams, openedChannel, presetFilter, soundNavigation } from './channels';
import { SpotMarkets } from './components/SpotMarkets';

type State = {
  navigation: ChannelNavigation;
  /** Nothing until the channels have arrived. */
  channel: QuoteChannel | null;
  /** Rises when the markets are to be asked for anew. */
  edition: number;
};

const SWIPE = 10;

/** The prices of one channel, opened from a menu; without a title, those of all channels in turn. */
export default class OldSpotPage extends BasePage<ScreenProps, State> {
  private readonly params: OldSpotParams = getParams(this);
  private readonly channelsChanged = new ReloadFlag('spotDidUpdateNavigationData');
  private travel = 0;

  state: State = { navigation: {}, channel: null, edition: 0 };

  protected screenDidMount(): void {
    this.load();
    if (this.params.pName) return;
    const listeners: Record<string, (payload?: any) => void> = {
      spot_subscribe_item_key: ({ data }) => this.change(data),
      NavSpotDataHasChange: (order) => {
        const show = order && ChannelOrderUtils.getSortArray(this.state.navigation.show, order);
        if (show) this.setState(({ navigation }) => ({ navigation: { ...navigation, show: [...show] } }));
      },
    };
    for (const [name, listener] of Object.entries(listeners)) this.own(events.on(name, listener));
  }

  protected userDidChange(shown: () => void): void {
    this.channelsChanged.take();
    this.load(shown);
  }

  protected componentDidFocus(): void {
    if (!this.params.pName && this.channelsChanged.take()) this.load();
  }

  private load(shown?: () => void): void {
    this.requests.load<ChannelNavigation>(
      'quote/navigation.do',
      null,
      (reply) => {
        const navigation = soundNavigation(reply);
        const inFront = shown && !this.params.pName && this.state.channel?.id;
        const channel = navigation.show.find(({ id }) => id === inFront) ?? openedChannel(this.params, navigation);
        // After a login or a purchase the list loads again by itself.
        this.setState(({ edition }) => ({ navigation, channel, edition: shown ? edition : edition + 1 }), shown);
      },
      { accepts: (reply) => soundNavigation(reply).show.length > 0 },
    );
  }

  private readonly open = (row: QuoteMarketRow): void => {
    const { navigation, channel } = this.state;
    const { id } = channel!;
    const { show: showData, more: moreData, roleName } = navigation;
    whenAllowed({ right: row.hasRight, offer: { data: { moreData, showData, roleName, guessVid: { id } } } }, () =>
      this.navigateWithHorizontal('OldSpotDetailPage', { data: marketParams(row, id) }),
    );
  };

  private readonly single = new SelfOpening();

  private readonly openSingle = (rows: QuoteMarketRow[]): void => {
    if (!this.props.navigation.isFocused()) return;
    const [first] = rows;
    this.single.take(rows.length === 1 ? `${first.id} ${first.hasRight}` : undefined, () => this.open(first));
  };

  private change(channel?: { id: number | string }): void {
    // Others may name a channel without its filters.
    const known = this.state.navigation.show?.find(({ id }) => id === channel?.id);
    if (known && known.id !== this.state.channel?.id) this.setState({ channel: known });
  }

  private readonly swipe: SwipeHandlers = {
    onSwipeStart: () => (this.travel = 0),
    onSwipe: (travel) => (this.travel = travel),
    onSwipeEnd: () => {
      if (Math.abs(this.travel) <= SWIPE) return;
      const channels = this.state.navigation.show ?? [];
      const place = channels.findIndex(({ id }) => id === this.state.channel?.id);
      this.change(channels[place + (this.travel < 0 ? 1 : -1)]);
    },
  };

  private readonly toMore = (): void => {
    const { show: showData, more: moreData, roleName } = this.state.navigation;
    openChannelManager('spot', { showData, moreData, roleName });
  };

  private createBar() {
    const { pName } = this.params;
    if (pName) return { title: pName, barBGColor: globals.__NAV_TWO_BG_COLOR__ };
    const { navigation, channel } = this.state;
    if (!channel) return { title: '行情', backButtonShow: false };
    return (
      <VarNavigatorBar
        showData={navigation.show ?? []}
        selectedID={channel.id}
        barBGColor={globals.__NAV_TWO_BG_COLOR__}
        tabClickListener={(id) => this.change({ id })}
        toMoreAction={this.toMore}
      />
    );
  }

  render(): ReactNode {
    const { channel, edition } = this.state;
    const { pName } = this.params;
    return (
      <ScreenFrame screen={this} bar={this.createBar()}>
        {channel && (
          <SwipeArea enabled={!pName} handlers={this.swipe} style={styles.content}>
            <SpotMarkets
              key={`${channel.id} ${edition} ${JSON.stringify(channel.quoteList)}`}
              channelId={channel.id}
              columns={channel.quoteList ?? []}
              filter={pName ? presetFilter(this.params, channel) : {}}
              onOpen={this.open}
              onArrive={this.openSingle}
            />
          </SwipeArea>
        )}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ content: { flex: 1 } });
