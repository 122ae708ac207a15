import { textOf } from '@/services/values/texts';

import { parseHtml } from './parseHtml';

const LINES = new Set(['br', 'p', 'div', 'li', 'tr']);
const HIDDEN = new Set(['script', 'style']);

/** The text of a piece of HTML, with its lines. */
export function htmlText(html?: string | null): string {
  let text = '';
  let hidden = 0;
  parseHtml(textOf(html), {
    onopentag(name) {
      if (HIDDEN.has(name)) hidden++;
    },
    ontext(part) {
      if (!hidden) text += part;
    },
    onclosetag(name) {
      if (HIDDEN.has(name)) hidden--;
      if (LINES.has(name)) text += '\n';
    },
  });
  return text.replace(/\n{2,}/g, '\n').trim();
}
