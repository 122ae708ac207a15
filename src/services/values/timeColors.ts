/** A time of day belongs to an item of today. */
export function newTimeColor(time?: string | null): boolean {
  return String(time ?? '').includes(':');
}

export function timeColor(time?: string | null): { color?: 'red' } {
  return newTimeColor(time) ? { color: 'red' } : {};
}
