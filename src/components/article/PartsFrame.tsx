import { useCallback, useEffect, useRef, useState } from 'react';

import { type PageState, type Sender, WebFrame, type WebFrameHandle } from '@/components/web/WebFrame';
import { scriptText } from '@/native/pageHtml';
import { htmlPage, PAGE_READY, type PageParts } from '@/services/html/htmlPage';

type Props = {
  style: string;
  /** The same names each time; their HTML must be clean. */
  parts: PageParts;
  /** Takes a tapped link of the page as it is written; answers whether the frame may load it. */
  onLink(address: string): boolean;
  /** Takes what the page itself posts. */
  onMessage(text: string): void;
  onLoad?(): void;
};

const isOwn = (address: Sender) => address === '';

/**
 * Shows a page of the app's own. A changed part is put in its place, so that the reader stays where
 * they are. Other pages that a link leads to can be browsed, but ask nothing of the app.
 */
export function PartsFrame({ style, parts, onLink, onMessage, onLoad }: Props) {
  const frame = useRef<WebFrameHandle>(null);
  const [page, setPage] = useState(() => ({ html: htmlPage(style, parts), turn: 0 }));
  const shown = useRef(parts);
  const place = useRef<'loading' | 'own page' | 'elsewhere'>('loading');

  const update = useCallback(() => {
    const changed = Object.keys(parts).filter((name) => parts[name] !== shown.current[name]);
    if (!changed.length || place.current === 'loading') return;
    shown.current = parts;
    if (place.current === 'own page') {
      const steps = changed.map((name) => `setPart('${name}', ${scriptText(parts[name])})`);
      frame.current?.run(steps.join(';'));
    } else {
      place.current = 'loading';
      setPage(({ turn }) => ({ html: htmlPage(style, parts), turn: turn + 1 }));
    }
  }, [style, parts]);
  useEffect(update, [update]);

  const onChange = ({ url }: PageState) => {
    if (!isOwn(url)) place.current = 'elsewhere';
  };

  const receive = (text: string, from: Sender) => {
    if (!isOwn(from)) return;
    if (text !== PAGE_READY) return onMessage(text);
    place.current = 'own page';
    update();
  };

  return (
    <WebFrame
      key={page.turn}
      ref={frame}
      source={{ html: page.html }}
      onRequest={(address) => place.current === 'elsewhere' || onLink(address)}
      onMessage={receive}
      onChange={onChange}
      onLoad={onLoad}
    />
  );
}
