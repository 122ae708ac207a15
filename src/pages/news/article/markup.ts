import { type GlyphName, glyphs } from '@/components/icons/glyphs';
import { escapeHtml } from '@/services/html/cleanHtml';

/** A link of the page; the text inside is HTML. */
export const link = (address: string, inner: string, name = '') =>
  `<a class="${name}" href="${escapeHtml(address)}">${inner}</a>`;

export const image = (address: string | null | undefined, name = '', words = '') =>
  `<img class="${name}" src="${escapeHtml(address)}" alt="${words}">`;

/** An icon of the app's set, in the colour of the text around it. */
export const glyph = (name: GlyphName, size = 16) =>
  `<svg class="icon" viewBox="0 0 24 24" width="${size}" height="${size}">${glyphs[name].map((d) => `<path d="${d}"/>`).join('')}</svg>`;
