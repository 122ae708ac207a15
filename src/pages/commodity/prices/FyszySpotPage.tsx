import { createRef, type ReactNode } from 'react';

import { DropdownMenu } from '@/components/filters/DropdownMenu';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import { openHistory } from '@/services/quotes/openHistory';
import { getParams } from '@/services/links/navigation';
import { callPhone } from '@/services/device/phone';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ResourceGroupView } from './ResourceGroupView';
import { type ResourceGroup, type ResourcePrice, type TimedGroup, withTime } from './resourcePrices';

/** The answer of "index/queryFYSNavigation.do". */
export type ResourceNavigation = {
  channel?: { channelName: string }[] | null;
  city?: { province: string }[] | null;
};

type Filter = { channel?: string; city?: string };

type State = {
  /** The varieties and the regions; nothing until they have arrived. */
  menus: { name: keyof Filter; values: { text: string }[] }[] | null;
};

const ALL = '全部';

const menuOf = (name: keyof Filter, texts: readonly string[], all: string) => ({
  name,
  values: texts.filter(Boolean).map((text) => ({ text: text === ALL ? all : text })),
});

/** Those without the right are led to the specialist who looks after them. */
const CALL = { accept: '确定', onAccept: () => callPhone(globals.userInfo?.tel || settings.hotline) };

/** What resources of non-ferrous scrap cost, by variety and region. */
export default class FyszySpotPage extends BasePage<ScreenProps, State> {
  state: State = { menus: null };

  private readonly list = createRef<ListHandle<TimedGroup>>();
  private filter: Filter = {};
  private readonly fetch = this.requests.whole(
    'index/queryFYSData.do',
    () => this.filter,
    (groups) => listOf<ResourceGroup>(groups).map(withTime),
  );

  protected screenDidMount(): void {
    this.requests.load<ResourceNavigation>(
      'index/queryFYSNavigation.do',
      null,
      ({ channel, city }) => {
        const varieties = listOf<{ channelName: string }>(channel).map(({ channelName }) => channelName);
        const regions = listOf<{ province: string }>(city).map(({ province }) => province);
        this.setState({ menus: [menuOf('channel', varieties, '全部品种'), menuOf('city', regions, '全部地区')] });
      },
      { accepts: (reply) => Array.isArray(reply?.channel) || Array.isArray(reply?.city) },
    );
  }

  private readonly choose = (column: number, entry: number): void => {
    const { name, values } = this.state.menus![column];
    const { [name]: _replaced, ...others } = this.filter;
    const { text } = values[entry];
    this.filter = text.includes(ALL) ? others : { ...others, [name]: text };
    this.list.current?.refresh({ noRefreshAnim: true });
  };

  private readonly open = (price: ResourcePrice, { roleID, time }: TimedGroup): void => {
    const { pid: id, priceStr, lastTime, diffName } = price;
    const subject = { ...price, id, price: priceStr, time: lastTime || time, item: [diffName ?? ''] };
    openHistory(subject, {}, { right: roleID, offer: CALL });
  };

  render(): ReactNode {
    const { menus } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: getParams(this).pName ?? '',
          barBGColor: globals.__NAV_TWO_BG_COLOR__,
          showBarBorderBottomLine: true,
        }}
      >
        {menus && (
          <DropdownMenu
            data={menus}
            bgColor="white"
            tintColor="#454545"
            selectItemColor="red"
            iconSize={16}
            handler={this.choose}
          >
            <ListView<TimedGroup>
              ref={this.list}
              pagination={false}
              separatorMarginLeft={0}
              onFetch={this.fetch}
              renderItem={(group) => <ResourceGroupView group={group} onPress={this.open} />}
            />
          </DropdownMenu>
        )}
      </ScreenFrame>
    );
  }
}
