/*
 * Draws a progress ring as two stroked paths, a full one in the base colour and over it the part
 * reached, with the children centred inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Shape, Surface } from '@/components/chart/drawing';
import { format } from '@/services/values/format';

type Props = {
  /** In per cent. */
  progress: number;
  size: number;
  progressWidth?: number;
  progressColor: string;
  progressBaseColor?: string;
  /** Stands in the middle of the ring. */
  children?: ReactNode;
};

/**
 * The large-arc flag can stay 0 because no arc is longer than 180 degrees; a sweep of 1 runs
 * clockwise.
 */
const ARC = 'M{0},{1} A{2},{3} 0 {4},{5} {6},{7}';

/** A ring that fills clockwise from the top. */
export function CircleProgressView({ progress, size, progressWidth = 5, progressColor, progressBaseColor = '#e3e3e3', children }: Props) {
  const half = size / 2;
  // A stroke lies half on each side of its path. For size 100 and width 5 the radius is 45 and the
  // outer edge 47.5, within the half of 50.
  const radius = half - progressWidth;
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    // Sine for x and minus cosine for y put 0 degrees at the top: with those sizes 0 gives (50, 5)
    // and 90 gives (95, 50).
    return [half + radius * Math.sin(angle), half - radius * Math.cos(angle)];
  };
  // One arc can't close a circle, so each half has its own.
  const ring = (degrees: number) =>
    [0, 180]
      .filter((from) => degrees > from)
      .map((from) => format(ARC, ...pointAt(from), radius, radius, 0, 1, ...pointAt(Math.min(degrees, from + 180))))
      .join(' ');
  // At 75 per cent the ring gets 270 degrees, drawn as 0 to 180 and 180 to 270. Zero gives no arc,
  // and more than 100 stops at the full circle.
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Surface width={size} height={size}>
          <Shape d={ring(360)} stroke={progressBaseColor} strokeWidth={progressWidth} />
          <Shape d={ring((progress / 100) * 360)} stroke={progressColor} strokeWidth={progressWidth} />
        </Surface>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
