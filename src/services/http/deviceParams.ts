import { getDeviceToken } from '@/native/push/pushToken';
import { installedUpdateLabel } from '@/native/update/installedUpdate';
import { ensureUuid } from '@/services/device/deviceId';
import { storage } from '@/services/storage/storage';
import { getSystemParams as getSystemFacts, type SystemParams } from '@/services/device/systemParams';
import { globals } from '@/base/globals';

type DeviceParams = SystemParams & {
  uuid: string;
  token: string;
  codePushVersion: string;
  pushID: string;
};

const textOrNone = (text: Promise<unknown>): Promise<string> =>
  text.then(
    (value) => (value ? String(value) : ''),
    () => '',
  );

/** What login, registration and password requests say of the phone, on top of the system's facts. */
export async function getSystemParams(): Promise<DeviceParams> {
  // An id that can't be kept still serves until the app ends.
  const uuid = await ensureUuid().catch(() => globals.uuid ?? '');
  const [token, codePushVersion, pushID] = await Promise.all([
    getIosToken(),
    getCodePushVersion(),
    getPushID(),
  ]);
  return { ...getSystemFacts(), uuid, token, codePushVersion, pushID };
}

/** The token under which Apple's push service knows this phone. */
export async function getIosToken(): Promise<string> {
  return globals.__IS_ANDROID__ ? '' : textOrNone(getDeviceToken());
}

/** The label of the update that was installed over the air. */
export function getCodePushVersion(): Promise<string> {
  return textOrNone(installedUpdateLabel());
}

/** The id under which the Android push service knows this phone. */
async function getPushID(): Promise<string> {
  if (!globals.__IS_ANDROID__) return '';
  return textOrNone(storage.load({ key: 'pushID' }).then((record) => record?.pushID));
}
