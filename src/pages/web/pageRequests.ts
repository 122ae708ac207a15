/*
 * Decides for an address that a web page wants to load whether the frame goes on with it.
 * Addresses with a meaning for the app are handed to the phone, share, map, payment or document
 * code and refused to the frame; the rest may load.
 */
import type { BasePage } from '@/components/screen/BasePage';
import { canOpenExternalUrl } from '@/native/otherApps/externalUrl';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import { openExternal } from '@/services/links/openExternal';
import { openURL } from '@/services/sharing/handOffs';
import { toShare } from '@/services/sharing/share';
import { globals } from '@/base/globals';

/** What the share link of a page shares. */
type BoxData = { description?: string; title?: string; uri?: string; thumbImage?: string };

const MAP_APPS = ['iosamap:', 'androidamap:', 'baidumap:'];

/**
 * The caller does not wait for this, so the frame has its refusal before the check on Android
 * ends.
 */
async function openMapApp(url: string): Promise<void> {
  if (!globals.__IS_ANDROID__ || (await canOpenExternalUrl(url))) openExternal(url);
  else AlertUtils.alertWithMsg('检测到未安装该应用');
}

/** Acts on the addresses that mean something to the app; answers whether the page may load this one. */
export function answerRequest(url: string, screen: BasePage, boxData?: BoxData | null): boolean {
  if (!url) return false;
  if (url.startsWith('tel:')) {
    if (globals.__IS_ANDROID__) openExternal(url);
  } else if (url.startsWith('http://toshare') && boxData) {
    toShare(null, boxData.description, boxData.title, boxData.uri, boxData.thumbImage);
  } else if (MAP_APPS.some((scheme) => url.startsWith(scheme))) {
    void openMapApp(url);
  } else if (url.startsWith('http://onlinepay2')) {
    ActionUtils.intentAction(screen, url.replaceAll('http://', '').replaceAll('/', ''));
  } else if (url.startsWith('http') && url.endsWith('pdf')) {
    void openURL(url);
  } else {
    return true;
  }
  return false;
}
