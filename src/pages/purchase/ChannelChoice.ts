import type { ChannelItem, ChannelNavigation } from '@/services/channels/ChannelOrderUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { Observed } from '@/services/state/Observed';
import { ToastUtils } from '@/services/alerts/ToastUtils';

export type { ChannelItem, ChannelNavigation };

/** What purchase screens of channels can be opened with. */
export type ChannelParams = ChannelNavigation & {
  /** The channel that the user lacked. */
  guessVid?: { id?: number | string } | null;
};

type State = {
  /** Members renew the channels that they have, all of them. */
  isVip: boolean;
  allData: readonly ChannelItem[];
  /** In the order chosen. Null until the channels are known. */
  checkedData: readonly ChannelItem[] | null;
};

type Rules = {
  /** Which of the channels are chosen at the start; not asked for members. */
  preselect(showData: ChannelItem[], moreData: ChannelItem[]): ChannelItem[];
  /** Called with the ids of each choice that holds something, joined by ",". */
  onChoice?(rightID: string): void;
  /** No more channels than this can be chosen, and members choose as everyone does. */
  limit?: number;
};

const MEMBER = '已购买';
/** The home tab hands on all its tabs. These are no goods: price messages, authors, videos and the rolling news. */
const FREE_TABS = [-1, 100, 3000, 4000];

/** The channel with an id, in a list of its own. */
export const withId = (channels: readonly ChannelItem[], id: number | string | undefined) =>
  channels.filter((channel) => String(channel.id) === String(id));

const channelsIn = (rows: unknown) =>
  listOf<ChannelItem>(rows).filter(({ id, text }) => Boolean(id && text) && !FREE_TABS.includes(Number(id)));

export const hasChannels = (navigation: ChannelNavigation | null) =>
  [navigation?.showData, navigation?.moreData].some((rows) => channelsIn(rows).length > 0);

export const askToChoose = () => ToastUtils.show('至少选择一个品种！');

/** The channels that a purchase screen offers, and those that the user has chosen. */
export class ChannelChoice extends Observed<State> {
  constructor(
    private readonly requests: ScreenRequests,
    private readonly rules: Rules,
  ) {
    super({ isVip: false, allData: [], checkedData: null });
  }

  get rightID(): string {
    const ids = (this.state.checkedData ?? []).map(({ id }) => id);
    return ids.filter(Boolean).join(',');
  }

  /**
   * Asks the server for the channels and starts the choice anew. A screen without a way of its own to
   * ask again offers the reload when none come.
   */
  queryNavigationData(done?: () => void, offersReload = false): void {
    const take = (navigation: ChannelNavigation | null) => {
      done?.();
      this.initStateValue(navigation ?? {});
    };
    this.requests.load<ChannelNavigation | null>('index/navigation.do', null, take, {
      keepsContent: !offersReload,
      accepts: (navigation) => !offersReload || hasChannels(navigation),
      failed: (error) => !offersReload && tellConnectionLost(error),
    });
  }

  initStateValue(navigation: ChannelNavigation): void {
    const showData = channelsIn(navigation.showData);
    const moreData = channelsIn(navigation.moreData);
    const isVip = navigation.roleName === MEMBER;
    const renews = isVip && this.rules.limit === undefined;
    this.change({ isVip, allData: renews ? showData : [...showData, ...moreData] });
    this.choose(renews ? showData : this.rules.preselect(showData, moreData));
  }

  readonly itemDidSelected = (channel: ChannelItem): void => {
    const { limit } = this.rules;
    const { isVip, checkedData } = this.state;
    const checked = checkedData ?? [];
    if (isVip && limit === undefined) return;
    if (!checked.includes(channel)) {
      if (limit !== undefined && checked.length >= limit) ToastUtils.show('仅限两个频道！');
      else this.choose([...checked, channel]);
    } else if (checked.length === 1) {
      askToChoose();
    } else {
      this.choose(checked.filter((other) => other !== channel));
    }
  };

  private choose(checkedData: readonly ChannelItem[]): void {
    this.change({ checkedData });
    if (checkedData.length) this.rules.onChoice?.(this.rightID);
  }
}
