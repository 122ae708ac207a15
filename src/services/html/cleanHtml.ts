import { textOf } from '@/services/values/texts';

import { parseHtml } from './parseHtml';

const words = (text: string) => new Set(text.split(' '));

const ELEMENTS = words(
  'a abbr address article aside audio b big blockquote br caption center cite code col colgroup dd del ' +
    'details dfn div dl dt em figcaption figure font footer h1 h2 h3 h4 h5 h6 header hr i img ins ' +
    'kbd li main mark nav ol p picture pre q s samp section small source span strike strong sub ' +
    'summary sup table tbody td tfoot th thead time tr tt u ul var video wbr',
);
const WITHOUT_END = words('br col hr img source wbr');

/** Elements that go with all they hold; of any other unknown element the content stays. */
const DROPPED_WHOLE = words(
  'applet embed frame frameset iframe math noembed noframes noscript object plaintext script select ' +
    'style svg template textarea title xmp',
);

const ATTRIBUTES = words(
  'align alt bgcolor border cellpadding cellspacing class color colspan controls dir face height ' +
    'href id lang loop muted noshade nowrap open playsinline poster preload reversed rowspan rules ' +
    'size span src start style title type valign width',
);

const ADDRESS = /^(?:https?:|tel:|mailto:|#|[^:]*$|[^:/?#]*[/?#])/i;
const PICTURE_DATA = /^data:image\/(?:png|jpe?g|gif|webp);base64,[a-z0-9+/=\s]*$/i;

/** Control characters and blanks inside an address, which browsers skip when they look for its scheme. */
const SKIPPED = /[\u0000-\u0020\u007f-\u009f\u00a0\u2028\u2029\ufeff]+/g;

/** Declarations that run code, load files or lift content over the page around it. */
const UNSAFE_STYLE =
  /[\\<>@]|\/\*|url\s*\(|image\s*\(|image-set|expression|javascript|behaviou?r|binding|position\s*:\s*(?!static|relative)/i;

/**
 * Declarations measured by the window. Where a frame is as high as its text, the text would make its
 * own window higher and so itself, without an end.
 */
const BY_WINDOW = /\d(?:[sld]?v(?:h|i|b|min|max)|cq)|writing-mode/i;

const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Makes a text safe inside an element or a quoted attribute. */
export function escapeHtml(text: unknown): string {
  return escapeText(String(text ?? '')).replaceAll('"', '&quot;').replaceAll("'", '&#39;');
}

function cleanAttribute(element: string, name: string, value: string): string | null {
  if (!ATTRIBUTES.has(name)) return null;
  if (name === 'href' || name === 'src' || name === 'poster') {
    const address = value.replace(SKIPPED, '');
    const picture = element === 'img' && name === 'src' && PICTURE_DATA.test(value.trim());
    return picture || ADDRESS.test(address) ? value.trim() : null;
  }
  if (name !== 'style') return value;
  const safe = value.split(';').filter((declaration) => !UNSAFE_STYLE.test(declaration) && !BY_WINDOW.test(declaration));
  return safe.join(';').trim() || null;
}

/**
 * HTML from a server with everything removed that could run, load a frame or break out of the place
 * where it is put. Text, pictures, tables, links and looks stay. What comes out is always well formed.
 */
export function cleanHtml(html?: string | null): string {
  let out = '';
  let dropping = 0;
  parseHtml(textOf(html), {
    onopentag(name, attributes) {
      if (DROPPED_WHOLE.has(name)) dropping++;
      if (dropping || !ELEMENTS.has(name)) return;
      out += `<${name}`;
      for (const [key, value] of Object.entries(attributes)) {
        const clean = cleanAttribute(name, key, value);
        if (clean !== null) out += ` ${key}="${escapeHtml(clean)}"`;
      }
      out += '>';
    },
    ontext(text) {
      if (!dropping) out += escapeText(text);
    },
    onclosetag(name) {
      if (DROPPED_WHOLE.has(name)) dropping--;
      else if (!dropping && ELEMENTS.has(name) && !WITHOUT_END.has(name)) out += `</${name}>`;
    },
  });
  return out;
}

/** A "<", with the rest of its tag if it begins a whole one. */
const TAG_START = /<(?:\/?([a-z][a-z\d]*)(?:\s+[a-z-]+=(?:"[^"<]*"|'[^'<]*'|[^\s"'<>]+))*\s*\/?>)?/gi;

/** As `cleanHtml`, for what a user has typed: a "<" that begins no known tag is text, as in "Cu<Mn". */
export function cleanTypedHtml(typed?: string | null): string {
  return cleanHtml(
    textOf(typed).replace(TAG_START, (tag, name = '') => (ELEMENTS.has(name.toLowerCase()) ? tag : escapeText(tag))),
  );
}
