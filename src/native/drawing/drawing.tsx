import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

export type SurfaceProps = {
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export type OutlineProps = {
  /** An outline in SVG's path language. */
  d: string;
  stroke?: string;
  strokeWidth?: number;
  /** Lengths of dashes and gaps in turn. */
  strokeDash?: readonly number[];
  fill?: string;
  opacity?: number;
};

/** What lies outside the surface is cut off. */
export const Surface = Svg;

export function OutlineGroup({ children }: { children?: ReactNode }) {
  return <G>{children}</G>;
}

export function Outline({ strokeDash, fill = 'none', ...rest }: OutlineProps) {
  return <Path {...rest} fill={fill} strokeDasharray={strokeDash as number[] | undefined} />;
}
