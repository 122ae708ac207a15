import type { Deliver, FetchPage } from '@/services/http/paging';

import { PaginationStatus, Paging } from './paging';

type Call = { page: number; deliver: Deliver; fail: () => void };

function openPaging(pageLimit = 2) {
  const calls: Call[] = [];
  const paging = new Paging<string>(pageLimit, {
    draw: (then) => then?.(),
    source: () => (page, deliver, fail) => calls.push({ page, deliver, fail }),
    checkEnd: () => undefined,
    showFooter: () => undefined,
  });
  paging.start(true);
  return { paging, calls };
}

const { firstLoad, waiting, allLoaded, loadError } = PaginationStatus;

test('a full page waits for more, a short or empty one ends the list', () => {
  const { paging, calls } = openPaging();
  expect(paging.status).toBe(firstLoad);
  calls[0].deliver(['a', 'b']);
  expect([paging.status, paging.page]).toEqual([waiting, 1]);
  paging.loadNext();
  calls[1].deliver([]);
  expect([paging.status, paging.page, paging.shown]).toEqual([allLoaded, 2, ['a', 'b']]);
  paging.loadNext();
  expect(calls).toHaveLength(2);
});

test.each([[undefined], [null], ['操作成功'], [{ length: 4 }]])('%p counts as an empty page', (reply) => {
  const { paging, calls } = openPaging();
  calls[0].deliver(reply);
  expect([paging.status, paging.shown]).toEqual([allLoaded, []]);
});

test('one next page is under way at a time, and a late reply to a failed request is not added twice', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['a', 'b']);
  paging.loadNext();
  paging.loadNext();
  expect(calls.map((call) => call.page)).toEqual([1, 2]);
  calls[1].fail();
  expect([paging.status, paging.page]).toEqual([loadError, 1]);
  paging.retry();
  calls[1].deliver(['c', 'd']);
  calls[2].deliver(['c', 'd']);
  expect([paging.shown, paging.page]).toEqual([['a', 'b', 'c', 'd'], 2]);
});

test('replies that a refresh overtook are dropped; a request may deliver twice', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['a', 'b']);
  paging.loadNext();
  paging.refresh({});
  paging.refresh({});
  calls[1].deliver(['old']);
  calls[2].deliver(['older filter']);
  expect([paging.shown, paging.isRefreshing]).toEqual([['a', 'b'], true]);
  calls[3].deliver(['cached', 'row']);
  calls[3].deliver(['x', 'y']);
  expect([paging.shown, paging.isRefreshing]).toEqual([['x', 'y'], false]);
  paging.loadNext();
  expect(calls[4].page).toBe(2);
});

test('a failed refresh keeps rows and page, unless the rows were cleared for it', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['a', 'b']);
  paging.loadNext();
  calls[1].deliver(['c', 'd']);
  paging.refresh({});
  calls[2].fail();
  expect([paging.shown.length, paging.isRefreshing]).toEqual([4, false]);
  paging.loadNext();
  expect(calls[3].page).toBe(3);
  paging.refresh({ noRefreshAnim: true });
  expect([paging.shown, paging.status]).toEqual([[], firstLoad]);
  calls[4].fail();
  expect([paging.status, paging.page, paging.rows]).toEqual([loadError, 1, []]);
});

test('a refresh far down the list renews all pages up to the reader together', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['a', 'b']);
  for (const rows of [['c', 'd'], ['e']]) {
    paging.loadNext();
    calls.at(-1)!.deliver(rows);
  }
  paging.refresh({}, () => 3);
  calls[3].deliver(['a', 'c']);
  expect(paging.shown).toEqual(['a', 'b', 'c', 'd', 'e']);
  calls[4].deliver(['d', 'e']);
  calls[5].deliver([]);
  expect([paging.shown, paging.status]).toEqual([['a', 'c', 'd', 'e'], allLoaded]);

  paging.refresh({}, () => 2);
  calls[6].deliver(['x', 'a']);
  calls[7].fail();
  expect([paging.shown, paging.status, paging.isRefreshing]).toEqual([['a', 'c', 'd', 'e'], allLoaded, false]);

  // Those of another user don't stay.
  paging.refresh({ dropsRows: true }, () => 2);
  calls[8].deliver(['x', 'a']);
  calls[9].fail();
  expect([paging.shown, paging.status]).toEqual([['x', 'a'], loadError]);
  paging.retry();
  expect(calls.map(({ page }) => page)).toEqual([1, 2, 3, 1, 2, 3, 1, 2, 1, 2, 2]);
});

test('the prices of a user who has logged out go even when the reload fails', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['3850', '3900']);
  paging.refresh({ dropsRows: true });
  expect(paging.shown).toHaveLength(2);
  calls[1].fail();
  expect([paging.status, paging.shown]).toEqual([loadError, []]);
});

test('a refresh that overtakes another one does what that one owed, too', () => {
  const { paging, calls } = openPaging();
  const whenShown = jest.fn();
  calls[0].deliver(['3850', '3900']);
  paging.refresh({ dropsRows: true, whenShown });
  paging.refresh({});
  calls[2].fail();
  expect([paging.shown, whenShown.mock.calls]).toEqual([[], []]);
  // The reader tries again.
  paging.refresh({ noRefreshAnim: true });
  calls[3].deliver(['3860']);
  expect(whenShown).toHaveBeenCalledTimes(1);
});

test('whether rows stay when nobody asked for the refresh that fails is a matter of their day', () => {
  jest.useFakeTimers({ now: new Date('2026-12-16T20:00+08:00') });
  const [full, empty] = [openPaging(), openPaging()];
  full.calls[0].deliver(['3850']);
  empty.calls[0].deliver([]);
  const failAgain = () =>
    [full, empty].map(({ paging, calls }) => {
      paging.refresh({ isUnasked: true });
      calls.at(-1)!.fail();
      return paging.status;
    });
  expect(failAgain()).toEqual([allLoaded, allLoaded]);
  jest.setSystemTime(new Date('2026-12-17T08:00+08:00'));
  expect(failAgain()).toEqual([loadError, loadError]);
  expect(full.paging.shown).toEqual([]);
  jest.useRealTimers();
});

test('a page that had failed comes after the refresh during which the reader asked for it again', () => {
  const { paging, calls } = openPaging();
  calls[0].deliver(['a', 'b']);
  paging.loadNext();
  calls[1].fail();
  paging.refresh({ isUnasked: true });
  paging.retry();
  expect(paging.status).toBe(waiting);
  calls[2].fail();
  // The end of the list is in sight.
  paging.loadNext();
  calls[3].deliver(['c']);
  expect(paging.shown).toEqual(['a', 'b', 'c']);
});

test('next pages come from where the rows on show came from', () => {
  const asked: string[] = [];
  const source = (name: string): FetchPage => (page, deliver, fail) => {
    asked.push(`${name} ${page}`);
    if (name === 'broken') fail();
    else deliver([1, 2]);
  };
  let current = source('old');
  const host = { draw: (then?: () => void) => then?.(), checkEnd: () => {}, showFooter: () => {} };
  const paging = new Paging(2, { ...host, source: () => current });
  paging.start(true);
  current = source('broken');
  paging.refresh({});
  paging.loadNext();
  expect(asked).toEqual(['old 1', 'broken 1', 'old 2']);
});

test('a closed list ignores replies and refreshes', () => {
  const { paging, calls } = openPaging();
  paging.close();
  calls[0].deliver(['a']);
  paging.refresh({});
  expect([paging.shown, calls.length]).toEqual([[], 1]);
});
