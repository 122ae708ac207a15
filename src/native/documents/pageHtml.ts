const HEAD = /<head(?:\s[^<>]*)?>/i;
const BEFORE_HEAD = /^(?:\s|<!--[\s\S]*?-->|<!doctype[^>]*>|<html(?:\s[^>]*)?>)*/i;

/** Puts markup at the start of a page's head; what belongs there must come before the page's own scripts. */
export function withHead(html: string, markup: string): string {
  const head = HEAD.exec(html);
  const at = head ? head.index + head[0].length : (BEFORE_HEAD.exec(html)?.[0].length ?? 0);
  return html.slice(0, at) + markup + html.slice(at);
}

/** A text as a script literal that no markup in it can end. */
export function scriptText(value: string): string {
  return JSON.stringify(value).replaceAll('<', '\\u003c');
}
