/** How the text of an article looks, published or in its preview. */
export const articleStyle = (font: number): string => `
  body { margin: 0; padding: 14px 15px 24px; font-size: ${16 + font}px; line-height: 1.7; color: #222 }
  [data-part=content] { overflow-x: auto } [data-part=content] p { margin: 0 0 12px }
  .wide { display: block; width: 100%; margin: 10px 0; border-radius: 6px }`;
