import { openURL } from './share';

export function callPhone(number: string): void {
  if (number) openURL(number.startsWith('tel:') ? number : `tel:${number}`);
}
