import { Path } from '@/components/chart/drawing';
import { addLine } from '@/components/chart/lines';
import { heightOf } from '@/components/chart/scale';
import {
  formatResultData,
  getTimeChartArr,
  getVolumeVal,
  type MinuteRow,
  standardDataByTime,
  type TradingSession,
} from '@/services/futures/minutes';
import { leadingNumber } from '@/services/futures/numbers';
import { listOf } from '@/services/http/paging';

type Range = { min: number; max: number };

type Minute = { time: string; price: number; volume: number; position: number };

export type TradingDay = {
  /** Every minute at which there is trade, whether it has come yet or not. */
  axis: readonly string[];
  /** The minutes to write below the chart, as places of the axis. */
  labels: readonly number[];
  /** One for each minute up to the latest one. */
  minutes: readonly Minute[];
  showsVolume: boolean;
  prices: Range;
  volumes: Range;
  positions: Range;
};

const ROOM = 0.001;
const CLOCK = /^\d\d:\d\d$/;

function rangeOf(values: readonly number[], round: (value: number, up: boolean) => number = (value) => value): Range {
  const max = values.reduce((one, other) => Math.max(one, other));
  const min = values.reduce((one, other) => Math.min(one, other));
  return { max: round(max * (1 + ROOM), true), min: round(min * (1 - ROOM), false) };
}

const whole = (value: number, up: boolean) => (up ? Math.ceil(value) : Math.floor(value));
const countOf = (value: unknown) => Math.trunc(leadingNumber(value)) || 0;

function minuteOf(row: MinuteRow): Minute {
  const position = row.length > 3 ? countOf(row[4]) : 0;
  return { time: String(row[0]), price: leadingNumber(row[1]), volume: countOf(getVolumeVal(row)), position };
}

/** The minutes of a reply on the axis of its sessions; null when there is nothing to draw. */
export function tradingDayOf(reply: any): TradingDay | null {
  const sessions = listOf<TradingSession>(reply?.time).filter((session) => Array.isArray(session) && CLOCK.test(session[0]) && CLOCK.test(session[1]));
  const [axis, labels] = getTimeChartArr(sessions);
  const [rows, showsVolume] = formatResultData(reply?.data);
  const usable = rows.filter((row) => Array.isArray(row) && Number.isFinite(leadingNumber(row[1])));
  const minutes = standardDataByTime(axis, usable).map(minuteOf);
  if (!minutes.length) return null;
  return {
    axis,
    labels: labels.map((label) => axis.indexOf(label)).filter((place) => place >= 0),
    minutes,
    showsVolume,
    prices: rangeOf(minutes.map(({ price }) => price)),
    volumes: rangeOf(minutes.map(({ volume }) => volume), whole),
    positions: rangeOf(minutes.map(({ position }) => position), whole),
  };
}

/** From one minute to the next. */
export const stepOf = ({ axis }: TradingDay, width: number) => width / Math.max(axis.length - 1, 1);

/** How wide the text of each label can be: the first begins and the last ends at its place, the others stand around theirs. */
export function labelRoom(places: readonly number[], width: number): number {
  const gaps = places.slice(1).map((x, index) => {
    const isAtEnd = index === 0 || index === places.length - 2;
    return (x - places[index]) / (isAtEnd ? 1.5 : 1);
  });
  return Math.min(width / 2, ...gaps) - 4;
}

/** The price from minute to minute, and the area below it. */
export function priceLine(day: TradingDay, width: number, height: number): { line: Path; area: Path } {
  const step = stepOf(day, width);
  const points = day.minutes.map(({ price }, index) => ({ x: step * index, y: heightOf(price, day.prices, height) }));
  const last = points[points.length - 1];
  const around = [{ x: 0, y: height }, ...points, { x: last.x, y: height }];
  return { line: addLine(new Path(), points), area: addLine(new Path(), around).close() };
}

/** An upright stroke for what was traded in each minute. */
export function volumeStrokes(day: TradingDay, width: number, height: number): Path {
  const step = stepOf(day, width);
  const path = new Path();
  if (!day.volumes.max) return path;
  day.minutes.forEach(({ volume }, index) => {
    if (volume) path.moveTo(step * index, height - 1).lineTo(step * index, heightOf(volume, day.volumes, height));
  });
  return path;
}

/** The first minute at or behind the finger, as far as there are any. */
export const minuteAt = (x: number, day: TradingDay, width: number) =>
  Math.min(Math.max(Math.ceil(x / stepOf(day, width)), 0), day.minutes.length - 1);
