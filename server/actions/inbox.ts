import type { DislikeReasons } from '../../src/components/dialogs/DislikeMenu';
import { specialist } from '../accounts';
import type { Actions } from '../action';
import { feed } from '../data/home/feed';
import { Marks } from '../marks';
import { pageOf } from '../paging';
import type { Session } from '../session';

/** What users have removed from their inbox. Visitors count by their phone. */
const removed = new Marks<string>();
const ownerOf = ({ accountId, id }: Session) => String(accountId ?? id);

/** Enough for three pages; the feed has some of every kind. */
const messages = feed.slice(0, 50);

export const inboxActions: Actions = {
  'index/inboxQueryData.do': (body, session) =>
    pageOf(
      messages.filter(({ id, type }) => {
        const isWanted = body.hasDisposalNew || !type.startsWith('dis_');
        return isWanted && !removed.has(id, ownerOf(session));
      }),
      body,
    ),

  'corp/getDisLike.do': ({ id }): DislikeReasons => {
    const channel = messages.find((message) => String(message.id) === String(id))?.channelName;
    return {
      remark: ['内容重复', '标题夸张', '广告软文', '信息过时'].map((text) => ({ text })),
      channelID: channel ? { id: channel, text: `${channel}资讯` } : null,
      tel: { tel: specialist.tel, text: '联系客服专员' },
    };
  },

  'corp/saveZelvoDisLikeLog.do': ({ id }, session) => {
    removed.set(id, ownerOf(session), true);
    return true;
  },

  'index/deletePushMessageIOS.do': ({ id }, session) => {
    removed.set(id, ownerOf(session), true);
    return true;
  },
};
