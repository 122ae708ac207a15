import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';
import { CheckUpdate } from './CheckUpdate';
import { settings } from '@/settings';

/** Offers a new release of the app; a forced one can't be put off. */
export function showUpdate(update = false, forceUpdate = false, url?: string | null): void {
  const open = () => openExternal(url ?? '');
  if (forceUpdate) AlertUtils.alertWithMsg('发现新版本,请更新至最新版本', '确定', open);
  else if (update) AlertUtils.alertWithMsg('发现新版本,是否需要更新?', '更新', open, '取消');
}

/** What a release check answers; a login's reply names the first three in its own way. */
export type UpdateInfo = {
  url?: string;
  isUpdate?: boolean;
  isForceUpdate?: boolean;
  updateUrl?: string;
  update?: boolean;
  forceUpdate?: boolean;
  version?: string;
  md5?: string;
  description?: string;
  size?: number | string;
};

/** Offers the release that a reply names, if it names one. */
export function checkUpdate(info?: UpdateInfo | null, forceDialog = false): void {
  const forced = Boolean(info?.isForceUpdate || info?.forceUpdate);
  const update = Boolean(info?.isUpdate || info?.update);
  if (!info || (!forced && !update)) return;
  CheckUpdate({
    updateUrl: info.url || info.updateUrl,
    versionName: info.version || '最新',
    updateContent: info.description || '1，修复若干bug。\n2，优化运行性能。',
    size: info.size,
    forceDialog,
    update,
    forced,
    ignore: false,
    hideProgressBar: false,
    md5: info.md5 || settings.packageDigest,
  });
}
