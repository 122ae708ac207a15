import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Path, Shape, Surface } from '@/components/chart/drawing';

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

/** A ring that fills clockwise from the top. */
export function CircleProgressView({ progress, size, progressWidth = 5, progressColor, progressBaseColor = '#e3e3e3', children }: Props) {
  const half = size / 2;
  const ring = (to: number) => new Path().wedge(half, half, half - progressWidth, half, 0, to);
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Surface width={size} height={size}>
          <Shape d={ring(1)} fill={progressBaseColor} />
          {progress > 0 && <Shape d={ring(Math.min(progress / 100, 1))} fill={progressColor} />}
        </Surface>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
