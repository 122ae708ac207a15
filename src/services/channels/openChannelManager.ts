import { HttpUtils } from '@/services/http/HttpUtils';
import { openLoginPage } from '@/services/http/loginPage';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';

type Channels = { showData?: unknown; moreData?: unknown; roleName?: string | null };

/** Opens the user's channels for a tab, which learns of the chosen one by an event; visitors log in first. */
export function openChannelManager(type: 'spot' | 'news', channels: Channels): void {
  const { navigation } = HttpUtils;
  if (!navigation) return;
  if (globals.userInfo) {
    navigate(navigation, 'NavMorePage', { ...channels, type, notificationKey: `${type}_subscribe_item_key` });
  } else {
    openLoginPage(navigation);
  }
}
