/*
 * Plays the server for the stars, the price history and the market tables. HttpUtils.post is
 * stubbed to store each request with its callback, so a test decides when and how the server
 * answers. Page changes end in one fake push, whose arguments tell the login from the history. The
 * login state is globals.userInfo, set anew before each test, while the stars' own module state
 * lasts from test to test.
 */
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import * as session from '@/services/http/session';
import type { ServerCallback } from '@/services/http/post';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { historyOf, openHistory } from './openHistory';
import { type ProductTable, type QuoteFlags, soundTable } from './quote';
import { toggleQuote, turnEachFlag } from './toggleQuote';

const push = jest.fn();
const asked: { body: any; answer: ServerCallback }[] = [];
let shown: QuoteFlags;
const show = (flags: QuoteFlags) => (shown = flags);

beforeEach(() => {
  // Emptied in place, because the stub below adds to this same array.
  asked.length = 0;
  globals.userInfo = { corpID: 1 };
  HttpUtils.setNavigation({ push } as unknown as ScreenNavigation);
  jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, body, answer) => {
    asked.push({ body, answer });
  });
});

describe('a star', () => {
  test('shows at once, and goes back to what the server has', () => {
    const toast = jest.spyOn(ToastUtils, 'show');
    const done = jest.fn();
    toggleQuote(7, { isConfig: 1, isPush: false }, show, { mvid: 3, done });
    expect(shown).toEqual({ isConfig: false, isPush: false });
    expect(asked[0].body).toEqual({ pid: 7, mvid: 3, isConfig: false, isPush: false });
    // Any error but null counts as a refusal: the flags from before the tap come back unchanged,
    // with the number 1 rather than true, and done isn't run.
    asked[0].answer(null, '');
    expect(shown).toEqual({ isConfig: 1, isPush: false });
    expect(done).not.toHaveBeenCalled();

    toggleQuote(7, shown, show, { mvid: 3, done });
    asked[1].answer('已取消', null);
    expect(shown.isConfig).toBe(false);
    expect(toast).toHaveBeenCalledWith('已取消', 0);
    expect(done).toHaveBeenCalledTimes(1);
  });

  test('takes one tap at a time', () => {
    toggleQuote(8, {}, show);
    // Products are locked by their number as text, so 8 and '8' are one star and this tap is
    // dropped, while 9 gets its own request.
    toggleQuote('8', shown, show);
    toggleQuote(9, {}, show);
    expect(asked.map(({ body }) => body)).toEqual([
      { pid: 8, isConfig: true, isPush: true },
      { pid: 9, isConfig: true, isPush: true },
    ]);
    // A product stays locked until its answer comes, even beyond the end of a test.
    asked.forEach(({ answer }) => answer('', null));
  });

  test('in a market table turns each flag by itself', () => {
    // The missing isPush counts as off and is turned on; the default rule would give both flags
    // the same value.
    expect(turnEachFlag({ isConfig: true })).toEqual({ isConfig: false, isPush: true });
  });

  test('is there for visitors once they have logged in', () => {
    globals.userInfo = null;
    shown = {};
    toggleQuote(10, {}, show);
    expect([asked, shown]).toEqual([[], {}]);
    const [route, params] = push.mock.calls[0];
    expect([route, params.transition]).toEqual(['UserLoginPage', 'forVertical']);
    // Acts as a finished login: the callback resumes the tap that was held back, with the flags
    // given then.
    params.data.callback();
    expect(shown.isConfig).toBe(true);
  });
});

describe('the history', () => {
  const row = { pid: 5, name: '重废', specification: '', originPlace: '江阴', priceStr: '2680', uad: '涨30' };
  const subject = { id: 5, item: '重废,江阴', price: '2680', uad: '涨30' };

  test('opens for those who may see the price', () => {
    const data = historyOf(row, ['specification', 'name', 'originPlace']);
    expect(data).toEqual(subject);
    openHistory(data, { id: 3, pid: 21 }, { needsLogin: true, right: 1, offer: { channel: 21 } });
    expect(push).toHaveBeenCalledWith('SpotHistoryTrendPage', {
      transition: 'forHorizontal',
      data: { data: subject, id: 3, pid: 21 },
    });
  });

  test('sends visitors to the login, and offers others a membership', async () => {
    jest.spyOn(session, 'isUserKnown').mockResolvedValue(true);
    const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation(() => {});
    const gate = { right: false, offer: { channel: 21 } };
    openHistory(subject, {}, gate);
    // isUserKnown answers with a promise, so pending microtasks must run before the alerts are
    // counted.
    await Promise.resolve();
    expect(alert).toHaveBeenCalledTimes(1);
    expect(push).not.toHaveBeenCalled();
    globals.userInfo = null;
    openHistory(subject, {}, { ...gate, needsLogin: true });
    expect(push).toHaveBeenCalledWith('UserLoginPage', expect.objectContaining({ transition: 'forVertical' }));
  });
});

test('damaged titles, prices and companies of a market are left out', () => {
  // The only row to survive, as its item is a list; the row with 'x' has plain text there. The
  // null heading keeps its place, so the headings after it don't move.
  const price = { id: 5, item: ['重废'] };
  const reply = { data: { head: [null, '品名'], body: [null, {}, { id: 6, item: 'x' }, price] }, corpInfo: [null] };
  const { data, corpInfo } = soundTable(reply as unknown as ProductTable);
  expect(data).toEqual({ head: ['', '品名'], body: [price] });
  expect(corpInfo).toEqual([]);
  expect(soundTable({ data: 5 } as unknown as ProductTable).data).toEqual({ head: [], body: [] });
  expect(soundTable({ tips: {} } as unknown as ProductTable).tips).toBeNull();
});
