import { type ShareCard, type ShareTarget, UMengShare } from '@/native/UMengShare';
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

/** Offers a link in the share sheet; without an address it is the share page of the news item. */
export function toShare(
  id: Id,
  text: Text,
  title: Text,
  url?: Text,
  image?: Text,
  from?: Id,
  miniId?: Text,
  page?: Text,
): void {
  const address = withSource(url || newsPage(id), from);
  announce(UMengShare.shareWithTitle(title, described(text), address, image, miniId, page));
}

/** As `toShare`, for a disposal lot; a given address stays as it is. */
export function toAuctionShare(
  id: Id,
  text: Text,
  title: Text,
  url?: Text,
  image?: Text,
  from?: Id,
  miniId?: Text,
  page?: Text,
  label?: Text,
): void {
  const address = url || lotPage(id, from, label);
  announce(UMengShare.shareWithTitle(title, described(text), address, image, miniId, page));
}

/** Shares straight to a target, without the sheet; a given address stays as it is. */
export function toShareUrlWithoutUI(
  target: ShareTarget,
  id: Id,
  text: Text,
  title: Text,
  url?: Text,
  image?: Text,
  from?: Id,
  miniId?: Text,
  page?: Text,
): void {
  const address = url || withSource(newsPage(id), from);
  toSharePDF(target, title, described(text), address, image, miniId, page);
}

export function toSharePDF(
  target: ShareTarget,
  title: Text,
  text: Text,
  url: Text,
  image: Text = null,
  miniId?: Text,
  page?: Text,
): void {
  const card: ShareCard = [title, text, url, image, miniId, page];
  announce(UMengShare.shareWithTitleAndPlatformType(target, ...card));
}

export function toShareUrl(
  title: Text,
  text: Text,
  url: Text,
  image: Text = null,
  miniId?: Text,
  page?: Text,
): void {
  announce(UMengShare.shareWithTitle(title, text, url, image, miniId, page));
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
