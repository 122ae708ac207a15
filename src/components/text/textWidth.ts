/** Roughly; Chinese characters are as wide as high. */
export function textWidth(text: string, fontSize: number): number {
  const wide = text.match(/[^\u0000-\u00ff]/g)?.length ?? 0;
  return (wide + (text.length - wide) * 0.58) * fontSize;
}

/** The font size, or the largest one at which the text is no wider than that. */
export function fittedSize(text: string, fontSize: number, width: number): number {
  const needed = textWidth(text, fontSize);
  return needed > width ? (fontSize * width) / needed : fontSize;
}
