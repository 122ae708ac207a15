import { type ShareCard, type ShareTarget, UMengShare } from '@/native/otherApps/UMengShare';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

type Id = string | number | null | undefined;
type Text = string | null | undefined;

/** Tells of a finished share; one that fails or is cancelled stays silent. */
function announce(shared: Promise<unknown>): void {
  shared.then(
    () => ToastUtils.show('分享成功'),
    () => undefined,
  );
}

function withSource(url: string, from: Id): string {
  return from ? `${url}${url.includes('?') ? '&' : '?'}f=${from}` : url;
}

const newsPage = (id: Id) => `${settings.dataHost}/data/news/share.do?id=${id ?? ''}`;

function lotPage(id: Id, from: Id, label: Text): string {
  const page = `${settings.dataHost}/data2/disposalNew/share.do?id=${id ?? ''}`;
  return withSource(page, from) + (label ? `&label=${label}` : '');
}

const described = (text: Text) => text || `${globals.__SYS_APP_NAME__}内容分享...`;

/** Something that has a share page; `from` is who shares it, the last two name a mini program. */
type Shared = [id: Id, text: Text, title: Text, url?: Text, image?: Text, from?: Id, miniId?: Text, page?: Text];

/** Offers a link in the share sheet; without an address it is the share page of the news item. */
export function toShare(...[id, text, title, url, image, from, miniId, page]: Shared): void {
  toShareUrl(title, described(text), withSource(url || newsPage(id), from), image, miniId, page);
}

/** As `toShare`, for a disposal lot; a given address stays as it is. */
export function toAuctionShare(...[id, text, title, url, image, from, miniId, page, label]: [...Shared, label?: Text]): void {
  toShareUrl(title, described(text), url || lotPage(id, from, label), image, miniId, page);
}

/** Shares straight to a target, without the sheet; a given address stays as it is. */
export function toShareUrlWithoutUI(
  target: ShareTarget,
  ...[id, text, title, url, image, from, miniId, page]: Shared
): void {
  toSharePDF(target, title, described(text), url || withSource(newsPage(id), from), image, miniId, page);
}

export function toSharePDF(target: ShareTarget, ...card: ShareCard): void {
  announce(UMengShare.shareWithTitleAndPlatformType(target, ...card));
}

export function toShareUrl(...card: ShareCard): void {
  announce(UMengShare.shareWithTitle(...card));
}

/** WeChat fetches shared pictures over a secure connection only. */
export function securePicture(url: string): string {
  return url.replace(/^http:/, 'https:');
}

export function toSharePureImage(url: string): void {
  announce(UMengShare.sharePureImage(securePicture(url)));
}

export function toSharePureImageWithoutUI(url: string, target: ShareTarget): void {
  announce(UMengShare.sharePureImageWithoutUI(securePicture(url), target));
}

/** Shares a screenshot, given as the Base64 text of a PNG. */
export function toShareScreenImage(base64: string, target: ShareTarget): void {
  announce(UMengShare.shareScreenImage(base64, target));
}
