/*
 * Lists and saves comments, with one pair of handlers behind both the news and the self-media
 * routes. Saving trims and checks the text first, then hands it to addComment together with the
 * writer and, for a reply, the comment answered.
 */
import { accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { addComment, commentsOf } from '../media/comments';
import { pageOf } from '../requests/paging';

const LONGEST = 500;

const list: Action = (body, session) => pageOf(commentsOf(body.generalID, accountOf(session)), body);

const save: Action = loggedIn(({ generalID, content, commentID, toUser }, session) => {
  const text = String(content ?? '').trim();
  if (!generalID || !text) throw new Failure('请输入评论内容');
  // The length is taken after trimming, so 500 characters with spaces around them still pass.
  if (text.length > LONGEST) throw new Failure(`评论内容不能超过${LONGEST}字`);
  if (toUser != null && typeof toUser !== 'string') throw new Failure('参数错误');
  const answered = commentID ? { commentID, toUser } : undefined;
  const writer = { account: accountOf(session)!, isIphone: session.isIphone };
  // A falsy result from addComment is reported as a deleted comment.
  if (!addComment(generalID, writer, text, answered)) throw new Failure('该评论已被删除');
  return true;
});

/** The threads of news articles, and under "business" those of self-media articles. */
export const commentActions: Actions = {
  'index/queryComment2.do': list,
  'index/saveComment.do': save,
  'business/queryComment2.do': list,
  'business/saveComment.do': save,
};
