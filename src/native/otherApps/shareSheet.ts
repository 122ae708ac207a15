import type { File } from 'expo-file-system';
import { Share, type ShareContent } from 'react-native';

import { device } from '../device/device';
import { downloadPicture } from '../pictures/downloadPicture';

/*
 * The phone's own share sheet, where WeChat stands among the other apps. Each call resolves when the
 * system tells that the user has shared, and rejects otherwise: always on Android, which never tells.
 */

type Value = string | null | undefined;

async function openSheet(content: ShareContent): Promise<void> {
  const { action } = await Share.share(content);
  // Android answers as soon as the sheet opens.
  if (device.os !== 'ios' || action !== Share.sharedAction) throw new Error('Not known to be shared.');
}

async function shareFile(file: File): Promise<void> {
  if (device.os === 'ios') return openSheet({ url: file.uri });
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(file.uri);
  throw new Error('Not known to be shared.');
}

const lines = (...values: Value[]) => values.filter(Boolean).join('\n');

export async function shareLink(title: Value, text: Value, url: Value): Promise<void> {
  if (device.os === 'ios' && url) return openSheet({ message: lines(title, text), url });
  return openSheet({ title: title ?? undefined, message: lines(title, text, url) });
}

export async function sharePicture(address: string): Promise<void> {
  return shareFile(await downloadPicture(address, 'shared'));
}

/** Takes the Base64 text of a PNG. */
export async function shareScreenshot(base64: string): Promise<void> {
  const { File, Paths } = await import('expo-file-system');
  const file = new File(Paths.cache, 'screenshot.png');
  file.write(base64, { encoding: 'base64' });
  return shareFile(file);
}

/** Shares a file on this phone, under another name if one is given. */
export async function shareLocalFile(path: string, name?: string): Promise<void> {
  const { File, Paths } = await import('expo-file-system');
  const file = new File(`file://${path}`);
  if (!name) return shareFile(file);
  const copy = new File(Paths.cache, name);
  await file.copy(copy, { overwrite: true });
  return shareFile(copy);
}
