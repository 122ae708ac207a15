import { setStringAsync } from 'expo-clipboard';

import { ToastUtils } from '@/services/alerts/ToastUtils';

/** Puts the text on the clipboard and says so. */
export async function copyText(text: string, notice = '复制成功！'): Promise<void> {
  const copied = await setStringAsync(text).catch(() => false);
  ToastUtils.show(copied ? notice : '复制失败！');
}
