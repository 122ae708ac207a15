/*
 * Passes the channels, the selected ID and both callbacks to the dark navigator bar; it holds no
 * state, so the choice of channel stays with the parent.
 */
import { VarNavigatorBar } from '@/components/bars/VarNavigatorBar';
import { globals } from '@/base/globals';

import type { NewsChannel } from './newsChannels';

type Props = { channels: readonly NewsChannel[]; selected: NewsChannel['id']; onSelect(id: NewsChannel['id']): void; onMore(): void };

/** The channels of the news tab in place of its title. */
export function NewsChannelBar({ channels, selected, onSelect, onMore }: Props) {
  return (
    <VarNavigatorBar
      isDark
      barBGColor={globals.__NAV_BAR_BG_COLOR__}
      showData={channels}
      selectedID={selected}
      tabClickListener={onSelect}
      toMoreAction={onMore}
    />
  );
}
