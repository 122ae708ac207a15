import { openExternal } from '@/services/openExternal';

/** Opens the phone's dialler; nothing happens without a number. */
export function callPhone(number?: string | null): void {
  if (number) openExternal(number.startsWith('tel:') ? number : `tel:${number}`);
}

export { callPhone as makePhoneCall };
