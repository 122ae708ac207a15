/*
 * Offers the drawing components with the browser's own SVG elements, turning the toolkit's styles
 * and dash lists into what these take.
 */
import type { CSSProperties, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { OutlineProps, SurfaceProps } from './drawing';

/** The browser draws paths itself. */
export function Surface({ width, height, style, children }: SurfaceProps) {
  const look = { display: 'block', ...StyleSheet.flatten(style) } as CSSProperties;
  return (
    <svg width={width} height={height} style={look} aria-hidden>
      {children}
    </svg>
  );
}

export function OutlineGroup({ children }: { children?: ReactNode }) {
  return <g>{children}</g>;
}

export function Outline({ strokeDash, fill = 'none', ...rest }: OutlineProps) {
  // Dashes [4, 2] become '4 2'; without a list the attribute is left out.
  return <path {...rest} fill={fill} strokeDasharray={strokeDash?.join(' ')} />;
}
