import { openTestAccount } from './accounts';
import { homeActions } from '../actions/home';
import { membershipActions } from '../actions/memberships';
import { newsListActions } from '../actions/newsLists';
import { quoteActions } from '../actions/quotes';
import { grant } from '../memberships/rights';
import type { Session } from '../http/session';

const actions = { ...homeActions, ...membershipActions, ...newsListActions, ...quoteActions };

test('a saved order shows in every list of channels, and what cannot be moved keeps its place', () => {
  const session: Session = { id: 'test', accountId: openTestAccount('newcomer').id };
  const ids = (action: string, list = 'showData') =>
    (actions[action]({}, session) as Record<string, { id: number }[]>)[list].map(({ id }) => id);
  const before = ids('index/indexNew.do');
  expect(before.slice(0, 5)).toEqual([-1, 0, 21, 4000, 9]);
  expect(ids('index/navigation.do', 'moreData')).toContain(22);

  actions['corp/updateMobile.do']({ pid: '98,21,9' }, session);
  expect(ids('index/indexNew.do').slice(0, 5)).toEqual([-1, 0, 98, 4000, 21]);
  expect(ids('index/indexNew.do').sort()).toEqual(before.sort());
  expect(ids('index/navigation.do').slice(0, 2)).toEqual([98, 21]);
  expect(ids('quote/navigation.do', 'show').slice(0, 2)).toEqual([98, 21]);
});

test.each([
  ['trial', '试用会员'],
  ['newcomer', '试用会员'],
  ['member', '已购买'],
] as const)('all lists agree on a %s account that has bought a channel', (like, role) => {
  const account = openTestAccount(like);
  grant(account, 'channel', 21);
  const [sold, home, quotes, news] = ['index/navigation.do', 'index/indexNew.do', 'quote/navigation.do', 'news/navigation.do'].map(
    (action): any => actions[action]({}, { id: 'test', accountId: account.id }),
  );
  expect([sold, home, quotes, news].map(({ roleName }) => roleName)).toEqual([role, role, role, role]);
  expect(quotes).toMatchObject({ show: sold.showData, more: sold.moreData });
  expect(home.showData).toEqual(expect.arrayContaining(sold.showData));
});
