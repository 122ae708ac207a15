/*
 * Checks the phone's share sheet, which stands in where the native share modules are missing.
 * `Share.share` is spied on, and Expo's sharing and file packages are replaced by small mocks that
 * keep each file's content in a map under its address. A test can thus see which file reached the
 * sheet and what it was made from. Each test sets `device.os` first, since that decides which
 * sheet opens and whether a share can resolve.
 */
import { Share } from 'react-native';

import { device } from '../device/device';
import { shareToWeixin } from './shareToWeixin';
import { UMengShare } from './UMengShare';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
const mockFiles = new Map<string, string>();
const mockShareFile = jest.fn(async (_uri: string) => undefined);

jest.mock('expo-sharing', () => ({ shareAsync: (uri: string) => mockShareFile(uri) }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    static async downloadFileAsync(address: string, file: { write(content: string): void }) {
      // The address serves as the content, so a test can tell what was downloaded.
      file.write(address);
      return file;
    }
    readonly uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    write(content: string) {
      mockFiles.set(this.uri, content);
    }
    async copy(copy: { write(content: string): void }) {
      copy.write(`copy of ${this.uri}`);
    }
  },
}));

const share = jest.spyOn(Share, 'share');
const link = () => UMengShare.shareWithTitle('标题', '介绍', 'https://x.test/a', 'https://x.test/a.png');
/**
 * The query must not hide the ending: `a.png?w=1` is kept as `shared.png`.
 */
const picture = () => UMengShare.toShareImage('https://x.test/a.png?w=1', 'WEIXIN_CIRCLE');

beforeEach(() => mockFiles.clear());

test('an iPhone tells whether a link or picture was shared', async () => {
  device.os = 'ios';
  share.mockResolvedValue({ action: Share.sharedAction });
  await link();
  expect(share).toHaveBeenLastCalledWith({ message: '标题\n介绍', url: 'https://x.test/a' });
  await picture();
  expect(share).toHaveBeenLastCalledWith({ url: 'file:///cache/shared.png' });

  share.mockResolvedValue({ action: Share.dismissedAction });
  await expect(link()).rejects.toThrow();
  await expect(picture()).rejects.toThrow();
});

test('Android opens its sheet, and nothing is taken for shared', async () => {
  device.os = 'android';
  // Even this answer must end in a rejection on Android.
  share.mockResolvedValue({ action: Share.sharedAction });
  await expect(link()).rejects.toThrow();
  expect(share).toHaveBeenLastCalledWith({ title: '标题', message: '标题\n介绍\nhttps://x.test/a' });

  await expect(picture()).rejects.toThrow();
  expect(mockShareFile).toHaveBeenLastCalledWith('file:///cache/shared.png');
  expect(mockFiles.get('file:///cache/shared.png')).toBe('https://x.test/a.png?w=1');
  await expect(UMengShare.shareScreenImage('iVBORw0', 'WEIXIN')).rejects.toThrow();
  expect(mockShareFile).toHaveBeenLastCalledWith('file:///cache/screenshot.png');
});

test('a document goes to the sheet under the name that it is given', async () => {
  device.os = 'android';
  shareToWeixin('/cache/0a1b.pdf', '周报.pdf');
  // `shareToWeixin` returns no promise to wait for; a timer runs after the pending promise steps
  // of the mocks.
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockShareFile).toHaveBeenLastCalledWith('file:///cache/周报.pdf');
  expect(mockFiles.get('file:///cache/周报.pdf')).toBe('copy of file:///cache/0a1b.pdf');
});
