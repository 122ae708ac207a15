/** Roughly; Chinese characters are as wide as high. */
export function textWidth(text: string, fontSize: number): number {
  const wide = text.match(/[^\u0000-\u00ff]/g)?.length ?? 0;
  return (wide + (text.length - wide) * 0.58) * fontSize;
}
