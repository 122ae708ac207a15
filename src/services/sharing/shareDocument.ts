import { shareToWeixin } from '@/native/otherApps/shareToWeixin';
import { globals } from '@/base/globals';

import { toSharePDF } from './share';

type Document = {
  url: string;
  title?: string;
  /** Where it lies on this device; nothing until it has loaded. */
  path: string | null;
  /** The name that the file gets in the chat, without its ending. */
  fileName?: string;
};

const LONGEST_NAME = 80;

/** Without the signs that no file name can hold. */
export function fileNameOf(title: string): string {
  const name = title.replace(/[\\/:*?"<>|\u0000-\u001f]+/g, ' ').replace(/^[.\s]+/, '').trim();
  return `${name.slice(0, LONGEST_NAME) || '报告'}.pdf`;
}

/** Shares a PDF document to a WeChat chat: the file itself on Android, its address on an iPhone. */
export function shareDocument({ url, title, path, fileName }: Document): void {
  if (!globals.__IS_ANDROID__) toSharePDF('WEIXIN', globals.__SYS_APP_NAME__, title, url);
  else if (path) shareToWeixin(path, fileName && fileNameOf(fileName));
}
