import { copyToClipboard } from '@/native/otherApps/clipboard';
import { ToastUtils } from '@/services/alerts/ToastUtils';

/** Puts the text on the clipboard and says so. */
export async function copyText(text: string, notice = '复制成功！'): Promise<void> {
  ToastUtils.show((await copyToClipboard(text)) ? notice : '复制失败！');
}
