/*
 * Draws an icon in one colour from path data, scaled to a square of `size`. Each path is its own
 * key, so an icon's paths must differ.
 */
import Svg, { Path } from 'react-native-svg';

export type GlyphProps = {
  /** Path data within a field of 24 × 24. */
  paths: readonly string[];
  size: number;
  color: string;
  filled: boolean;
  /**
   * Scales with the icon: 2 at size 48 is drawn 4 wide.
   */
  strokeWidth: number;
};

export function Glyph({ paths, size, color, filled, strokeWidth }: GlyphProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {paths.map((d) => (
        <Path
          key={d}
          d={d}
          fill={filled ? color : 'none'}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
