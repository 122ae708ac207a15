import { globals } from '@/base/globals';

/** The parts of a page by name, in their order; an empty one takes no room. */
export type PageParts = Record<string, string>;

/** What a page tells the app once it can take its parts, and each time they show with their pictures. */
export const PAGE_READY = 'ready';
export const PARTS_SHOWN = 'shown';

/** How a page begins its message about a tapped picture; the picture's address follows. */
export const PICTURE_TAPPED = 'src';

const SCRIPT = `
  function post(text) { window.ReactNativeWebView.postMessage(text); }
  function setParts(parts) {
    for (var name in parts) document.querySelector('[data-part="' + name + '"]').innerHTML = parts[name];
    Promise.all(Array.from(document.images, function (picture) {
      return picture.complete || new Promise(function (done) { picture.onload = picture.onerror = done; });
    })).then(function () { post('${PARTS_SHOWN}'); });
  }
  document.addEventListener('click', function (event) {
    var picture = event.target;
    if (picture.tagName === 'IMG' && !picture.closest('a[href]')) post('${PICTURE_TAPPED}' + picture.src);
  });
  document.addEventListener('error', function (event) {
    if (event.target.tagName === 'IMG') event.target.style.display = 'none';
  }, true);`;

const TOUCH = {
  android: '-webkit-tap-highlight-color: transparent',
  ios: `-webkit-touch-callout: none; -webkit-user-select: none; user-select: none; outline: none;
    -webkit-tap-highlight-color: transparent`,
};

/** Classes that texts of the server use, and what keeps their pictures and tables inside the page. */
const commonStyle = () => `
  body { ${globals.__IS_ANDROID__ ? TOUCH.android : TOUCH.ios};
    font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", Roboto, sans-serif;
    overflow-wrap: break-word }
  a { color: #3675fc; text-decoration: none }
  img, video { max-width: 100%; height: auto }
  .mod_convenient { overflow: hidden }
  .maxWidth { max-width: 100% }
  .w252 { width: 100% }
  .margin10 { margin-top: 10px }
  .cell_header { height: 26px; margin: 0; padding-left: 5px; overflow: hidden; line-height: 26px;
    font-size: ${14 + globals.font}px; color: black; background: #d6d6d6 }
  ul, ol { margin: 0; padding: 0 0 0 5px; line-height: ${30 + globals.font}px; list-style-position: inside }
  li { min-height: 30px; border-bottom: 1px solid #ccc }
  table { border-collapse: collapse; font-size: ${15 + globals.font / 2}px; line-height: 1.5; color: inherit }
  td, th { min-width: 3em; padding: 5px 2px; border: 1px solid #d9dde5; text-align: center }
  tr:first-child > td, th { background: #f3f5f9 }`;

/** An empty page of the app's own; it takes parts with these names, and reports taps on pictures. */
export function htmlPage(style: string, names: string[]): string {
  const body = names.map((name) => `<div data-part="${name}"></div>`);
  return `<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>${commonStyle()}${style}</style><script>${SCRIPT}</script></head>
<body>${body.join('')}<script>post('${PAGE_READY}')</script></body></html>`;
}

/** Gives addresses in tags that leave their scheme to the page the one that works in the app. */
export function withSchemes(html: string): string {
  return html.replace(/\b(src|href)=(["'])\/\//g, '$1=$2http://');
}
