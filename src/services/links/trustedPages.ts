import { settings } from '@/settings';

/** The host of a web address, or null where there is any doubt about it. */
export function hostOf(url: string): string | null {
  return /^https?:\/\/([^/?#\\@\s]+)(?:[/?#]|$)/i.exec(url)?.[1].toLowerCase() ?? null;
}

/** Whether a page may have the app log in, pay, share and dial; see `trustedWebHosts`. */
export function isTrustedPage(address: string | null): boolean {
  const host = address && hostOf(address);
  return Boolean(host) && settings.trustedWebHosts.some((trusted) => hostOf(trusted) === host);
}
