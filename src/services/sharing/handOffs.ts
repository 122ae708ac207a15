import { canOpenExternalUrl, openExternalUrl } from '@/native/otherApps/externalUrl';
import { type MiniProgram, OnlinePay } from '@/native/otherApps/OnlinePay';
import { convertVideo } from '@/native/video/videoConversion';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { UNKNOWN_ERROR, UNREACHABLE } from '@/services/http/dataServer';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import { openExternal } from '@/services/links/openExternal';
import { isFullMember } from '@/services/account/roles';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Opens a WeChat mini program. */
export async function toWxMiniProgram(program?: MiniProgram | null): Promise<void> {
  if (!program) return;
  const ready =
    (await OnlinePay.isWXAppSupportApi()) && (await OnlinePay.registerWxApp(globals.WXAppid));
  if (ready) OnlinePay.wxLaunchMp(program);
  else ToastUtils.show('请先下载安装微信！');
}

type WebPageParams = {
  url: string;
  hideWebViewNavBar: boolean;
  showWebViewTitleBar: boolean;
  quanNavigationBarStyle: number;
};

/** Hands over what the web page screen needs to show the points mall; full members only. */
export function toJifenShop(callback: (page: WebPageParams) => void): void {
  if (!isFullMember()) {
    AlertUtils.alertWithMsg('对不起，积分商城只向泽沃正式会员开放');
    return;
  }
  const opened: ServerCallback = (url, error) => {
    if (url) callback({ url, hideWebViewNavBar: false, showWebViewTitleBar: true, quanNavigationBarStyle: 1 });
    else if (error === UNREACHABLE) tellConnectionLost(error);
    // A puzzle or a login that was left is no failure.
    else if (error !== '' && error !== 'cancel') {
      AlertUtils.alertWithMsg(error === null || error === UNKNOWN_ERROR ? '操作失败，请稍后再试' : error);
    }
  };
  HttpUtils.post('corp/gift.do', null, opened, { isSilent: true });
}

/** The address that opens the sibling app at a path. */
function pelkoUrl(path = ''): string {
  return `pelko-zelvo://${globals.__IS_ANDROID__ ? 'zelvo/' : ''}${path}`;
}

export function isPelkoInstalled(callback: (installed: boolean) => void): void {
  canOpenExternalUrl(pelkoUrl()).then(callback, () => callback(false));
}

/** Offers to open the sibling app at a path, or to get it. */
export function toPelko(
  path?: string | null,
  openText = '是否需要开打佩可再生App?',
  downloadText = '是否需要下载佩可再生App?',
): void {
  isPelkoInstalled((installed) => {
    if (installed) {
      const open = () => openExternal(pelkoUrl(path ?? ''));
      AlertUtils.alertWithMsg(openText, '打开', open, '取消');
    } else {
      AlertUtils.alertWithMsg(downloadText, '下载', toDownloadPelkoApp, '取消');
    }
  });
}

export function toDownloadPelkoApp(): void {
  openExternal(globals.__IS_ANDROID__ ? settings.siblingAppPackage : settings.siblingAppStorePage);
}

/**
 * Opens an address outside the app after asking whether anything can. The caller learns of a failure:
 * -500 no address, -501 the system did not say, -404 nothing opens it, -400 opening it failed.
 */
export async function openURL(
  url?: string | null,
  onFailure?: (code: number) => void,
): Promise<void> {
  if (!url) return onFailure?.(-500);
  let failure = -501;
  try {
    const known = await canOpenExternalUrl(url);
    failure = known ? -400 : -404;
    if (known) return await openExternalUrl(url);
  } catch {
    // The step that failed is noted above.
  }
  onFailure?.(failure);
}

/** The path of the video as MP4; a failed conversion leaves the recording as it is. */
export async function convertMovToMp4(path: string): Promise<string> {
  const converted = await convertVideo(path, String(Date.now())).catch(() => null);
  if (!converted || converted === 'Canceled') return path;
  return converted.startsWith('/') ? `file://${converted}` : converted;
}
