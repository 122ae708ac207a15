import {
  forwardRef,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { scriptText, withHead } from './pageHtml';
import type { PageState, WebPageHandle, WebPageProps, WebSource } from './WebPage';

/** A browser doesn't ask before a frame goes on, so pages report their links instead. */
export const PAGE_REPORTS_LINKS = true;

/**
 * What the frame holds. Pages of the app's own server are fetched here and given to the frame as
 * text: only then does a failed load show, and only then can the frame be given the secret by which
 * their messages are told from those of any page that it may wander off to.
 */
type View = PageState & { key: number; document?: string; secret?: string };

type Note = { secret: string; kind: 'message' | 'title' | 'back' | 'place'; text: string };

/** Pages that come over plain HTTP have no `crypto.randomUUID`. */
const newSecret = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

/**
 * Gives a page the channel that a phone's web view has, and lets the app run scripts in it. As there, one that is
 * loaded again begins where its reader was.
 */
function channelScript(secret: string, place: number): string {
  return `(function () {
    var app = window.parent, secret = ${scriptText(secret)};
    function tell(kind, text) { app.postMessage({ secret: secret, kind: kind, text: String(text) }, '*'); }
    window.ReactNativeWebView = { postMessage: function (text) { tell('message', text); } };
    window.addEventListener('message', function (event) {
      if (event.source === app && event.data && event.data.secret === secret) (0, eval)(event.data.run);
    });
    document.addEventListener('DOMContentLoaded', function () { tell('title', document.title); });
    if (${place}) window.addEventListener('load', function () { window.scrollTo(0, ${place}); });
    window.addEventListener('scroll', function () { tell('place', window.scrollY); });
    window.addEventListener('keydown', function (event) { if (event.key === 'Escape') tell('back', ''); });
  })();`;
}

function documentOf(html: string, base: string, channel: string, script: string): string {
  const named = !base || /<base\s/i.test(html);
  const baseTag = named ? '' : `<base href="${base.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">`;
  return withHead(html, `${baseTag}<script>${channel}${script}</script>`);
}

/** The browser's web page: a frame that may run scripts but has no rights of the app's origin. */
export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const latest = useRef(props);
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<{ sources: WebSource[]; at: number }>({ sources: [], at: -1 });
  const turn = useRef(0);
  const place = useRef(0);
  const [view, setView] = useState<View | null>(null);

  useEffect(() => {
    latest.current = props;
  });

  const show = useCallback(async (source: WebSource) => {
    const key = ++turn.current;
    const canGoBack = visited.current.at > 0;
    const secret = newSecret();
    const { scriptFor, onChange, onFail } = latest.current;
    const channel = channelScript(secret, place.current);
    let next: View = { key, secret, canGoBack, url: '', title: '' };
    if ('html' in source) {
      next.document = documentOf(source.html, '', channel, scriptFor('html'));
    } else {
      next.url = source.uri;
      try {
        const page = await fetchPage(source.uri);
        if (page) {
          const document = documentOf(page.html, page.url, channel, scriptFor('address'));
          next = { ...next, url: page.url, document };
        }
      } catch {
        if (key === turn.current) onFail();
        return;
      }
    }
    if (key !== turn.current) return;
    setView(next);
    onChange(next);
  }, []);

  const go = useCallback(
    (step: number) => {
      const { sources, at } = visited.current;
      const source = sources[at + step];
      if (!source) return;
      visited.current = { sources, at: at + step };
      if (step) place.current = 0;
      void show(source);
    },
    [show],
  );

  const open = useCallback(
    (source: WebSource) => {
      const { sources, at } = visited.current;
      visited.current = { sources: [...sources.slice(0, at + 1), source], at };
      go(1);
    },
    [go],
  );

  useImperativeHandle(ref, () => ({
    goBack: () => go(-1),
    goForward: () => go(1),
    reload: () => go(0),
    load: (uri) => open({ uri }),
    run: (run) => frame.current?.contentWindow?.postMessage({ secret: view?.secret, run }, '*'),
  }));

  const uri = 'uri' in props.source ? props.source.uri : null;
  const html = 'html' in props.source ? props.source.html : null;
  useEffect(() => {
    visited.current = { sources: [], at: -1 };
    open(html === null ? { uri: uri ?? '' } : { html });
  }, [uri, html, open]);

  // Listens from the moment that the frame is there: its page may speak at once.
  useLayoutEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (!view || !frame.current || source !== frame.current.contentWindow) return;
      if (typeof data === 'string') {
        latest.current.onMessage(data, null);
      } else if (view.secret && (data as Note | null)?.secret === view.secret) {
        const { kind, text } = data as Note;
        if (kind === 'message') latest.current.onMessage(text, view.url);
        // A frame that was tapped keeps the keys to itself, also once another screen lies over it.
        else if (kind === 'back') window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
        else if (kind === 'place') place.current = Number(text) || 0;
        else latest.current.onChange({ ...view, title: text });
      }
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [view]);

  if (!view) return null;
  return (
    <iframe
      key={view.key}
      ref={frame}
      title={view.title || '网页'}
      sandbox="allow-scripts allow-forms"
      // A page of another server loads in an isolated page only without credentials.
      {...(view.document === undefined
        ? { src: view.url, credentialless: '' }
        : { srcDoc: view.document })}
      scrolling={props.scrollEnabled === false ? 'no' : undefined}
      style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
      onLoad={() => latest.current.onLoad(view)}
    />
  );
});

/** A page of the app's own server, or null for one that the frame must load by itself. */
async function fetchPage(url: string): Promise<{ url: string; html: string } | null> {
  if (new URL(url).origin !== window.location.origin) return null;
  const response = await fetch(url, { credentials: 'include' });
  if (!response.headers.get('Content-Type')?.startsWith('text/html')) {
    if (!response.ok) throw new Error(`The page answered ${response.status}.`);
    return null;
  }
  return { url: response.url, html: await response.text() };
}
