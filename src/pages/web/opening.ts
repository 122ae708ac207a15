import { globals } from '@/base/globals';

/** What the screen is opened with: `data` of a push, or the parts of a deep link beside it. */
export type OpeningParams = {
  from?: string;
  type?: string;
  id?: string | number;
  title?: string;
  options?: string;
  data?: {
    url?: string;
    showWebViewTitleBar?: boolean;
    startInLoadingState?: boolean;
    isDuvavav?: boolean;
    from?: string;
    id?: string | number;
    title?: string;
    options?: string;
  };
};

/** A quote whose history opens over the page. */
type LinkedQuote = { id?: string | number; title?: string };

type Opening = {
  homeUrl: string;
  isDuvavav: boolean;
  startInLoadingState: boolean;
  showWebViewTitleBar: boolean;
  quote: LinkedQuote | null;
};

const underBase = (path: string) =>
  `${globals.__SYS_BASE_HTTP_URL__.replace(/\/$/, '')}${path && !path.startsWith('/') ? '/' : ''}${path}`;

/** A path is a page of the data server, which takes its font size from `c`. */
function addressOf(url: string): string {
  if (url.startsWith('http')) return url;
  if (!url) return underBase(globals.userInfo?.quanUrl ?? '');
  const page = underBase(url);
  return `${page}${page.includes('?') ? '&' : '?'}c=${16 + globals.font}`;
}

/** The first page, and how the screen shows it. */
export function openingOf({ data = {}, ...link }: OpeningParams): Opening {
  const opening: Opening = {
    homeUrl: '',
    isDuvavav: Boolean(data.isDuvavav),
    startInLoadingState: data.startInLoadingState ?? true,
    showWebViewTitleBar: Boolean(data.showWebViewTitleBar),
    quote: null,
  };
  let url = data.url ?? '';
  if (link.from === 'pelko' && link.type === 'duvavav') {
    url = globals.__DEFAULT_DUVAVAV_URL__;
    opening.quote = { id: link.id, title: link.title };
    opening.isDuvavav = true;
  } else if (link.from === 'pelko' && link.type === 'web') {
    // Other apps may open web addresses, and nothing else.
    url = /^https?:\/\//i.test(link.options ?? '') ? link.options! : '';
    opening.showWebViewTitleBar = true;
  } else if (opening.isDuvavav && data.from === 'linkedme') {
    opening.quote = { id: data.id, title: data.title };
  }
  if (opening.quote) {
    opening.showWebViewTitleBar = true;
    opening.startInLoadingState = false;
  }
  opening.homeUrl = addressOf(url);
  if (opening.homeUrl.includes('startInLoadingState=false')) opening.startInLoadingState = false;
  return opening;
}
