import type { Series } from '@/components/chart/chartLayout';
import { listOf } from '@/services/http/paging';
import { ON_TRIAL } from '@/services/account/roles';
import { asNumber } from '@/services/values/ids';

export type ForecastTarget = { id: number | string; text: string };

const BOUGHT = 1;

/** Whether the role lets a user see any forecasts. */
export const seesForecasts = (role?: number | null) => [ON_TRIAL, BOUGHT].includes(asNumber(role) as number);

export type ForecastNavigation = {
  navigation: ForecastTarget[];
  roleId?: number | null;
};

export type Frequency = 'week' | 'month';

type Value = number | string | null;

/** A week or a month; one without any real value, not even an empty one, lies ahead. */
export type ForecastPoint = { dataMonth: string; his?: Value; ai?: Value };

export type Factor = { factorName: string; time: string; value1?: Value; unit?: string };
export type FactorGroup = { firstNodeName: string; items: { items: Factor[] }[] };

export type ForecastInfo = {
  frequencyResult: { items: { targetNameAll: string; unit: string }[]; dataList: ForecastPoint[] };
  /** What this forecast is made of, with weights such as 0.12. */
  divisor?: { items: { divisorName: string; value: number }[] } | null;
  factor: { items: FactorGroup[][] };
  /** Comments on the market; a text with paragraphs. */
  advance?: { predictDes?: string | null } | null;
  info: { targetName: string; desc: { name: string; unit: string; time: string; explain: string } };
  modelInfo: { agriName: string };
};

/** The weeks or months of a reply; one without a name has no place in the chart. */
export const pointsOf = (rows: unknown): ForecastPoint[] =>
  listOf<ForecastPoint>(rows)
    .filter(({ dataMonth }) => dataMonth)
    .map((point) => ({ ...point, dataMonth: String(point.dataMonth) }));

export const isAhead = (point: ForecastPoint) => point.his === undefined;

/** Nothing and 0 alike leave a gap. */
const drawn = (value?: Value): Value => (value && Number(value) !== 0 ? value : null);

const REAL = '#5470c6';
const AI = '#91cc75';

export const realLine = { color: REAL };
export const aiLine = { color: AI, strokeDash: [6, 4] };

/** The real values and the forecast, each as a line. */
export const forecastSeries = (points: readonly ForecastPoint[]): Series[] => [
  { ...realLine, type: 'line', name: '真实值:', data: points.map(({ his }) => drawn(his)) },
  { ...aiLine, type: 'line', name: 'AI预测:', data: points.map(({ ai }) => drawn(ai)) },
];

/** What is told of one point: its real value where there is one, else what was forecast. */
export function toldAt(series: readonly Series[], index: number): Series[] {
  const known = series.filter(({ data }) => data[index] !== null && data[index] !== undefined);
  return known[0] === series[0] ? known.slice(0, 1) : known;
}

/** 0.1234 as "+12.34%". */
export function formatChangePercent(value: number, places = 2): string {
  const percent = value * 100;
  return `${percent > 0 ? '+' : ''}${percent.toFixed(places)}%`;
}
