import { type ReactNode, type Ref, useState } from 'react';

import { PartBoundary } from '@/components/screen/PartBoundary';

import { changeModule } from './changeModule';
import type { TabModuleBase } from './TabModuleBase';
import { TabPage, type TabPagerHandle, TabPagerView } from './TabPagerView';
import { useSettledChange } from './useSettledChange';

type Id = number | string;

type Props<Channel> = {
  /** Each gets a page under its name. */
  channels: readonly Channel[];
  initialPage?: number;
  /** As that of `TabPagerView`. */
  autoResetCurrentPage?: boolean;
  pager?: Ref<TabPagerHandle>;
  /** Changes that follow one another within this time, in ms, count as one for the modules. */
  settlingTime?: number;
  /** Leaves swipes to the modules' own content. */
  isLock?: boolean;
  /** Stands at the end of the tabs and manages them. */
  rightItemFuc?(): void;
  /** Draws the module of a channel, which must take the reference. */
  children(channel: Channel, ref: Ref<TabModuleBase<any, any>>): ReactNode;
};

/** Pages of tab modules as the tabs of the app show them; each module learns when it is entered and left. */
export function ChannelPager<Channel extends { id: Id; text: string }>(props: Props<Channel>) {
  const { channels, initialPage, autoResetCurrentPage, pager, settlingTime, isLock, rightItemFuc, children } = props;
  const [modules] = useState(() => new Map<Id, TabModuleBase<any, any>>());
  const refOf = (id: Id) => (module: TabModuleBase<any, any> | null) => {
    if (module) modules.set(id, module);
    else modules.delete(id);
  };
  const changed = useSettledChange(settlingTime, (change) =>
    changeModule(channels.map(({ id }) => modules.get(id)), change),
  );
  return (
    <TabPagerView
      ref={pager}
      initialPage={initialPage}
      autoResetCurrentPage={autoResetCurrentPage}
      isLock={isLock}
      barHeight={40}
      tabsBarBgColor="white"
      activeColor="#3675fc"
      underline={false}
      tabLineWidth={26}
      rightItemFuc={rightItemFuc}
      handleChangeTab={changed}
    >
      {channels.map((channel) => (
        <TabPage key={channel.id} tabLabel={channel.text}>
          <PartBoundary>{children(channel, refOf(channel.id))}</PartBoundary>
        </TabPage>
      ))}
    </TabPagerView>
  );
}
