import type { ComponentType, RefCallback } from 'react';

import { PartBoundary } from '@/components/screen/PartBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { firstPage } from '@/services/storage/cachedReplies';
import type { ScreenLoader } from '@/base/defineRoutes';
import { globals } from '@/base/globals';
import type { RouteName } from '@/base/navigationTypes';
import { useLazyView, type ViewLoader } from '@/base/useLazyView';

import type { ChannelProps } from './feed/FeedModule';
import { RECOMMENDED } from './feed/feedRequest';
import { FeedSkeleton } from './feed/FeedSkeleton';
import { HomeRecommendModule } from './recommend/HomeRecommendModule';

export type Channel = { id: number; text: string };

/** What the home tab asks of the channel that is shown. */
export type ChannelModule = { onEnter(): void; onLeave(): void; reload(): void };

type ModuleProps = ChannelProps & { ref?: RefCallback<ChannelModule> };

/** Classes take a `ref` beside their properties. */
const asView = (module: unknown) => ({ default: module as ComponentType<ModuleProps> });

/** A screen that also serves as a channel; it gets the home tab's navigation. */
const screenView = async (name: RouteName) => (await (globals.routes[name] as ScreenLoader)()).default;

const loadProduct: ViewLoader<ModuleProps> = async () =>
  asView((await import('./product/ProductChannelModule')).ProductChannelModule);

/** Price messages, and videos of what traders sell and look for. */
export const MESSAGES = -1;
export const VIDEOS = 3000;

/** The channels that are no section of the trade, by their id. */
const LOADERS: Record<number, ViewLoader<ModuleProps>> = {
  [MESSAGES]: async () => asView((await import('./sms/HomeSmsModule')).HomeSmsModule),
  98: async () => asView((await import('./paper/PaperChannelModule')).PaperChannelModule),
  100: async () => asView(await screenView('ZelvoNumberListPage')),
  [VIDEOS]: async () => asView(await screenView('VideoIndexPage')),
  4000: async () => asView((await import('./product/RollingNewsModule')).RollingNewsModule),
};

const { default: Recommended } = asView(HomeRecommendModule);

type Props = Omit<ChannelProps, 'pid'> & { channel: Channel; moduleRef: RefCallback<ChannelModule> };

/** The app starts with the recommended channel; the code of the others comes when they are first shown. */
export function ChannelContent({ channel: { id }, moduleRef, ...rest }: Props) {
  const props: ModuleProps = { ...rest, pid: id, ref: moduleRef };
  if (id === RECOMMENDED) {
    return (
      <PartBoundary storedReplies={[firstPage]}>
        <Recommended {...props} />
      </PartBoundary>
    );
  }
  const load = Object.hasOwn(LOADERS, id) ? LOADERS[id] : loadProduct;
  return (
    <PartBoundary>
      <LaterChannel load={load} props={props} />
    </PartBoundary>
  );
}

function LaterChannel({ load, props }: { load: ViewLoader<ModuleProps>; props: ModuleProps }) {
  const { View: Module, failed, retry } = useLazyView(load);
  if (failed) return <LoadFailedView onRetry={retry} />;
  return Module ? <Module {...props} /> : <FeedSkeleton width={globals.__ScreenWidth__} />;
}
