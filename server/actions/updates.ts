/*
 * Offers an optional update to builds below NEWEST_BUILD, such as 0; a versionID that is no number
 * compares as false and gets none.
 */
import type { Actions } from '../action';

/** The build that app stores offer. */
const NEWEST_BUILD = 1;

export const updateActions: Actions = {
  'mobile/getUpdateInfo.do': ({ versionID }) =>
    Number(versionID) < NEWEST_BUILD
      ? { isUpdate: true, isForceUpdate: false, version: '1.0.0', url: '@origin/sibling/android', size: '38M' }
      : '',
};
