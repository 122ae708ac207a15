import { HttpUtils } from '@/services/http/HttpUtils';

type Id = number | string;

/** A policy as lists name it. */
export type PolicyItem = {
  articleID: Id;
  categoryID?: Id;
  channelID?: Id;
  title: string;
  updateTime?: string | null;
};

/** Opens a policy from a list; `more` is what the list itself was opened with. */
export function openPolicy({ articleID, categoryID, channelID, title, updateTime }: PolicyItem, more?: object): void {
  const policyData = { id: articleID, categoryID, channelID, hasRight: true, title, time: updateTime };
  HttpUtils.navigate('NewsContentPage', { ...more, policyData });
}
