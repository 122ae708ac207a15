import { HttpUtils } from '@/services/http/HttpUtils';

import type { PolicyItem } from './articleDetail';

/** Opens a policy from a list; `more` is what the list itself was opened with. */
export function openPolicy({ articleID, categoryID, channelID, title, updateTime }: PolicyItem, more?: object): void {
  const policyData = { id: articleID, categoryID, channelID, hasRight: true, title, time: updateTime };
  HttpUtils.navigate('NewsContentPage', { ...more, policyData });
}
