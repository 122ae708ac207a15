import type { TabName } from '@/base/navigationTypes';

const SCHEME = 'zelvo200300400://';
const TAB_PATHS: Record<string, TabName> = {
  home: 'HomePage',
  spot: 'SpotPage',
  vip: 'VipPage',
  bidding: 'AuctionIndexPage',
  my: 'MyPage',
};

type DeepLink =
  | { kind: 'news'; id: string }
  | { kind: 'tab'; name: TabName | 'Tab' }
  /** Route parameters of the web page screen. */
  | { kind: 'page'; params: Record<'from' | 'type' | 'id' | 'title' | 'options', string> };

function decoded(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** What an address of the app's scheme asks for; null when it names nothing. */
export function readDeepLink(url: string, android: boolean): DeepLink | null {
  const [address] = url.split(/[?#]/);
  const pieces = address.split('/');
  if (pieces[3] === 'news' && pieces[4]) return { kind: 'news', id: decoded(pieces[4]) };

  const prefix = android ? `${SCHEME}zelvo200300400/` : SCHEME;
  if (!address.startsWith(prefix)) return null;
  const path = address.slice(prefix.length).replace(/\/$/, '').split('/');
  if (path[0] === 'tab' && path.length === 1) return { kind: 'tab', name: 'Tab' };
  if (path[0] === 'tab' && path.length === 2 && Object.hasOwn(TAB_PATHS, path[1])) {
    return { kind: 'tab', name: TAB_PATHS[path[1]] };
  }
  if (path[0] === 'quan' && path.length === 6 && path.every(Boolean)) {
    const [from, type, id, title, options] = path.slice(1).map(decoded);
    return { kind: 'page', params: { from, type, id, title, options } };
  }
  return null;
}
