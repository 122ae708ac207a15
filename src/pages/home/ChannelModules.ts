import { changeModule } from '@/components/tabs/changeModule';

import type { Channel, ChannelModule } from './channels';

type Take = (module: ChannelModule | null) => void;

/** The modules of the channels that have been shown, as the pager creates and removes them. */
export class ChannelModules {
  private readonly modules = new Map<number, ChannelModule>();
  private readonly refs = new Map<number, Take>();

  /** `isFirst` tells the channel that the pager begins with: no change of tab will enter it. */
  constructor(private readonly isFirst: (id: number) => boolean) {}

  /** Hands a channel's module over; the same function at each draw. */
  refOf(id: number): Take {
    const known = this.refs.get(id);
    if (known) return known;
    const take: Take = (module) => {
      if (module) this.modules.set(id, module);
      else this.modules.delete(id);
      if (module && this.isFirst(id)) module.onEnter();
    };
    this.refs.set(id, take);
    return take;
  }

  reload(channel?: Channel): void {
    if (channel) this.modules.get(channel.id)?.reload();
  }

  change(channels: readonly Channel[], places: { i: number; from: number }): void {
    changeModule(channels.map(({ id }) => this.modules.get(id)), places);
  }
}
