import { AlertUtils } from '@/services/alerts/AlertUtils';
import { actionFailed } from '@/services/http/actionFailed';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import { getUuid } from '@/services/values/random';

type Yard = { corpID?: number | string | null };

type Follow = <Item extends Yard>(
  isFollow: boolean | null | undefined,
  item: Item,
  index: number,
  onBegin: () => void,
  /** Gets the item after a success only. */
  onEnd: (item?: Item, index?: number) => void,
) => void;

/** Follows a scrap base, or ends that when `isFollow` tells that the user does. */
const yardFollow: Follow = (isFollow, item, index, onBegin, onEnd) => {
  onBegin();
  const action = isFollow ? 'business/deleteYardFollow.do' : 'business/saveYardFollow.do';
  const answer: ServerCallback = (_result, error) => {
    if (error === null) {
      onEnd(item, index);
      return;
    }
    tellConnectionLost(error);
    actionFailed(error);
    onEnd();
  };
  void HttpUtils.post(action, { corpID: item.corpID }, answer, { submissionID: getUuid() });
};

/** The same, but asks before it ends a follow. */
const followAction: Follow = (isFollow, ...follow) => {
  const go = () => yardFollow(isFollow, ...follow);
  if (isFollow) AlertUtils.alertWithMsg('确认需要取消关注吗?', '确定', go, '取消');
  else go();
};

export const YardFollowUtils = { followAction, yardFollow };
