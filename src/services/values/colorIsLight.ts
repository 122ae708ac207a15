const HALF_OF_WHITE = 0xffffff / 2;

/** Whether dark items belong on this background: "white" or a hexadecimal colour in the upper half. */
export function colorIsLight(color?: string | null): boolean {
  return color === 'white' || parseInt((color ?? '').replaceAll('#', ''), 16) > HALF_OF_WHITE;
}
