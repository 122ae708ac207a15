import { HttpUtils } from './HttpUtils';
import type { ServerCallback } from './post';
import { ScreenRequests } from './ScreenRequests';

const asked: ServerCallback[] = [];
const overlay: boolean[] = [];
const got: unknown[] = [];

let requests: ScreenRequests;
beforeEach(() => {
  asked.length = overlay.length = got.length = 0;
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _params, callback) => {
    asked.push(callback);
  });
  requests = new ScreenRequests((visible) => overlay.push(visible));
});

test('the overlay stays until the last answer, whatever it is', () => {
  const failed = (error: string) => got.push(error);
  requests.load('a.do', null, () => {}, { failed });
  requests.send('b.do', null, () => {});
  requests.send('c.do', null, () => {}, { overlay: false });
  asked[0](null, '');
  expect(overlay).toEqual([true]);
  asked[1]('ok', null);
  expect(overlay).toEqual([true, false]);
  expect(got).toEqual(['']);
  // The same request succeeds after a login on the login page.
  asked[0]('later', null);
  expect(overlay).toEqual([true, false]);
});

test('a newer reading overtakes an older one; a change is always answered', () => {
  const keep = (value: unknown) => got.push(value);
  requests.load('list.do', { page: 1 }, keep);
  requests.load('list.do', { page: 2 }, keep);
  requests.send('save.do', { id: 1 }, keep);
  requests.send('save.do', { id: 2 }, keep);
  asked[1]('new', null);
  asked[0]('old', null);
  asked[2](1, null);
  asked[3](2, null);
  expect(got).toEqual(['new', 1, 2]);
});

test('a list is a list, and a closed screen hears nothing', () => {
  const keep = (rows: unknown) => got.push(rows);
  for (const result of [[1], '操作成功', null, undefined]) {
    requests.loadList('list.do', null, keep);
    asked[asked.length - 1](result, null, '操作成功');
  }
  expect(got).toEqual([[1], [], [], []]);
  requests.loadList('list.do', null, keep);
  requests.close();
  asked[asked.length - 1]([2], null);
  expect(got).toHaveLength(4);
  expect(overlay.at(-1)).toBe(true);
});
