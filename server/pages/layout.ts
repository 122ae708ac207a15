const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => ESCAPES[sign]);

/**
 * The app gives each page that it loads a `postMessage` of its own. Where it can't, as in a browser
 * with a page of another server, the page finds the way to the app itself.
 */
const CHANNEL = `if (window.parent !== window && !window.ReactNativeWebView)
  window.postMessage = function (text) { window.parent.postMessage(String(text), '*'); };`;

const STYLE = `
  * { box-sizing: border-box; -webkit-tap-highlight-color: transparent }
  body { margin: 0; padding: 16px; color: #2b2b2b; background: #f3f5f9; line-height: 1.6;
    font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif }
  h1 { margin: 4px 0 12px; font-size: 1.3em } h2 { margin: 18px 0 6px; font-size: 1.06em }
  p { margin: 0 0 10px } a { color: #3675fc; text-decoration: none }
  button, .button { display: block; width: 100%; margin: 0 0 10px; padding: 11px; border: 0;
    border-radius: 8px; background: #3675fc; color: white; font: inherit; text-align: center }
  .card { margin: 0 0 12px; padding: 14px; border-radius: 10px; background: white }
  #back { display: inline-block; margin: 0 0 8px -4px; padding: 4px }
  .quiet { color: #8f8f8f; font-size: .86em }`;

/** For pages that the app shows without a bar of its own; it tells its font size in "c". */
export const backLink = (query: URLSearchParams) =>
  query.has('c')
    ? `<a id="back" role="button" onclick="window.postMessage('{&quot;type&quot;:&quot;goBack&quot;}')">‹ 返回</a>`
    : '';

type Content = {
  title: string;
  body: string;
  /** The address's query; `c` is the font size that the reader chose. */
  query: URLSearchParams;
  style?: string;
  script?: string;
  /** What the page is about when it is shared. */
  share?: { description: string; thumb: string };
};

/** A whole page in the look of the sample server. */
export function layout({ title, body, query, style = '', script = '', share }: Content): string {
  const size = Math.min(30, Math.max(12, Number(query.get('c')) || 16));
  const meta = share
    ? `<meta name="Description" content="${escapeHtml(share.description)}">
       <meta name="thumb" content="${escapeHtml(share.thumb)}">`
    : '';
  return `<!doctype html><html lang="zh-CN"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">${meta}
<title>${escapeHtml(title)}</title><style>body { font-size: ${size}px }${STYLE}${style}</style>
<script>${CHANNEL}</script></head><body>${body}<script>${script}</script></body></html>`;
}
