/*
 * Saves an order of channels through one action and reads it back through three others, all with
 * the same account. The lists before saving serve as the measure for those after it.
 */
import { openTestAccount } from './accounts';
import { homeActions } from './actions/home';
import { membershipActions } from './actions/memberships';
import { quoteActions } from './actions/quotes';
import type { Session } from './session';

test('a saved order shows in every list of channels, and what cannot be moved keeps its place', () => {
  const session: Session = { id: 'test', accountId: openTestAccount('newcomer').id };
  const actions = { ...homeActions, ...membershipActions, ...quoteActions };
  const ids = (action: string, list = 'showData') =>
    (actions[action]({}, session) as Record<string, { id: number }[]>)[list].map(({ id }) => id);
  const before = ids('index/indexNew.do');
  expect(before.slice(0, 5)).toEqual([-1, 0, 21, 4000, 9]);
  expect(ids('index/navigation.do', 'moreData')).toContain(22);

  actions['corp/updateMobile.do']({ pid: '98,21,9' }, session);
  // The named channels share out the places they held: 98 takes that of 21, 21 that of 9, and 9
  // the one 98 left. -1, 0 and 4000 are not named and stay.
  expect(ids('index/indexNew.do').slice(0, 5)).toEqual([-1, 0, 98, 4000, 21]);
  expect(ids('index/indexNew.do').sort()).toEqual(before.sort());
  expect(ids('index/navigation.do').slice(0, 2)).toEqual([98, 21]);
  expect(ids('quote/navigation.do', 'show').slice(0, 2)).toEqual([98, 21]);
});
