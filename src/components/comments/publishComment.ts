import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { hasFailed } from '@/services/http/actionFailed';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { ARTICLE_COMMENTED, events } from '@/base/events';

import type { CommentRecord } from './comment';

/** Whom a comment answers, as JSON of a person, and under which comment it goes. */
export type ReplyTarget = { toUser: string; commentID: CommentRecord['commentID'] };

/** Sends a comment on a self-media article, or an answer to one, and tells the user how it went. */
export function publishComment(
  requests: ScreenRequests,
  comment: { content: string; generalID?: number | string },
  target: ReplyTarget | null,
  published: () => void,
): void {
  const done = () => {
    published();
    events.emit(ARTICLE_COMMENTED, comment.generalID);
    ToastUtils.show(target ? '回复成功' : '评论成功!');
  };
  const failed = (error: string) => {
    if (hasFailed(error)) ToastUtils.show(target ? '回复失败' : '发布失败');
  };
  requests.send('business/saveComment.do', { ...comment, ...target }, done, { failed, hidesLostConnection: true });
}
