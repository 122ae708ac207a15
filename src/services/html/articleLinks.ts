import { type TextLike, textOf } from '@/services/values/texts';

import { parseHtml } from './parseHtml';

/** The text in these is a link already, or no text at all. */
const CLOSED = new Set(['a', 'script', 'style']);

/** Named signs such as a blank end an address. The marks at its end belong to the sentence around it. */
const ADDRESS = /(?:https?|ftp|file)?(?::\/\/|\.)(?:(?!&(?:nbsp|lt|gt|quot);)[-A-Z0-9+&@#/%?=~_|!:,.;]){2,}/gi;
const MOBILE = /(?:13\d|14[57]|15[0-35-9]|166|17[035-8]|18\d|19[89])\d{8}/g;

const FILE_KINDS = 'PNG,JPG,GIF,JPEG,BMP,PDF';

type Piece = { text: string; isTag: boolean; isOpen: boolean };

/** Cuts HTML, well formed or not, into tags and the text between them; only open text can take links. */
function pieces(html: string): Piece[] {
  const found: Piece[] = [];
  let closed = 0;
  let end = 0;
  const cut = (to: number, isTag: boolean) => {
    if (to > end) found.push({ text: html.slice(end, to), isTag, isOpen: !isTag && closed === 0 });
    end = to;
  };
  parseHtml(html, {
    onopentag: (name) => CLOSED.has(name) && closed++,
    onclosetag: (name) => CLOSED.has(name) && closed--,
    ontext(text, from, to) {
      cut(from, true);
      const last = found.at(-1);
      // Each named sign comes by itself, but an address goes on over "&amp;".
      if (last?.isTag === false && (text === '&' || html.endsWith('&amp;', from))) {
        last.text += html.slice(from, to);
        end = to;
      } else cut(to, false);
    },
  });
  cut(html.length, true);
  return found;
}

type Rule = {
  pattern: RegExp;
  /** How many characters must stand before the first occurrence. */
  lead: number;
  /** What those just before it must not hold. */
  unwanted: RegExp;
  scheme: string;
  accepts?(match: string): boolean;
};

/** Makes links of matches in the text between tags, each distinct one at its first occurrence only. */
function link(html: string, { pattern, lead, unwanted, scheme, accepts }: Rule): string {
  const seen = new Set<string>();
  let start = 0;
  return pieces(html)
    .map(({ text, isOpen }) => {
      const from = start;
      start += text.length;
      return text.replace(pattern, (run: string, offset: number) => {
        const match = withoutMarks(run);
        const at = from + offset;
        const isPlain =
          !isOpen ||
          at < lead ||
          seen.has(match) ||
          unwanted.test(html.slice(at - lead + 1, at)) ||
          accepts?.(match) === false;
        seen.add(match);
        return isPlain ? run : `<a href="${scheme}${match}">${match}</a>${run.slice(match.length)}`;
      });
    })
    .join('');
}

function withoutMarks(run: string): string {
  let end = run.length;
  while ('?!:,.;'.includes(run.charAt(end - 1)) && end > 0) end--;
  return run.slice(0, end);
}

/** Makes links of the web addresses and mobile numbers in an article. */
export function changeBody(html: TextLike): string {
  return changePhone(
    link(withSchemes(textOf(html)), {
      pattern: ADDRESS,
      lead: 7,
      unwanted: /href/,
      scheme: '',
      accepts: (address) => address.startsWith('http') && !isFile(address),
    }),
  );
}

/** Makes links of mobile numbers, except near the start, in ids and next to years. */
export function changePhone(html: TextLike): string {
  return link(textOf(html), {
    pattern: MOBILE,
    lead: 12,
    unwanted: /tel|Id|202[3-7]/,
    scheme: 'tel:',
  });
}

function isFile(address: string): boolean {
  return FILE_KINDS.includes(address.slice(address.lastIndexOf('.') + 1).toUpperCase());
}

/** Gives addresses that start with "www." their scheme; in a tag only those that lack one. */
function withSchemes(html: string): string {
  if (html.includes('data:image')) return html;
  return pieces(html)
    .map(({ text, isTag }) =>
      isTag
        ? text.replace(/(=\s*["']?)www\./g, '$1http://www.')
        : text.replaceAll('www.', 'http://www.').replace(/(https?:\/\/)http:\/\/www\./g, '$1www.'),
    )
    .join('');
}
