import { Parser } from 'htmlparser2';

type Handler = {
  onopentag?(name: string, attributes: Record<string, string>): void;
  onclosetag?(name: string): void;
  /** Gets the text with its signs decoded, and where it stands in the HTML. */
  ontext(text: string, from: number, to: number): void;
};

/** No real text nests its tags so deep. */
const DEEPEST = 300;

/**
 * Reads HTML, well formed or not; each opened tag is closed in the end. The parser searches its open tags
 * again and again, which a text of nothing but opening tags makes very slow. So too many are closed
 * together, and the text goes on without them.
 */
export function parseHtml(html: string, { onopentag, onclosetag, ontext }: Handler): void {
  let start = 0;
  while (start < html.length) {
    const open: string[] = [];
    const parser: Parser = new Parser({
      onopentag(name, attributes) {
        open.push(name);
        onopentag?.(name, attributes);
        if (open.length > DEEPEST) parser.pause();
      },
      onclosetag(name) {
        open.pop();
        onclosetag?.(name);
      },
      ontext: (text) => ontext(text, start + parser.startIndex, start + parser.endIndex + 1),
    });
    parser.end(html.slice(start));
    if (!open.length) return;
    for (const name of open.reverse()) onclosetag?.(name);
    start += parser.endIndex + 1;
  }
}
