/*
 * Records what users do to content of others: following authors and praising articles or comments,
 * plus the way into the points mall. Each marking action passes through marking, which checks
 * login and the id field; those on self-media content then pass asAuthor, which asks for an open
 * author account. The marks are shared stores that the feed and the notices read.
 */
import { type Account, accountOf } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { followedAuthors, praisedArticles, praisedComments } from '../users/marks';
import { MALL } from '../pages/mall';
import { isMember } from '../memberships/rights';
import { openAuthor } from '../media/selfMediaAccounts';
import { notePraise } from './selfMediaNotices';

/** An action that changes the caller's own mark on the item that the named field gives. */
function marking(field: string, change: (id: unknown, account: Account) => void): Action {
  return loggedIn((body, session) => {
    // A missing, empty or zero id is refused here, so change can count on a value, though not on
    // an existing item.
    if (!body[field]) throw new Failure('参数错误');
    change(body[field], accountOf(session)!);
    return true;
  });
}

/** Self-media content is for those who write under a name of their own. */
const asAuthor = (change: (id: unknown, accountId: number) => void) => (id: unknown, account: Account) => {
  if (!openAuthor(account)) throw new Failure('您尚未开通泽沃号');
  change(id, account.id);
};

/**
 * Sets a fixed state instead of toggling, so a request that is sent twice does no harm.
 */
const following = (follows: boolean) =>
  asAuthor((id, accountId) => followedAuthors.set(id, accountId, follows));

/**
 * One action under two paths below, so a praise given through one is taken back through the other.
 */
const praiseComment = marking('commentID', (id, account) => praisedComments.toggle(id, account.id));

export const socialActions: Actions = {
  'business/saveZelvoSignFollow.do': marking('zelvoSignID', following(true)),
  'business/deleteZelvoSignFollow.do': marking('zelvoSignID', following(false)),
  'business/savePraise.do': marking(
    'generalID',
    asAuthor((id, accountId) => {
      praisedArticles.toggle(id, accountId);
      // Runs also when the toggle takes a praise back. The time left behind does not show, since
      // notices start from the owners in praisedArticles and use the time just as a lookup.
      notePraise(id, accountId);
    }),
  ),
  'business/praises.do': praiseComment,
  'index/saveOrdeletePraise.do': praiseComment,
  'corp/gift.do': loggedIn((_body, session) => {
    if (!isMember(accountOf(session))) throw new Failure('对不起，积分商城只向泽沃正式会员开放');
    return `@origin${MALL}`;
  }),
};
