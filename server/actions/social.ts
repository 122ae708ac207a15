import { type Actions, Failure, loggedIn } from '../action';
import { followedAuthors, type Marks, praisedArticles, praisedComments } from '../marks';

/** An action that changes the caller's own mark on the item that the named field gives. */
function marking(field: string, change: (id: unknown, accountId: number) => void) {
  return loggedIn((body, session) => {
    if (!body[field]) throw new Failure('参数错误');
    change(body[field], session.accountId!);
    return true;
  });
}

const toggling = (marks: Marks) => (id: unknown, accountId: number) => marks.toggle(id, accountId);

export const socialActions: Actions = {
  'business/saveZelvoSignFollow.do': marking('zelvoSignID', (id, accountId) =>
    followedAuthors.set(id, accountId, true),
  ),
  'business/deleteZelvoSignFollow.do': marking('zelvoSignID', (id, accountId) =>
    followedAuthors.set(id, accountId, false),
  ),
  'business/savePraise.do': marking('generalID', toggling(praisedArticles)),
  'business/praises.do': marking('commentID', toggling(praisedComments)),
  'corp/gift.do': loggedIn(() => '@origin/pointsMall.html'),
};
