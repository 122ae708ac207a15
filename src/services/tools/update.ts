import { AlertUtils } from '@/services/AlertUtils';
import { openExternal } from '@/services/openExternal';

/** Offers a new release of the app; a forced one can't be put off. */
export function showUpdate(update = false, forceUpdate = false, url?: string | null): void {
  const open = () => openExternal(url ?? '');
  if (forceUpdate) AlertUtils.alertWithMsg('发现新版本,请更新至最新版本', '确定', open);
  else if (update) AlertUtils.alertWithMsg('发现新版本,是否需要更新?', '更新', open, '取消');
}
