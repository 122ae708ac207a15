import { HttpUtils } from '@/services/http/HttpUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { globals } from '@/base/globals';

type Channels = { showData?: unknown; moreData?: unknown; roleName?: string | null };

/** Opens the user's channels for a tab, which learns of the chosen one by an event; visitors log in first. */
export function openChannelManager(type: 'spot' | 'news', channels: Channels): void {
  // A login brings other channels, so visitors tap again after it.
  whenAllowed({ needsLogin: true, right: globals.userInfo }, () =>
    HttpUtils.navigate('NavMorePage', { ...channels, type, notificationKey: `${type}_subscribe_item_key` }),
  );
}
