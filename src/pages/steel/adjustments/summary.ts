import { listOf } from '@/services/http/paging';

/** How many mills did what with their prices. */
export type AdjustmentCounts = { rise?: number | null; down?: number | null; stable?: number | null; stop?: number | null };

/** What the mills of a province did, as "香山钢铁+30,君山钢铁-20". */
export type ProvinceAdjustments = { province: string; factoryData?: string | null };

type AreaProvince = ProvinceAdjustments & Pick<AdjustmentCounts, 'rise' | 'down'>;

export type AreaSummary = {
  area: string;
  factorySummaryDTOS?: AreaProvince[] | null;
};

export type DaySummary = AdjustmentCounts & {
  /** When it was last brought up to date. */
  datetime?: string | null;
  /** Whether the user may open the details. */
  role?: boolean | null;
  /** What is announced for the next day. */
  nextFactorySummary?: Pick<AdjustmentCounts, 'rise' | 'down'> | null;
  list?: AreaSummary[] | null;
};

export type SummaryDetail = AdjustmentCounts & { datetime?: string | null; factorySummaryDTOS?: ProvinceAdjustments[] | null };

export const TOMORROW = '明日调价';

export const adjustmentsOf = (text?: string | null): string[] => (text ? String(text).split(',').filter(Boolean) : []);

/** How many of an area's mills raised their prices and how many lowered them. */
export function countsOf({ factorySummaryDTOS }: AreaSummary): { rises: number; cuts: number } {
  const sum = (field: 'rise' | 'down') =>
    listOf<AreaProvince>(factorySummaryDTOS).reduce((total, province) => total + (Number(province[field]) || 0), 0);
  return { rises: sum('rise'), cuts: sum('down') };
}
