import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** Names the app in picture requests; its version only once the user has agreed to that. */
export function referer(): string {
  const version = (globals.userPrivacyAgree === true && globals.__SYSTEM_INFO__?.version) || '';
  const system = globals.__IS_ANDROID__ ? 'android' : 'ios';
  return `${settings.refererPrefix}${system}-${version.replaceAll('.', '-')}.${settings.webDomain}`;
}
