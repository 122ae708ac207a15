import { type TextLike, textOf } from '@/services/values/texts';

/** A tag, whatever signs its attributes hold, or a comment. */
const TAG = /<!--[\s\S]*?-->|<[a-z/!](?:"[^"]*"|'[^']*'|[^'">])*>|<[a-z/!][^>]*>/gi;
/** What already is a link, or no text at all. */
const CLOSED = /^<(\/?)(?:a|script|style)\b/i;

/** Named signs such as a blank end an address. */
const ADDRESS =
  /(?:https?|ftp|file)?(?::\/\/|\.)(?:(?!&(?:nbsp|lt|gt|quot);)[-A-Z0-9+&@#/%?=~_|!:,.;])+(?!&(?:nbsp|lt|gt|quot);)[-A-Z0-9+&@#/%=~_|]/gi;
const MOBILE = /(?:13\d|14[57]|15[0-35-9]|166|17[035-8]|18\d|19[89])\d{8}/g;

const FILE_KINDS = 'PNG,JPG,GIF,JPEG,BMP,PDF';

type Piece = { text: string; isText: boolean };

/** Cuts HTML into tags and the text between them; the text of links counts as part of a tag. */
function pieces(html: string): Piece[] {
  const found: Piece[] = [];
  let open = 0;
  let end = 0;
  for (const match of html.matchAll(TAG)) {
    found.push({ text: html.slice(end, match.index), isText: open === 0 });
    found.push({ text: match[0], isText: false });
    end = match.index + match[0].length;
    const closed = CLOSED.exec(match[0]);
    if (closed) open = closed[1] ? 0 : 1;
  }
  found.push({ text: html.slice(end), isText: open === 0 });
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
  let start = 0;
  return pieces(html)
    .map(({ text, isText }) => {
      const from = start;
      start += text.length;
      if (!isText) return text;
      return text.replace(pattern, (match: string, offset: number) => {
        const at = from + offset;
        const plain =
          at < lead ||
          html.indexOf(match) !== at ||
          unwanted.test(html.slice(at - lead + 1, at)) ||
          accepts?.(match) === false;
        return plain ? match : `<a href="${scheme}${match}">${match}</a>`;
      });
    })
    .join('');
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
    .map(({ text }) =>
      text.startsWith('<')
        ? text.replace(/(=\s*["']?)www\./g, '$1http://www.')
        : text.replaceAll('www.', 'http://www.').replace(/(https?:\/\/)http:\/\/www\./g, '$1www.'),
    )
    .join('');
}
