import { NativeModules } from 'react-native';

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

/** Each call resolves when the user has shared, and rejects when not. */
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

const missing = new Proxy({} as ShareModule, {
  get: () => () => Promise.reject(new Error('Sharing is not available in this build.')),
});

export const UMengShare: ShareModule = NativeModules.UMengShare ?? missing;
