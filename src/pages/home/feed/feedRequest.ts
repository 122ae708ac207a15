import { DeviceInfo } from '@/services/device/DeviceInfo';
import { storage } from '@/services/storage/storage';
import { globals } from '@/base/globals';

export const FEED_ACTION = 'index/indexByProduct_v2.do';

/** The channel that the app starts with. */
export const RECOMMENDED = 0;

/** Since when price messages count as new. */
export const lastReading = async () => ({ lastTime: await storage.getItem('readTime') });

/** What the recommended channel asks for beside what all channels do. */
export const recommendedFields = async () => ({ hasDisposalNew: true, ...(await lastReading()) });

/** What each channel tells of the place and the user, with what it asks for itself. */
export async function feedFields(own: object | Promise<object>): Promise<object> {
  const { latitude: lat, longitude: lng, userInfo } = globals;
  const version = DeviceInfo.syncInfoByRelease()?.version.replace('-debug', '');
  const user = userInfo?.corpID && { corpID: userInfo.corpID };
  return { lng, lat, version, ...user, ...(await own) };
}

export const feedPage = (pid: number, page: number, fields: object) => ({
  pid,
  page,
  pageSize: globals.__SYS_PAGE_SIZE__,
  ...fields,
});
