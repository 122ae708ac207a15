import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

/** Asks for a newer release; an empty result means that there is none. Without consent nothing is sent. */
export function getUpdateInfo(callback: (result: any) => void, onFailure?: () => void): void {
  if (globals.userPrivacyAgree !== true) {
    onFailure?.();
    return;
  }
  const request = {
    versionID: globals.__SYSTEM_INFO__?.buildNumber ?? '',
    client: globals.__IS_ANDROID__ ? 'android' : 'ios',
  };
  HttpUtils.post('mobile/getUpdateInfo.do', request, (result, error) => {
    if (error === null) callback(result);
    else onFailure?.();
  });
}
