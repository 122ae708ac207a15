import { Path, Shape } from './drawing';

type Props = { x: number; /** Without it there is only the upright line. */ y?: number; width: number; height: number; color?: string };

/** The lines that meet at the point under a finger, for a `Surface` of that size. */
export function CrossLines({ x, y, width, height, color = 'red' }: Props) {
  const lines = new Path().moveTo(x, 0).lineTo(x, height);
  if (y !== undefined) lines.moveTo(0, y).lineTo(width, y);
  return <Shape d={lines} stroke={color} strokeWidth={0.5} />;
}
