import { Path } from '@/components/chart/Path';
import { heightOf, valuesDown } from '@/components/chart/scale';
import { changeDecimal, leadingNumber } from '@/services/futures/numbers';

import { SERIES_COLORS } from './seriesTable';

type Id = number | string;

/** A stock that the data service follows. */
export type InventoryItem = {
  pid: Id;
  webName: string;
  priceStr?: Id | null;
  /** Against the value before; 0 when nothing changed. */
  uad?: Id | null;
  datetime?: string | null;
};

/** The parts of the height that the dashed rules make. */
export const INVENTORY_BANDS = 4;

type InventoryBar = { x: number; top: number; width: number; value: number; color: string; d: Path };

/** A bar for each of the first four stocks; those without a number leave their place empty. */
export function inventoryBars(items: readonly Pick<InventoryItem, 'priceStr'>[], width: number, height: number) {
  const values = items.map(({ priceStr }) => leadingNumber(priceStr));
  const known = values.filter(Number.isFinite);
  if (!known.length) return { labels: [], bars: [] };
  const least = Math.min(...known);
  const min = least - Math.abs(least) / 10;
  const max = 1.1 * Math.max(...known, 0);
  // Nothing but zeros still needs a height to stand in.
  const range = { min, max: max > min ? max : min + 1 };

  // A gap as wide as a bar lies before, between and after them.
  const slot = width / (2 * items.length + 1);
  const bars = SERIES_COLORS.flatMap((color, order): InventoryBar[] => {
    const value = values[order] ?? NaN;
    if (!Number.isFinite(value)) return [];
    const x = slot * (2 * order + 1);
    const top = heightOf(value, range, height);
    const d = new Path().moveTo(x, height).lineTo(x, top).lineTo(x + slot, top).lineTo(x + slot, height).close();
    return [{ x, top, width: slot, value, color, d }];
  });
  return { labels: valuesDown(range, INVENTORY_BANDS).map((value) => String(changeDecimal(value, 4))), bars };
}
