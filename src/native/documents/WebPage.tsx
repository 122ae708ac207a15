import { forwardRef, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { withHead } from './pageHtml';
import { useLivingView } from './useLivingView';

/** A page by its address, or HTML that belongs to no address. */
export type WebSource = { uri: string } | { html: string };

/** The page shown; the address of HTML is empty. */
export type PageState = { url: string; title: string; canGoBack: boolean };

/** Who sent a message: the page's address, an empty text for HTML of the app, null when nobody can tell. */
export type Sender = string | null;

export type WebPageHandle = {
  goBack(): void;
  goForward(): void;
  reload(): void;
  load(url: string): void;
  /** Runs a script in the page shown. */
  run(script: string): void;
};

export type WebPageProps = {
  source: WebSource;
  /** The script for every page; those of the app's own HTML differ from those of an address. */
  scriptFor(page: 'html' | 'address'): string;
  scrollEnabled?: boolean;
  /** Whether the page may go on to this address. */
  onRequest(url: string): boolean;
  onMessage(text: string, from: Sender): void;
  onChange(page: PageState): void;
  onLoad(page: PageState): void;
  onFail(): void;
};

/** A phone asks before a page goes anywhere, so the page itself need not report its links. */
export const PAGE_REPORTS_LINKS = false;

const isWebAddress = (url: string) => /^https?:/i.test(url);

/** A web page inside the app. */
export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const { source, scriptFor } = props;
  const view = useRef<WebView>(null);
  const shown = useRef('');

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    load: (url) =>
      view.current?.injectJavaScript(`window.location.assign(${JSON.stringify(url)}); true;`),
    run: (script) => view.current?.injectJavaScript(`${script}; true;`),
  }));

  const uri = 'uri' in source ? source.uri : null;
  const html = 'html' in source ? source.html : null;
  /** How far a reader who began at `uri` had come when the view's process ended. */
  const [left, setLeft] = useState({ uri, at: '' });
  const start = (left.uri === uri && left.at) || uri || '';
  const { life, events } = useLivingView(() => {
    setLeft({ uri, at: shown.current || start });
    shown.current = '';
  });
  const viewSource = useMemo(
    () => (html === null ? { uri: start } : { html: withHead(html, `<script>${scriptFor('html')}</script>`) }),
    // The script is the same for as long as the page is.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [start, html],
  );

  const pageState = (event: { url: string; title: string; canGoBack: boolean }): PageState => {
    shown.current = isWebAddress(event.url) ? event.url : '';
    return { url: shown.current, title: event.title, canGoBack: event.canGoBack };
  };

  return (
    <WebView
      key={life}
      {...events}
      ref={view}
      style={styles.page}
      source={viewSource}
      // Left to itself the view hands other schemes to the system; here `onRequest` decides on all.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isTopFrame === false) return /^(https?|about|data|blob):/i.test(url);
        return url === 'about:blank' || props.onRequest(url);
      }}
      injectedJavaScript={`${scriptFor('address')}; true;`}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (isWebAddress(url)) props.onMessage(data, url);
        else props.onMessage(data, html !== null && shown.current === '' ? '' : null);
      }}
      onNavigationStateChange={(event) => props.onChange(pageState(event))}
      onLoad={({ nativeEvent }) => props.onLoad(pageState(nativeEvent))}
      onError={(event) => {
        event.preventDefault();
        props.onFail();
      }}
      scrollEnabled={props.scrollEnabled}
      javaScriptEnabled
      domStorageEnabled
      mixedContentMode="compatibility"
      bounces={false}
      scalesPageToFit
      // The app's own letter size is in its pages already; Android would add the system's.
      textZoom={100}
      setSupportMultipleWindows={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      // An iPhone takes rows of prices for phone numbers; the app's own HTML has its numbers marked.
      // Always a list: the type allows a text, too, but that ends the app on Android.
      dataDetectorTypes={[html === null ? 'phoneNumber' : 'none']}
      sharedCookiesEnabled
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
