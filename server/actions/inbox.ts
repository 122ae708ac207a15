/*
 * Puts together a user's inbox from personal messages, pushed lots and notices, price changes of
 * marked mills, and a fixed part of the feed. It is built anew for each request, then filtered,
 * paged, and only then are mill messages shortened for those who may not read them. Deleting and
 * disliking both mark an id as removed for the session, and the filter honours that next time.
 */
import type { DislikeReasons } from '../../src/components/dialogs/DislikeMenu';
import { accountOf, specialist } from '../users/accounts';
import type { NewsItem } from '../../src/components/feed/pressRow';
import type { Actions } from '../action';
import { feed, lotItem } from '../data/home/feed';
import { millNotices } from '../data/millNotices';
import { noticesPushedTo } from '../disposal/disposalCategories';
import { followedMills, isRemoved, notifiedPrices, remove } from '../users/marks';
import { messagesOf } from '../users/messages';
import { pageOf } from '../requests/paging';
import type { Session } from '../http/session';
import { smsFor } from './home';
import { lotsPushedTo } from './lotSubscriptions';

/** Enough for three pages; the feed has some of every kind. */
const messages = feed.slice(0, 50);

/** What the mills that someone follows have announced since yesterday. */
const adjustments = ({ accountId }: Session): NewsItem[] =>
  millNotices
    .filter(({ mill, from }) => from <= 0 && [followedMills, notifiedPrices].some((marks) => marks.has(mill.id, accountId)))
    .map(({ id, mill, text, time }) => ({ id, type: 'news', text: `${mill.name}：${text}`, time, channelName: '钢厂调价' }));

/** New notices of the categories that someone wants to be told of. */
const pushedNotices = ({ accountId }: Session): NewsItem[] =>
  noticesPushedTo(accountId).map(({ id, title, time }) => ({ id, type: 'news', text: title, time, channelName: '资产处置' }));

/** All that someone's inbox holds, each thing once. */
function inboxOf(session: Session) {
  const pushedLots = lotsPushedTo(accountOf(session)).map(lotItem);
  // A lot that was pushed to the user may also stand in the feed; the pushed one stays and the
  // other is dropped.
  const others = messages.filter(({ id }) => !pushedLots.some((lot) => lot.id === id));
  // This order is the order of the inbox: personal things first, the general feed last.
  return [...messagesOf(session.accountId), ...pushedLots, ...pushedNotices(session), ...adjustments(session), ...others];
}

export const inboxActions: Actions = {
  'index/inboxQueryData.do': (body, session) =>
    pageOf(
      inboxOf(session).filter(({ id, type }) => {
        // Rows whose type begins with dis_ are held back unless the request sets hasDisposalNew.
        // This happens before paging, so hidden rows leave no gaps in a page.
        const isWanted = body.hasDisposalNew || !type.startsWith('dis_');
        return isWanted && !isRemoved(id, session);
      }),
      body,
    ).map((row) => smsFor(row, session)),

  'corp/getDisLike.do': ({ id }): DislikeReasons => {
    // Only the feed part is searched, so for other rows, or those without a channel, no channel is
    // offered to dislike.
    const channel = messages.find((message) => String(message.id) === String(id))?.channelName;
    return {
      remark: ['内容重复', '标题夸张', '广告软文', '信息过时'].map((text) => ({ text })),
      channelID: channel ? { id: channel, text: `${channel}资讯` } : null,
      tel: { tel: specialist.tel, text: '联系客服专员' },
    };
  },

  'corp/saveZelvoDisLikeLog.do': ({ id }, session) => {
    // A disliked row also vanishes from the inbox, exactly as a deleted one does.
    remove(id, session);
    return true;
  },

  'index/deletePushMessageIOS.do': ({ id }, session) => {
    remove(id, session);
    return true;
  },
};
