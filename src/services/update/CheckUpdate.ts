import { offerPackage, type UpdaterOptions } from '@/native/update/updater';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { openExternal } from '@/services/links/openExternal';
import { globals } from '@/base/globals';

/** Offers a new release: through the installer of the Android app, elsewhere by its address. */
export function CheckUpdate(options: UpdaterOptions): void {
  if (globals.__IS_ANDROID__ && offerPackage(options)) return;
  const { forced, update, updateContent, updateUrl, versionName } = options;
  if (!forced && !update) return;
  const upgrade = { text: '升级', onPress: () => openExternal(updateUrl ?? '') };
  AlertUtils.alertWithTitle(
    `发现新版本，是否升级到${versionName}版本？`,
    updateContent,
    forced ? [upgrade] : [{ text: '取消' }, upgrade],
  );
}
