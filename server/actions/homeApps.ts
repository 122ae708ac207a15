import type { AppLists } from '../../src/pages/home/apps/homeApps';
import { type Actions, loggedIn, Reply } from '../action';
import { apps, usualApps } from '../data/home/apps';
import type { Session } from '../http/session';

/** The apps that users have chosen for their home screen while the server runs, in their order. */
const chosen = new Map<number, readonly number[]>();

const chosenBy = ({ accountId }: Session) => (accountId !== undefined && chosen.get(accountId)) || usualApps;

const idsIn = (text: unknown) =>
  (typeof text === 'string' ? text : '')
    .split(',')
    .map(Number)
    .filter((id) => apps.some(({ quanID }) => quanID === id));

export const homeAppActions: Actions = {
  'business/queryPSubscription.do': (_body, session): AppLists => {
    const ids = chosenBy(session);
    return {
      subscription: [...apps],
      mySubscribeids: ids.flatMap((id) => apps.find(({ quanID }) => quanID === id) ?? []),
      otherSubscribeids: apps.filter(({ quanID }) => !ids.includes(quanID)),
    };
  },

  // The request is nothing but the ids, joined by ","; none at all when no app is left.
  'business/savePSubscribe.do': loggedIn((body, { accountId }) => {
    chosen.set(accountId!, idsIn(body));
    return new Reply(null, '保存成功');
  }),
};
