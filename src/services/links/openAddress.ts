import { openExternal } from '@/services/openExternal';
import { openURL, toWxMiniProgram } from '@/services/tools/handOffs';
import { navigate } from '@/services/tools/navigation';
import { settings } from '@/settings';
import { globals } from '@/shell/globals';
import type { ScreenNavigation } from '@/shell/navigationTypes';

import { answerVerb } from './linkVerbs';
import { hostOf } from './trustedPages';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Opens an address outside the app; Android first asks whether anything can. */
export function openOutsideApp(address: string): void {
  if (globals.__IS_ANDROID__) void openURL(address);
  else openExternal(address);
}

/** Opens a tapped picture, or the page that an ad's picture names in its own address. */
export function openPicture(navigation: ScreenNavigation, address: string): void {
  const [, query, more] = address.split('?');
  const page = more === undefined && query?.startsWith('url=') ? decodeQuery(query.slice(4)) : '';
  if (isWebAddress(page)) {
    const showWebViewTitleBar = page.includes('showTitleBar=true');
    navigate(navigation, 'QuanPage', { url: page, showWebViewTitleBar });
  } else {
    const gallery = { images: [address], index: 0, showPageMark: false, callback: () => undefined };
    navigate(navigation, 'ImageGalleryPage', gallery, 'null');
  }
}

function decodeQuery(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** Deals with a link of an article that is no verb; answers whether the web view may load it. */
export function openAddress(navigation: ScreenNavigation, address: string): boolean {
  if (/^(tel|mailto):/i.test(address)) {
    openOutsideApp(address);
  } else if (!isWebAddress(address)) {
    return false;
  } else if (/pptx|htm|\.pdf/i.test(address)) {
    openOutsideApp(address);
  } else if (/\.(jpg|png|jpeg)/i.test(address)) {
    openPicture(navigation, address);
  } else {
    return true;
  }
  return false;
}

/** The service's own pages, which know the app; those of its content host are for any browser. */
function isOwnPage(address: string): boolean {
  if (/^\/?quan\//.test(address)) return true;
  const host = hostOf(address);
  if (!host || host === hostOf(settings.dataHost)) return Boolean(host);
  return `.${host}`.endsWith(`.${settings.webDomain}`) && host !== hostOf(settings.contentHost);
}

/** Follows a link of a text that is part of a screen and never gives way to another page. */
export function openBodyLink(navigation: ScreenNavigation, address: string): void {
  if (answerVerb(address, { mini_program: (id) => void toWxMiniProgram(id) })) return;
  if (isOwnPage(address)) {
    const showWebViewTitleBar = address.includes('showTitleBar=true');
    navigate(navigation, 'QuanPage', { url: address, showWebViewTitleBar });
  } else if (isWebAddress(address) || /^(tel|mailto):/i.test(address)) {
    openOutsideApp(address);
  }
}
