import type { ComponentType, RefCallback } from 'react';

import { PartBoundary } from '@/components/screen/PartBoundary';
import { firstPage } from '@/services/cachedReplies';
import { UnbuiltView } from '@/shell/UnbuiltPage';

import type { ChannelProps } from './feed/FeedModule';
import { HomeRecommendModule } from './recommend/HomeRecommendModule';
import { HomeSmsModule } from './sms/HomeSmsModule';

export type Channel = { id: number; text: string };

/** What the home tab asks of the channel that is shown. */
export type ChannelModule = { onEnter(): void; onLeave(): void; reload(): void };

type Module = ComponentType<ChannelProps & { ref?: RefCallback<ChannelModule> }>;

const RECOMMENDED = 0;

/** The channels that have a module, by their id. */
const MODULES: Record<number, Module> = {
  [-1]: HomeSmsModule as unknown as Module,
  [RECOMMENDED]: HomeRecommendModule as unknown as Module,
};

type Props = Omit<ChannelProps, 'pid'> & { channel: Channel; moduleRef: RefCallback<ChannelModule> };

export function ChannelContent({ channel, moduleRef, navigation }: Props) {
  const Module = Object.hasOwn(MODULES, channel.id) ? MODULES[channel.id] : undefined;
  if (!Module) return <UnbuiltView name={channel.text} />;
  return (
    <PartBoundary storedReplies={channel.id === RECOMMENDED ? [firstPage] : []}>
      <Module ref={moduleRef} pid={channel.id} navigation={navigation} />
    </PartBoundary>
  );
}
