import type { ComponentType, RefCallback } from 'react';

import { PartBoundary } from '@/components/screen/PartBoundary';
import { firstPage } from '@/services/cachedReplies';
import { UnbuiltView } from '@/shell/UnbuiltPage';

import type { ChannelProps } from './feed/FeedModule';
import { PaperChannelModule } from './paper/PaperChannelModule';
import { ProductChannelModule } from './product/ProductChannelModule';
import { RollingNewsModule } from './product/RollingNewsModule';
import { HomeRecommendModule } from './recommend/HomeRecommendModule';
import { HomeSmsModule } from './sms/HomeSmsModule';

export type Channel = { id: number; text: string };

/** What the home tab asks of the channel that is shown. */
export type ChannelModule = { onEnter(): void; onLeave(): void; reload(): void };

type Module = ComponentType<ChannelProps & { ref?: RefCallback<ChannelModule> }>;

const RECOMMENDED = 0;

/** The channels that are no section of the trade, by their id; what has no module is still to be built. */
const MODULES: Record<number, unknown> = {
  [-1]: HomeSmsModule,
  [RECOMMENDED]: HomeRecommendModule,
  98: PaperChannelModule,
  100: undefined,
  3000: undefined,
  4000: RollingNewsModule,
};

type Props = Omit<ChannelProps, 'pid'> & { channel: Channel; moduleRef: RefCallback<ChannelModule> };

export function ChannelContent({ channel, moduleRef, ...rest }: Props) {
  const Module = (Object.hasOwn(MODULES, channel.id) ? MODULES[channel.id] : ProductChannelModule) as Module | undefined;
  if (!Module) return <UnbuiltView name={channel.text} />;
  return (
    <PartBoundary storedReplies={channel.id === RECOMMENDED ? [firstPage] : []}>
      <Module ref={moduleRef} pid={channel.id} {...rest} />
    </PartBoundary>
  );
}
