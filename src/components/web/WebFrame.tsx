import { forwardRef, useImperativeHandle, useRef } from 'react';

import {
  PAGE_REPORTS_LINKS,
  type PageState,
  type Sender,
  WebPage,
  type WebPageHandle,
  type WebSource,
} from '@/native/documents/WebPage';

import { frameReport, frameScript } from './frameScript';

export type { PageState, Sender, WebPageHandle as WebFrameHandle, WebSource };

type Props = {
  /** An address, or HTML of the app; clean what users or other sites wrote in it (`cleanHtml`). */
  source: WebSource;
  /** More script for each page, run once its content is there. */
  script?: string;
  scrollEnabled?: boolean;
  /**
   * Asked before the page goes on to another address; without it every web page may load. HTML of
   * the app hands over tapped links just as they are written.
   */
  onRequest?: (url: string) => boolean;
  /** Takes what the page posts. Who may order what is for the caller to decide by the sender. */
  onMessage?: (text: string, from: Sender) => void;
  /** Takes the height of the page's content, again at each change. */
  onHeight?: (height: number) => void;
  onChange?: (page: PageState) => void;
  onLoad?: (page: PageState) => void;
  onFail?: () => void;
};

const isWebAddress = (url: string) => /^https?:\/\/[^/]/i.test(url);
const nothing = () => undefined;

/**
 * The one way to show a web page or HTML. A frame fills the place it is given. It loads nothing but
 * web addresses, whatever the page, the server or the caller asks for.
 */
export const WebFrame = forwardRef<WebPageHandle, Props>(function WebFrame(props, ref) {
  const { source, onRequest, onMessage = nothing, onHeight } = props;
  const page = useRef<WebPageHandle>(null);

  const load = (url: string) => {
    if (isWebAddress(url)) page.current?.load(url);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    goForward: () => page.current?.goForward(),
    reload: () => page.current?.reload(),
    load,
    run: (script) => page.current?.run(script),
  }));

  const mayLoad = (url: string): boolean => {
    try {
      return (onRequest?.(url) ?? true) && isWebAddress(url);
    } catch {
      return false;
    }
  };

  const receive = (text: string, from: Sender) => {
    const report = from === null ? null : frameReport(text);
    if (!report) onMessage(text, from);
    else if (report.type === 'setHeight') onHeight?.(report.data);
    else if (mayLoad(report.data)) load(report.data);
  };

  return (
    <WebPage
      ref={page}
      source={'uri' in source && !isWebAddress(source.uri) ? { html: '' } : source}
      scriptFor={(kind) =>
        frameScript({
          links: kind === 'html' ? 'as written' : PAGE_REPORTS_LINKS ? 'in full' : null,
          height: Boolean(onHeight),
          then: props.script,
        })
      }
      scrollEnabled={props.scrollEnabled}
      onRequest={mayLoad}
      onMessage={receive}
      onChange={props.onChange ?? nothing}
      onLoad={props.onLoad ?? nothing}
      onFail={props.onFail ?? nothing}
    />
  );
});
