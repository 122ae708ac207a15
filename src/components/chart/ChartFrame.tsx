import { Path, Shape } from './drawing';

type Props = {
  width: number;
  height: number;
  /** How many parts the dashed rules across make of the height. */
  bands: number;
  /** Where dashed rules stand upright. */
  columns?: readonly number[];
  color: string;
  ruleColor?: string;
  strokeWidth?: number;
};

const DASH = [3, 2];

/** The frame of a chart and the rules in it, for a `Surface` of that size. */
export function ChartFrame({ width, height, bands, columns = [], color, ruleColor = color, strokeWidth = 0.7 }: Props) {
  const frame = new Path().moveTo(0.5, 0.5).lineTo(width - 0.5, 0.5).lineTo(width - 0.5, height - 0.5).lineTo(0.5, height - 0.5).close();
  const rules = new Path();
  for (let band = 1; band < bands; band++) {
    rules.moveTo(1, (height * band) / bands).lineTo(width - 1, (height * band) / bands);
  }
  for (const x of columns) rules.moveTo(x, height).lineTo(x, 1);
  return (
    <>
      <Shape d={frame} stroke={color} strokeWidth={strokeWidth} />
      <Shape d={rules} stroke={ruleColor} strokeWidth={strokeWidth} strokeDash={DASH} />
    </>
  );
}
