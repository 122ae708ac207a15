import { getSystemParams } from '@/services/device/systemParams';

/** The phone's facts as headers. A header takes plain characters only, and some model names have others. */
export function systemHeaders(): Record<string, string> {
  return Object.fromEntries(
    Object.entries(getSystemParams()).map(([name, value]) => [
      name,
      String(value).replace(/[^\x20-\x7e]+/g, encodeURIComponent),
    ]),
  );
}
