const HALF_OF_WHITE = 0xffffff / 2;

/** Whether dark items belong on this background: "white" or a hexadecimal colour in the upper half. */
export function colorIsLight(color?: string | null): boolean {
  return color === 'white' || parseInt((color ?? '').replaceAll('#', ''), 16) > HALF_OF_WHITE;
}

export type PricePalette = { green: string; red: string; gray: string };

const PALETTE: PricePalette = { green: '#2AAB5A', red: '#FF0000', gray: '#808080' };

/** The colour of a price change: a rise is red, a fall green, in words or as a number. */
export function getPriceColor(value: unknown, { red, green, gray } = PALETTE): string {
  if (typeof value === 'string') {
    if (/[涨升增]/.test(value)) return red;
    if (/[跌降减]/.test(value)) return green;
    if (/[平稳]/.test(value)) return gray;
  } else if (typeof value !== 'number') {
    return gray;
  }
  const change = parseFloat(String(value));
  if (change > 0) return red;
  return change < 0 ? green : gray;
}
