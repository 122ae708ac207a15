/*
 * Shows messages grouped by day, unfolds a day on a tap and has a message read aloud. The list
 * component holds the rows: a fetch fills it, and later changes take its rows, pass them through a
 * function of smsDays and write them back. A day without messages loads them before it is toggled.
 * If an open day lies above the tapped one, toggle leaves a putBack behind, which settle runs once
 * the new day is fully unfolded.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Deliver, type FetchPage, type ListHandle, ListView } from '@/components/list/ListView';
import { LoadingView } from '@/components/status/LoadingView';
import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { speak } from '@/services/device/speech';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import type { ChannelProps } from '../feed/FeedModule';
import { SmsDay, SmsSkeleton } from './SmsDay';
import { openFirst, type SmsDayGroup, type SmsMessage, toggleDay, togglePlay } from './smsDays';

/**
 * nav holds the days and list the messages of one day: on a fetch both go to openFirst, and on a
 * request with a time only list is used.
 */
type Reply = { box?: { nav?: SmsDayGroup[] | null; list?: SmsMessage[] | null } | null };
type State = TabModuleState & { isLoading: boolean };

const ACTION = 'index/indexByProduct_v2.do';
const LOADING_MS = 1000;

/** Tells how far below the first view the other one begins. */
function measure(from: View | null | undefined, to: View, done: (distance: number) => void): void {
  // Both places are in window coordinates, so a frame at 150 and a head at 430 give 280. Without a
  // first view, done is not called.
  from?.measureInWindow((_x, start) => to.measureInWindow((_left, place) => done(place - start)));
}

/** The channel with the price messages that mills send, day by day. */
export class HomeSmsModule extends TabModuleBase<ChannelProps, State> {
  protected readonly moduleName = 'HomeSmsModule';
  protected pid = this.props.pid;
  /** The list loads by itself. */
  protected isLoaded = true;
  private readonly list = createRef<ListHandle<SmsDayGroup>>();
  private readonly frame = createRef<View>();
  /**
   * Keyed by date. React calls the ref with null when a row leaves, so an entry can be there
   * without a view.
   */
  private readonly heads = new Map<string, View | null>();
  private putBack?: () => void;
  /**
   * Read once when the module is created; corpID below is read anew for each request.
   */
  private readonly place = { lng: globals.longitude, lat: globals.latitude };

  state: State = { isLoading: true };

  protected moduleDidMount(): void {
    // Hides the overlay after a fixed second, whether or not the reply has come.
    this.after(LOADING_MS, () => this.setState({ isLoading: false }));
    // What the badge announces is not there yet, however short ago the last visit was.
    const expectMore = (count?: number | null) => {
      // An empty count must change nothing, since showDays itself emits this event with null right
      // after it has set isLoaded to true.
      if (count) this.isLoaded = false;
    };
    this.own(events.on('unreadMessage', expectMore));
  }

  /** Nothing here turns grey. */
  protected updateReadIds(): void {}

  protected _onRefresh(): void {
    this.list.current?.refresh();
  }

  private readonly fields = () => {
    const corpID = globals.userInfo?.corpID;
    // Without a corpID nothing is spread, so the request doesn't carry the key at all.
    return { pid: this.pid, ...this.place, ...(corpID && { corpID }) };
  };

  /**
   * Has to stand below fields: initialisers run in order, and this.fields would still be undefined
   * further up.
   */
  private readonly loadPage = this.requests.pages(ACTION, this.fields);

  private readonly onFetch: FetchPage = (page, deliver, fail) =>
    this.loadPage(
      page,
      (reply) => this.showDays(reply as Reply, deliver),
      () => {
        this.isLoaded = false;
        fail();
      },
    );

  private showDays({ box }: Reply, deliver: Deliver): void {
    const days = listOf<SmsDayGroup>(box?.nav);
    // An empty reply leaves isLoaded and the unread count as they were.
    if (!days.length) {
      deliver([]);
      return;
    }
    // Android gets an empty list first and the rows 50 ms later; elsewhere the rows come after
    // 1000 ms in a single delivery.
    if (globals.__IS_ANDROID__) deliver([]);
    // The fetched rows replace the message that may be playing, so its voice ends with it.
    speak({ text: '', action: 'stop' });
    const rows = openFirst(days, listOf(box?.list));
    this.after(globals.__IS_ANDROID__ ? 50 : 1000, () => deliver(rows));
    this.isLoaded = true;
    events.emit('unreadMessage', null);
  }

  private change(changed: (days: SmsDayGroup[]) => SmsDayGroup[]): void {
    const list = this.list.current;
    list?.updateDataSource(changed(list.getRows()));
  }

  /** What closes above the day would carry it out of sight, so its head is put back where it was tapped. */
  private toggle(day: SmsDayGroup): void {
    const days = this.list.current?.getRows() ?? [];
    const place = days.findIndex(({ date }) => date === day.date);
    const open = days.findIndex(({ collapsed }) => !collapsed);
    const head = this.heads.get(day.date);
    const turn = (putBack?: () => void) => {
      this.putBack = putBack;
      this.change((all) => toggleDay(all, day));
    };
    // With day 0 open, a tap on day 2 goes on to the measuring, as 0 lies above 2. A tap on day 0
    // itself, or on a day above the open one, moves nothing over the head and turns at once; this
    // also clears an older putBack.
    if (!head || open < 0 || open >= place) {
      turn();
      return;
    }
    // Measured within the content, since the list tells only later how far the shorter content has moved it.
    const first = this.heads.get(days[0].date);
    // If the head stood 300 below the frame and afterwards lies 400 below the first day, the list
    // scrolls to 400 - 300 = 100, which shows the head at 300 again.
    measure(this.frame.current, head, (before) =>
      turn(() => measure(first, head, (start) => this.list.current?.scrollToOffset(start - before, false))),
    );
  }

  /**
   * Also called when a day is mounted already open, so it must do nothing without a putBack.
   * Clearing it keeps a later opening from scrolling to an old place.
   */
  private readonly settle = (): void => {
    this.putBack?.();
    this.putBack = undefined;
  };

  /**
   * Any listData, even an empty array, counts as loaded and toggles without a request. Otherwise
   * the day stays closed until the reply is there, so it unfolds with its messages.
   */
  private readonly pressDay = (day: SmsDayGroup): void => {
    if (day.listData) {
      this.toggle(day);
      return;
    }
    this.requests.load<Reply>(
      ACTION,
      { ...this.fields(), time: day.date },
      ({ box }) => box && this.toggle({ ...day, listData: box.list && listOf(box.list) }),
      { background: true, accepts: Boolean, failed: tellConnectionLost },
    );
  };

  private readonly pressPlay = (message: SmsMessage): void => {
    this.change((days) => togglePlay(days, message));
    // A message that was pressed while playing is stopped; any other has its text started.
    speak({ text: message.text, action: message.isPlay ? 'stop' : 'start' });
  };

  render(): ReactNode {
    // The ref callback below discards its result with void, because Map.set returns the map while
    // React expects nothing or a cleanup function.
    return (
      <View style={styles.page}>
        <ZVTouchableOpacity style={styles.links} onPress={() => HttpUtils.navigate('SubscribeSpot')}>
          <Text style={styles.link}>免费订阅短信报价</Text>
          <Text>前往使用 &gt;</Text>
        </ZVTouchableOpacity>
        <View ref={this.frame} style={styles.page}>
          <ListView<SmsDayGroup>
            ref={this.list}
            style={styles.page}
            pagination={false}
            separatorView={() => null}
            fetchingView={() => <SmsSkeleton />}
            onFetch={this.onFetch}
            renderItem={(day, index) => (
              <SmsDay
                ref={(head) => void this.heads.set(day.date, head)}
                day={day}
                isFirst={index === 0}
                onPress={this.pressDay}
                onPlay={this.pressPlay}
                onOpened={this.settle}
              />
            )}
          />
          <LoadingView isVisible={this.state.isLoading} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F6F6F6' },
  links: {
    height: 35,
    marginHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  link: { color: '#3675FC' },
});
