import { globals } from '@/base/globals';

export type SystemParams = {
  clientType: 'android' | 'ios';
  version?: string;
  versionID?: string;
  systemVersion?: string;
  model?: string;
};

/** What each request says about the phone: its system, and the rest only with the user's consent. */
export function getSystemParams(): SystemParams {
  const clientType = globals.__IS_ANDROID__ ? 'android' : 'ios';
  if (globals.userPrivacyAgree !== true) return { clientType };
  const { version, buildNumber, systemVersion, brand, model } = globals.__SYSTEM_INFO__ ?? {};
  return {
    clientType,
    version: version ?? '',
    versionID: buildNumber ?? '',
    systemVersion: systemVersion ?? '',
    model: `${brand ?? ''} ${model ?? ''}`,
  };
}
