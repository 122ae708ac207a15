import type { GlyphProps } from './Glyph';

/** In a row too narrow for its text it is the text that gives way, as on phones. */
const fixed = { flexShrink: 0 };

/** The browser draws paths itself; the drawing library would only slow the first picture down. */
export function Glyph({ paths, size, color, filled, strokeWidth }: GlyphProps) {
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={filled ? color : 'none'}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
      style={fixed}
    >
      {paths.map((d) => (
        <path key={d} d={d} />
      ))}
    </svg>
  );
}
