import { NativeModules } from 'react-native';

import { shareLink, sharePicture, shareScreenshot } from './shareSheet';

/** A chat, the timeline or the favourites of WeChat. */
export type ShareTarget = 'WEIXIN' | 'WEIXIN_CIRCLE' | 'WEIXIN_FAVORITE';

type Value = string | null | undefined;
/** Title, text, address, picture, then the id and page of a mini program. */
export type ShareCard = [
  title: Value,
  text: Value,
  url: Value,
  image?: Value,
  miniId?: Value,
  page?: Value,
];

/** Each call resolves when the user is known to have shared, and rejects otherwise. */
export type ShareModule = {
  /** Opens the sheet in which the user chooses where to share. */
  shareWithTitle(...card: ShareCard): Promise<unknown>;
  shareWithTitleAndPlatformType(target: ShareTarget, ...card: ShareCard): Promise<unknown>;
  sharePureImage(url: string): Promise<unknown>;
  sharePureImageWithoutUI(url: string, target: ShareTarget): Promise<unknown>;
  shareScreenImage(base64: string, target: ShareTarget): Promise<unknown>;
  /** Android only. */
  toShareMiniProgram(
    title: Value,
    content: Value,
    url: Value,
    thumb: Value,
    page: Value,
    miniId: Value,
  ): Promise<unknown>;
  /** Android only. */
  toShareImage(url: string, target: ShareTarget): Promise<unknown>;
  /** iOS only. */
  sharePureImageWithPlatformType(target: ShareTarget, url: string): Promise<unknown>;
};

/** A build without the module offers the phone's share sheet, in which the user chooses the target. */
const shareSheet: ShareModule = {
  shareWithTitle: shareLink,
  shareWithTitleAndPlatformType: (_target, title, text, url) => shareLink(title, text, url),
  toShareMiniProgram: shareLink,
  sharePureImage: sharePicture,
  sharePureImageWithoutUI: sharePicture,
  toShareImage: sharePicture,
  sharePureImageWithPlatformType: (_target, url) => sharePicture(url),
  shareScreenImage: shareScreenshot,
};

export const UMengShare: ShareModule = NativeModules.UMengShare ?? shareSheet;
