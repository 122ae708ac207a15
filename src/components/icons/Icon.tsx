/*
 * Looks up an icon's outlines by its name and hands them to Glyph, with defaults for size, colour
 * and pen width.
 */
import { Glyph } from '@/native/drawing/Glyph';

import { type GlyphName, glyphs } from './glyphs';

type Props = {
  name: GlyphName;
  size?: number;
  color?: string;
  filled?: boolean;
  strokeWidth?: number;
};

export function Icon({ name, size = 20, color = '#454545', filled = false, strokeWidth = 2 }: Props) {
  return (
    <Glyph
      paths={glyphs[name]}
      size={size}
      color={color}
      filled={filled}
      strokeWidth={strokeWidth}
    />
  );
}
