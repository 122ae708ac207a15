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

  'index/deletePushMessageIOS.do': ({ id }, session) => {
    removed.set(id, ownerOf(session), true);
    return true;
  },
};
