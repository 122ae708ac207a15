import type { Sender } from '@/components/web/WebFrame';
import { HttpUtils } from '@/services/http/HttpUtils';
import { loginFailed } from '@/services/links/loginFailed';
import { isTrustedPage } from '@/services/links/trustedPages';
import { callPhone } from '@/services/device/phone';

/** What a page's message can do to the screen. */
type PageControls = {
  reload(): void;
  goHome(): void;
  goForward(): void;
  goBack(): void;
  loadUrl(url: string): void;
  alert(message: unknown): void;
  /** Whether no other screen lies over the page. */
  isOnTop(): boolean;
  share(description: string, thumb: string): void;
  /** Whether the user has just had the app ask the page for this message; true once. */
  hasAskedFor(type: string): boolean;
};

type Message = Record<string, any>;
type Handler = (message: Message, page: PageControls) => void;

const forAnyPage: Record<string, Handler> = {
  toastMsg: ({ msg }, page) => page.alert(msg),
  reload: (_, page) => page.reload(),
  goHome: (_, page) => page.goHome(),
  goForward: (_, page) => page.goForward(),
  goBack: ({ url }, page) => (url ? page.loadUrl(String(url)) : page.goBack()),
};

/** These act in the user's name, so advertisers' pages and the like cannot ask for them. */
const forTrustedPages: Record<string, Handler> = {
  toLogin: (_, page) => HttpUtils.quickLogin(page.reload, loginFailed),
  toShare: ({ description, thumb }, page) => {
    if (description && thumb) page.share(description, thumb);
  },
  toCall: ({ number }) => {
    if (number) callPhone(String(number));
  },
  // A second tap on the page's button comes when the purchase is already open.
  toPay: ({ id, money, key }, page) => {
    if (id && money && page.isOnTop()) {
      HttpUtils.navigate('RoulettePayPage', { data: { id, money, key, callback: page.reload } });
    }
  },
};

function parsed(text: string): Message | null {
  try {
    return JSON.parse(text) || null;
  } catch {
    return null;
  }
}

/** Does what a page asks for in its message. */
export function answerMessage(text: string, from: Sender, page: PageControls): void {
  const message = parsed(text);
  if (!message) return;
  const type = String(message.type);
  if (Object.hasOwn(forTrustedPages, type)) {
    if (isTrustedPage(from) || page.hasAskedFor(type)) forTrustedPages[type](message, page);
  } else if (Object.hasOwn(forAnyPage, type)) {
    forAnyPage[type](message, page);
  } else {
    page.goHome();
  }
}
