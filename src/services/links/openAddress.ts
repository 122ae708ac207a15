import { openExternal } from './openExternal';
import { openURL } from '@/services/sharing/handOffs';
import { navigate } from './navigation';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { answerVerb } from './linkVerbs';
import { takeSecondTap } from './secondTap';
import { hostOf } from './trustedPages';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Opens an address outside the app; Android first asks whether anything can. */
export function openOutsideApp(address: string): void {
  if (globals.__IS_ANDROID__) void openURL(address);
  else openExternal(address);
}

/** Opens a tapped picture, or the page that an ad's picture names in its own address. */
export function openPicture(navigation: ScreenNavigation, address: string): void {
  if (takeSecondTap(address)) return;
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

const PHONE = /^(?:(?:(?:0|\+)\d{2,3}-)?(?:0\d{2,3}-)?\d{7,8}(?:-\d{3,})?|400-\d[\d-]{7}|(?:\(\+86\)|\+?86)?1\d{10})$/;
const WEB_NAME = /^(?:[a-z0-9-]+\.)+[a-z]{2,6}(?=[:/?]|$)/;

/** What authors leave out of a number or an address, the phone needs. */
function withScheme(address: string): string {
  if (PHONE.test(address)) return `tel:${address}`;
  return WEB_NAME.test(address) ? `http://${address}` : address;
}

/**
 * Follows a link of a text that is part of a screen and never gives way to another page; the
 * service's own pages get a title bar when their address or the caller asks for one.
 */
export function openBodyLink(navigation: ScreenNavigation, written: string, titleBar = false): void {
  if (answerVerb(written) || takeSecondTap(written)) return;
  const address = withScheme(written.trim());
  if (isOwnPage(address)) {
    const showWebViewTitleBar = titleBar || address.includes('showTitleBar=true');
    navigate(navigation, 'QuanPage', { url: address, showWebViewTitleBar });
  } else if (isWebAddress(address) || /^(tel|mailto):/i.test(address)) {
    openOutsideApp(address);
  }
}
