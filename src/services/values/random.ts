const HEX = 16;

function hexDigits(count: number): string {
  return Array.from({ length: count }, () => Math.floor(Math.random() * HEX).toString(HEX)).join('');
}

/** A random id of 32 hexadecimal digits, grouped 8-4-4-4-12. */
export function getUuid(): string {
  return [8, 4, 4, 4, 12].map(hexDigits).join('-');
}

export function getRandomColor(): string {
  return `#${hexDigits(6).toUpperCase()}`;
}
