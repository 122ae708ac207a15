/** Reads "latitude,longitude". */
export function parseCoordinate(text?: string | null): { latitude?: string; longitude?: string } {
  const parts = text?.split(',') ?? [];
  return parts.length === 2 ? { latitude: parts[0], longitude: parts[1] } : {};
}

/** Takes out line breaks and the first sign for one. */
export function optimizeTxt<Source extends string | null | undefined>(text: Source): Source | string {
  return text ? String(text).replace(/[\r\n]/g, '').replace('↵', '') : text;
}

export function getJsClassName(value?: object | null): string {
  return value?.constructor?.name || 'Unknown';
}
