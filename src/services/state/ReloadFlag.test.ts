/*
 * Checks that readers of one flag each keep their own count, although looking lowers the shared
 * flag in `globals`.
 */
import { globals } from '@/base/globals';

import { ReloadFlag } from './ReloadFlag';

test('each reader learns once of a change, whoever looks first', () => {
  const [home, detail] = [1, 2].map(() => new ReloadFlag('auctionDidUpdateData'));
  const other = new ReloadFlag('spotDidUpdateNavigationData');
  const look = () => [home, detail, other].map((flag) => flag.take());
  expect(look()).toEqual([false, false, false]);

  globals.auctionDidUpdateData = true;
  expect(home.take()).toBe(true);
  // `home` has lowered the flag, so it rises a second time; `detail` goes from 0 to 2 yet reports
  // one change.
  globals.auctionDidUpdateData = true;
  expect(look()).toEqual([true, true, false]);
  expect(look()).toEqual([false, false, false]);
});

test('a new screen does not load again for what changed before it', () => {
  const open = new ReloadFlag('auctionDidUpdateData');
  globals.auctionDidUpdateData = true;
  // Making this reader lowers the flag but counts the raise, so `open` still sees it.
  expect(new ReloadFlag('auctionDidUpdateData').take()).toBe(false);
  expect(open.take()).toBe(true);
});
