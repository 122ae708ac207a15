import { useCallback, useEffect, useRef, useState } from 'react';

import { type PageState, type Sender, WebFrame, type WebFrameHandle } from '@/components/web/WebFrame';
import { scriptText } from '@/native/documents/pageHtml';
import { htmlPage, PAGE_READY, type PageParts, PARTS_SHOWN } from '@/services/html/htmlPage';

type Props = {
  style: string;
  names: string[];
  /** The HTML of each part, which must be clean; null until it is there. */
  parts: PageParts | null;
  /** Takes a tapped link of the page as it is written; answers whether the frame may load it. */
  onLink(address: string): boolean;
  /** Takes what the page itself posts. */
  onMessage(text: string): void;
  /** Called each time that parts have changed and all pictures are there. */
  onShown?(): void;
  /** Takes the height of the page's content, again at each change; the page doesn't scroll then. */
  onHeight?(height: number): void;
};

const isOwn = (address: Sender) => address === '';

/**
 * Shows a page of the app's own. The empty page loads while its content is still on its way, and a
 * changed part is put in its place, so that the reader stays where they are. Other pages that a link
 * leads to can be browsed, but ask nothing of the app.
 */
export function PartsFrame({ style, names, parts, onLink, onMessage, onShown, onHeight }: Props) {
  const frame = useRef<WebFrameHandle>(null);
  /** Each turn is a page of its own. */
  const [turn, setTurn] = useState(0);
  const shown = useRef<PageParts>({});
  const place = useRef<'loading' | 'own page' | 'elsewhere'>('loading');

  const update = useCallback(() => {
    if (!parts || place.current === 'loading') return;
    const changed = names.filter((name) => parts[name] !== shown.current[name]);
    if (!changed.length) return;
    if (place.current === 'own page') {
      shown.current = parts;
      const fresh = Object.fromEntries(changed.map((name) => [name, parts[name]]));
      frame.current?.run(`setParts(JSON.parse(${scriptText(JSON.stringify(fresh))}))`);
    } else {
      place.current = 'loading';
      shown.current = {};
      setTurn((last) => last + 1);
    }
  }, [names, parts]);
  useEffect(update, [update]);

  const onChange = ({ url }: PageState) => {
    if (!isOwn(url)) place.current = 'elsewhere';
  };

  const receive = (text: string, from: Sender) => {
    if (!isOwn(from)) return;
    if (text === PAGE_READY) {
      // A page that begins is empty, also where the phone had to begin it anew.
      shown.current = {};
      place.current = 'own page';
      update();
    } else if (text === PARTS_SHOWN) {
      onShown?.();
    } else {
      onMessage(text);
    }
  };

  return (
    <WebFrame
      key={turn}
      ref={frame}
      source={{ html: htmlPage(style, names) }}
      onRequest={(address) => place.current === 'elsewhere' || onLink(address)}
      onMessage={receive}
      onChange={onChange}
      onHeight={onHeight}
      scrollEnabled={!onHeight}
    />
  );
}
