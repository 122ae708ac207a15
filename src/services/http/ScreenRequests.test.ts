import { UNREACHABLE } from './dataServer';
import { HttpUtils } from './HttpUtils';
import type { ServerCallback } from './post';
import { ScreenRequests } from './ScreenRequests';
import { unasked } from './unasked';

const asked: ServerCallback[] = [];
const got: unknown[] = [];

let requests: ScreenRequests;
beforeEach(() => {
  asked.length = got.length = 0;
  jest.restoreAllMocks();
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, callback) => {
    asked.push(callback);
  });
  requests = new ScreenRequests();
});

test('the screen is covered until the last answer, whatever it is', () => {
  const failed = (error: string) => got.push(error);
  requests.load('a.do', null, () => {}, { failed });
  requests.send('b.do', null, () => {});
  requests.send('c.do', null, () => {}, { background: true });
  asked[0](null, '');
  expect(requests.status.busy).toBe(true);
  asked[1]('ok', null);
  expect(requests.status.busy).toBe(false);
  expect(got).toEqual(['']);
  // The same request succeeds after a login on the login page.
  asked[0]('later', null);
  expect(requests.status).toMatchObject({ busy: false, failed: false });
});

test('what is on show is not covered while it loads again unasked, nor does a failure bring an alert', () => {
  const load = (action: string) => requests.load(action, null, () => {});
  load('a.do');
  asked[0]('ok', null);
  unasked.during(true, () => {
    load('a.do');
    requests.pages('list.do')(1, () => {}, () => {});
  });
  expect(requests.status.busy).toBe(false);
  const silent = [expect.anything(), { isSilent: true }];
  expect(jest.mocked(HttpUtils.post).mock.calls.slice(1)).toEqual([
    ['a.do', null, ...silent],
    ['list.do', expect.anything(), ...silent],
  ]);
  unasked.during(true, () => load('b.do'));
  expect(requests.status.busy).toBe(true);
});

test('what fails to load again unasked stays on show, unless it is of an earlier day', () => {
  const load = () => requests.load('a.do', null, () => {});
  const failAgain = () => {
    unasked.during(true, load);
    asked.at(-1)!(null, 'broken');
    return requests.status.failed;
  };
  jest.useFakeTimers({ now: new Date('2026-12-16T20:00+08:00') });
  load();
  asked[0]('ok', null);
  expect(failAgain()).toBe(false);
  jest.setSystemTime(new Date('2026-12-17T08:00+08:00'));
  expect(failAgain()).toBe(true);
  // Nor does it come back into sight while the reader tries again.
  requests.retry();
  expect(requests.status).toMatchObject({ busy: true, failed: true });
  asked.at(-1)!('ok', null);
  expect([requests.status.failed, failAgain()]).toEqual([false, false]);
  jest.useRealTimers();
});

test('a load that failed, or brought what cannot be shown, is repeated on demand', () => {
  const isRecord = (value: unknown) => typeof value === 'object' && value !== null;
  const keep = (value: unknown) => got.push(value);
  requests.load('a.do', { city: 1 }, keep, { accepts: isRecord });
  requests.load('b.do', null, keep, { background: true });
  requests.send('c.do', null, keep);
  asked[1](null, 'broken');
  asked[2](null, 'broken');
  expect(requests.status.failed).toBe(false);
  asked[0](12, null);
  expect(requests.status.failed).toBe(true);

  requests.retry();
  expect(requests.status).toMatchObject({ busy: true, failed: false });
  expect(HttpUtils.post).toHaveBeenLastCalledWith('a.do', { city: 1 }, expect.anything(), expect.anything());
  asked[3]({ id: 1 }, null);
  expect(got).toEqual([{ id: 1 }]);
  expect(requests.status).toMatchObject({ busy: false, failed: false });
});

test('a newer reading overtakes an older one; a change is always answered', () => {
  const keep = (value: unknown) => got.push(value);
  requests.load('list.do', { page: 1 }, keep);
  requests.load('list.do', { page: 2 }, keep);
  requests.send('save.do', { id: 1 }, keep);
  requests.send('save.do', { id: 2 }, keep);
  requests.load('list.do', { page: 3 }, keep, { slot: 'another list' });
  asked[1]('new', null);
  asked[0]('old', null);
  asked[2](1, null);
  asked[3](2, null);
  asked[4]('other', null);
  expect(got).toEqual(['new', 1, 2, 'other']);
});

test('what got no answer goes out again by the same id, but a changed or a new wish by its own', () => {
  const lost = (wish?: boolean) => {
    requests.send('mark.do', { id: 1 }, () => {}, { wish });
    asked.at(-1)!(null, UNREACHABLE);
  };
  lost(true);
  lost(true);
  lost(false);
  requests.send('mark.do', { id: 1 }, () => {}, { wish: false });
  asked.at(-1)!('ok', null);
  lost(false);
  const ids = jest.mocked(HttpUtils.post).mock.calls.map(([, , , options]) => options!.submissionID);
  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 0, 2, 2, 4]);
});

test('a list is a list, and a closed screen hears nothing', () => {
  const keep = (rows: unknown) => got.push(rows);
  for (const result of [[1, null], '操作成功', null, undefined]) {
    requests.loadList('list.do', null, keep);
    asked[asked.length - 1](result, null, '操作成功');
  }
  expect(got).toEqual([[1], [], [], []]);
  requests.loadList('list.do', null, keep);
  requests.close();
  asked[asked.length - 1]([2], null);
  expect(got).toHaveLength(4);
});

test('all pages of a list send what its first page sent', () => {
  let lng = 1;
  const bodies = () => jest.mocked(HttpUtils.post).mock.calls.map(([, body]) => body);
  const fetch = requests.pages('near.do', () => ({ lng }));
  const deliver = jest.fn();
  const fail = jest.fn();
  fetch(1, deliver, fail);
  asked[0]([1], null);
  const [, { place }] = deliver.mock.calls[0];
  lng = 2;
  fetch(2, deliver, fail, undefined, place);
  // The first page of a refresh whose second one fails.
  fetch(1, deliver, fail);
  asked[2]([2], null);
  fetch(2, deliver, fail, undefined, place);
  expect(bodies()).toMatchObject([{ lng: 1, page: 1 }, { lng: 1, page: 2 }, { lng: 2, page: 1 }, { lng: 1, page: 2 }]);

  deliver.mockClear();
  fetch(1, deliver, fail);
  fetch(1, deliver, fail);
  asked[4]([4], null);
  asked[5]([5], null);
  expect(deliver.mock.calls).toEqual([[[5], expect.anything()]]);
});
