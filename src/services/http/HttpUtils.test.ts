import { AlertUtils } from '@/services/alerts/AlertUtils';
import { needUserLogin } from '@/services/account/needUserLogin';
import { begunPayment } from '@/services/payment/begunPayment';
import { events } from '@/base/events';
import { globals, type UserRecord } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { askAhead } from './askAhead';
import { HttpUtils } from './HttpUtils';
import { beginLoginVisit, endLoginVisit } from './loginPage';
import { endPuzzle } from './puzzleQueue';
import { doubtPayment, doubtSession } from './session';

type StoredUser = UserRecord & { password?: string };

const mockStack: { key: string; name: string; params?: any }[] = [];
let mockStackChanged = () => {};
jest.mock('@/base/navigation', () => ({
  appStack: { isReady: () => true, routes: () => mockStack },
  navigatorRef: {
    addListener: (_event: string, listener: () => void) => {
      mockStackChanged = listener;
      return () => {};
    },
  },
}));

let mockUser: StoredUser | null = null;
const mockGlobals = globals;
jest.mock('@/services/storage/DBManager', () => ({
  DBManager: {
    queryUserInfo: async () => {
      mockGlobals.userInfo = mockUser;
      return mockUser;
    },
    saveUsers: async (user: StoredUser) => (mockGlobals.userInfo = mockUser = user),
    clearUsers: async () => (mockUser = null),
    clearInboxs: async () => {},
  },
}));

type Reply = object | string | Error;

/** The data server: the next replies of each action, by its path. */
let replies: Record<string, Reply[]>;
const server = jest.fn(async (url: string, _init: RequestInit) => {
  const action = Object.keys(replies).find((name) => url.endsWith(name));
  const reply = replies[action ?? '']?.shift() ?? new Error('No reply.');
  if (reply instanceof Error) throw reply;
  const text = typeof reply === 'string' ? reply : JSON.stringify(reply);
  return { json: async () => JSON.parse(text) };
});

const done = (returnValue: unknown, message = '') => ({ ok: true, code: 0, message, returnValue });
const failure = (code: number, message: unknown = '') => ({ ok: false, code, message, returnValue: null });
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const requests = (action: string) => server.mock.calls.filter(([url]) => url.endsWith(action));

/** What the login page does when it opens and closes. */
function closeLoginPage(isLoggedIn: boolean): void {
  const { key, params } = mockStack.at(-1)!;
  beginLoginVisit(key);
  mockStack.pop();
  mockStackChanged();
  endLoginVisit(key, params?.data ?? {}, isLoggedIn);
}

const alerts: string[] = [];
const callback = jest.fn();

async function post(action: string, ...answers: Reply[]): Promise<void> {
  replies[action] = answers;
  await HttpUtils.post(action, { id: 1 }, callback);
  await settled();
}

beforeEach(() => {
  globalThis.fetch = server as unknown as typeof fetch;
  replies = {};
  alerts.length = 0;
  mockStack.length = 0;
  jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation((text) => void alerts.push(text ?? ''));
  jest.spyOn(AlertUtils, 'lockAccount').mockImplementation((phone) => void alerts.push(`☎${phone}`));
  HttpUtils.setNavigation({
    push: (name: string, params: any) => mockStack.push({ key: `k${mockStack.length}`, name, params }),
  } as unknown as ScreenNavigation);
});


describe('replies', () => {
  test.each([
    [done({ a: 1 }, 'hi'), [{ a: 1 }, null, 'hi'], ''],
    [done(null, '操作成功'), ['操作成功', null, '操作成功'], ''],
    [done(0, '已关注'), ['已关注', null, '已关注'], ''],
    [done(0), [0, null, ''], ''],
    [done([]), [[], null, ''], ''],
    [failure(5, '余额不足'), [null, '余额不足'], '余额不足'],
    [failure(5), [null, '未知错误'], '未知错误'],
    [failure(5, { no: 'text' }), [null, '未知错误'], '未知错误'],
    [failure(-2, '已在其他设备登录'), [null, '已在其他设备登录'], '已在其他设备登录'],
    [failure(-5, '4001'), [null, '4001'], ''],
    ['<html>', [null, '无法连接到服务器'], ''],
    ['', [null, '无法连接到服务器'], ''],
    ['null', [null, '无法连接到服务器'], ''],
    [new Error('offline'), [null, '无法连接到服务器'], ''],
  ])('%j calls back %j', async (reply, wanted, alert) => {
    await post('a.do', reply as Reply);
    expect(callback.mock.calls).toEqual([wanted]);
    expect(alerts).toEqual(alert ? [alert] : []);
    expect(HttpUtils.isConnected).toBe(wanted[1] !== '无法连接到服务器');
  });

  test('a server that says nothing for 20 seconds counts as lost', async () => {
    jest.useFakeTimers();
    server.mockImplementationOnce(async () => ({ json: () => new Promise(() => {}) }) as never);
    const request = HttpUtils.post('slow.do', null, callback);
    await jest.advanceTimersByTimeAsync(19_900);
    expect(callback).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(200);
    await request;
    jest.useRealTimers();
    expect(callback.mock.calls).toEqual([[null, '无法连接到服务器']]);
  });

  test('the login page deals with -2 and -5 itself', async () => {
    replies['login.do'] = [failure(-2, 'elsewhere'), failure(-5, '4001')];
    for (let i = 0; i < 2; i++) {
      await HttpUtils.post('login.do', {}, callback, { isFromLoginPage: true });
    }
    expect(callback.mock.calls).toEqual([['elsewhere', -2], ['4001', -5]]);
    expect(alerts).toEqual([]);
  });
});

describe('what is asked ahead', () => {
  const answers = () => callback.mock.calls.map(([result]) => result);

  test('answers the same question once, and no other one', async () => {
    replies['a.do'] = [done('ahead'), done('other'), done('later')];
    askAhead('a.do', { page: 1 });
    await settled();
    await HttpUtils.post('a.do', { page: 2 }, callback);
    await HttpUtils.post('a.do', { page: 1 }, callback);
    await HttpUtils.post('a.do', { page: 1 }, callback);
    expect(answers()).toEqual(['other', 'ahead', 'later']);
  });

  test('is asked anew by another user, or after a lost connection', async () => {
    replies['a.do'] = [done('visitor'), done('user')];
    askAhead('a.do', {});
    await settled();
    globals.userInfo = { corpID: 7 } as UserRecord;
    await HttpUtils.post('a.do', {}, callback);
    globals.userInfo = null;

    replies['b.do'] = [new Error('offline'), done('online')];
    askAhead('b.do', {});
    await settled();
    await HttpUtils.post('b.do', {}, callback);
    expect(answers()).toEqual(['user', 'online']);
  });
});

describe('requests', () => {
  afterEach(() => {
    globals.setting_server_address = undefined;
    globals.setting_showHttpParams = undefined;
    globals.userPrivacyAgree = undefined;
  });

  test('one slash stands between base and action', () => {
    for (const base of ['https://h/data2', 'https://h/data2/']) {
      globals.setting_server_address = base;
      expect(HttpUtils.getUrlWithAction('a/b.do')).toBe('https://h/data2/a/b.do');
      expect(HttpUtils.getUrlWithAction('/a/b.do')).toBe('https://h/data2/a/b.do');
    }
  });

  test('the phone is described only with consent, and in characters that a header takes', async () => {
    const system = { version: '1.0', buildNumber: '7', systemVersion: '15' };
    globals.__SYSTEM_INFO__ = { ...system, brand: '华为', model: 'P50' };
    await post('a.do', done(1));
    globals.userPrivacyAgree = true;
    await post('a.do', done(1));
    const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
    expect(server.mock.calls.map(([, init]) => init.headers)).toEqual([
      { clientType: 'android', ...json },
      {
        clientType: 'android',
        version: '1.0',
        versionID: '7',
        systemVersion: '15',
        model: '%E5%8D%8E%E4%B8%BA P50',
        ...json,
      },
    ]);
  });

  test('developers see requests and replies without their secrets', async () => {
    globals.setting_showHttpParams = globals.setting_showHttpResult = true;
    replies['a.do'] = [{ ok: true, code: 0, returnValue: { sessionID: 'top', corpID: 7 } }];
    await HttpUtils.post('a.do', { sms: '138', newPass: 'top', code: '654321' }, callback);
    globals.setting_showHttpResult = undefined;
    expect(JSON.parse(alerts[0])).toMatch(/a\.do {"sms":"138","newPass":"\*+","code":"\*+"}$/);
    expect(alerts[1]).toMatch(/^{"ok":true,"code":0,"returnValue":{"sessionID":"\*+","corpID":7}}$/);
  });
});

describe('a login that the server forgot', () => {
  beforeEach(() => {
    mockUser = { corpID: 7, username: '13800000001', password: 'secret' };
    globals.userInfo = null;
  });

  test('is repaired unseen, and the request sent again once', async () => {
    replies['login.do'] = [done({ corpID: 7, username: '周', roleID: 1 })];
    await post('a.do', failure(-1), done('rows'));
    expect(callback.mock.calls).toEqual([['rows', null, '']]);
    expect(mockUser).toMatchObject({ corpID: 7, name: '周', username: '13800000001' });
    expect(JSON.parse(String(requests('login.do')[0][1].body))).toMatchObject({
      sms: '13800000001',
      password: 'secret',
      loginType: 'auto',
      uuid: expect.stringMatching(/^[0-9a-f]{8}-([0-9a-f]{4}-){3}[0-9a-f]{12}$/),
    });

    callback.mockClear();
    replies['login.do'] = [done({ corpID: 7 }), done({ corpID: 7 })];
    await post('b.do', failure(-1), failure(-1, '请先登录'), done('never asked'));
    expect(callback.mock.calls).toEqual([[null, '请先登录']]);
    expect(requests('b.do')).toHaveLength(2);
  });

  test.each([
    ['a login elsewhere', failure(-2, 'x'), '', [-2]],
    ['a locked account', failure(-5, '4001'), '', []],
    ['a refusal', failure(0, '密码错误'), '密码错误', [-1]],
    ['a reply without a user', done(null), '未知错误', [-1]],
    ['no connection', new Error(), '无法连接到服务器', [-1]],
  ])('%s ends the request', async (_name, reply, text, pages) => {
    replies['login.do'] = [reply];
    await post('a.do', failure(-1), done('after the login'));
    expect(callback.mock.calls).toEqual([[null, text]]);
    expect(mockStack.map(({ params }) => params.data.code)).toEqual(pages);
    expect(alerts).toEqual(text || !('code' in reply) || reply.code !== -5 ? [] : ['☎4001']);
    if (pages[0] !== -2) return;
    expect(mockUser).toBeNull();
    mockStack[0].params.data.callback();
    await settled();
    expect(callback).toHaveBeenLastCalledWith('after the login', null, '');
  });

  test('without a stored user one login page serves all who wait', async () => {
    mockUser = null;
    await Promise.all([post('a.do', failure(-1), done('a')), post('b.do', failure(-1), done('b'))]);
    expect(mockStack.map(({ name, params }) => [name, params.transition])).toEqual([
      ['UserLoginPage', 'forVertical'],
    ]);
    closeLoginPage(true);
    await settled();
    expect(callback.mock.calls.map(([result]) => result)).toEqual(['a', 'b']);

    callback.mockClear();
    await post('a.do', failure(-1));
    closeLoginPage(false);
    expect(callback.mock.calls).toEqual([[null, 'cancel']]);
    expect(mockStack).toEqual([]);

    // Left before the page's code had come.
    await post('a.do', failure(-1));
    mockStack.pop();
    mockStackChanged();
    expect(callback.mock.calls).toEqual([[null, 'cancel'], [null, 'cancel']]);
  });

  test('a login page that somebody else opened serves as well', async () => {
    mockUser = null;
    const opener = jest.fn();
    needUserLogin(HttpUtils.navigation, opener);
    await post('a.do', failure(-1), done('a'));
    needUserLogin(HttpUtils.navigation, opener);
    expect(mockStack).toHaveLength(1);
    closeLoginPage(true);
    await settled();
    expect(opener).toHaveBeenCalledTimes(2);
    expect(callback.mock.calls).toEqual([['a', null, '']]);
  });

  test('is repaired before what everyone may ask for, when there is doubt', async () => {
    globals.userInfo = mockUser;
    replies['giveService.do'] = [failure(-1)];
    replies['login.do'] = [done({ corpID: 7 })];
    doubtSession();
    await post('prices.do', done('open'));
    const asked = server.mock.calls.map(([url]) => url.split('/').at(-1));
    expect(asked).toEqual(['giveService.do', 'login.do', 'prices.do']);
    expect(callback.mock.calls).toEqual([['open', null, '']]);
  });

  test('is not asked for by what a user wanted who has logged out', async () => {
    globals.userInfo = mockUser;
    const request = post('a.do', failure(-1));
    mockUser = globals.userInfo = null;
    await request;
    expect([callback.mock.calls, mockStack]).toEqual([[[null, 'cancel']], []]);
  });

  test('does not come back once its user has left', async () => {
    // The reply is made at the moment when it arrives.
    const lateReply = {
      toJSON() {
        mockUser = globals.userInfo = null;
        return done({ corpID: 7 });
      },
    };
    replies['login.do'] = [lateReply];
    await post('a.do', failure(-1), done('never asked'));
    expect([mockUser, callback.mock.calls, mockStack]).toEqual([null, [[null, 'cancel']], []]);
    expect(requests('a.do')).toHaveLength(1);
    // The server took the app for that user again.
    replies['signOut.do'] = [done(true)];
    await post('b.do', done('for visitors'));
    expect(server.mock.calls.slice(-2).map(([url]) => url.split('/').at(-1))).toEqual(['signOut.do', 'b.do']);
  });

  test.each([
    ['repaired', done({ corpID: 7 }), ['rows', null, ''], 0],
    ['refused', failure(0, '密码错误'), [null, '密码错误'], 1],
  ])('twelve refused requests send one silent login, which is %s', async (_name, reply, answer, pages) => {
    replies['login.do'] = Array(12).fill(reply);
    let refuseLast = (_reply: object) => {};
    const last = new Promise((resolve) => (refuseLast = resolve));
    server.mockImplementationOnce(async () => ({ json: () => last }) as never);
    void HttpUtils.post('a.do', null, callback);
    replies['a.do'] = [...Array(11).fill(failure(-1)), ...Array(12).fill(done('rows'))];
    for (let i = 0; i < 11; i++) void HttpUtils.post('a.do', null, callback);
    await settled();
    expect(callback.mock.calls).toEqual(Array(11).fill(answer));

    refuseLast(failure(-1));
    await settled();
    expect(callback.mock.calls).toEqual(Array(12).fill(answer));
    expect(requests('login.do')).toHaveLength(1);
    expect(mockStack).toHaveLength(pages);
  });
});

test.each([
  ['makes a member', done({ corpID: 7, roleID: 1 }), 1, [], 0],
  ['may have been too early', done({ corpID: 7, roleID: 9 }), 5, [], 0],
  ['is refused', failure(500, '服务器繁忙'), 2, [], 1],
  ['finds no server', new Error(), 5, [], 0],
  ['finds a locked account', failure(-5, '4001'), 1, ['☎4001'], 0],
  ['finds the account on another phone', failure(-2), 1, [], 1],
])('after a payment without a result, a login that %s', async (_name, reply, logins, told, pages) => {
  jest.useFakeTimers();
  mockUser = { corpID: 7, username: '13800000001', password: 'secret' };
  globals.userInfo = mockUser;
  replies['giveService.do'] = Array(9).fill(done(true));
  replies['login.do'] = Array(9).fill(reply);
  await begunPayment.begin(true, () => {});
  for (let i = 0; i < 5; i++) {
    void doubtPayment();
    await jest.advanceTimersByTimeAsync(20);
  }
  expect(requests('login.do')).toHaveLength(logins);
  expect([alerts, mockStack.length]).toEqual([told, pages]);
  jest.useRealTimers();
  globals.userInfo = mockUser = null;
});

test('requests refused as too many wait for one puzzle', async () => {
  const asked = jest.fn();
  const remove = events.on('SlideVerify', asked);
  await post('a.do', failure(-429));
  await post('b.do', failure(-429));
  expect(callback).not.toHaveBeenCalled();
  expect(asked.mock.calls).toEqual([[{ notNum: 0 }]]);
  endPuzzle();
  endPuzzle();
  expect(callback.mock.calls).toEqual([[null, ''], [null, '']]);

  await post('corpVerify/getImage.do', failure(-429, '稍后再试'));
  expect(asked).toHaveBeenCalledTimes(1);
  expect(callback).toHaveBeenLastCalledWith(null, '稍后再试');
  remove();
});

test('a payment that is finished after a first look back is concluded by the second login', async () => {
  jest.useFakeTimers();
  mockUser = { corpID: 7, username: '13800000001', password: 'secret', roleID: 9 };
  globals.userInfo = mockUser;
  replies['giveService.do'] = Array(9).fill(done(true));
  replies['login.do'] = [done({ corpID: 7, roleID: 9 }), done({ corpID: 7, roleID: 1 })];
  const onPaid = jest.fn();
  await begunPayment.begin(true, onPaid);
  const seen: number[] = [];
  for (let i = 0; i < 2; i++) {
    void doubtPayment();
    await jest.advanceTimersByTimeAsync(20);
    seen.push(onPaid.mock.calls.length);
  }
  expect(requests('login.do')).toHaveLength(2);
  expect(seen).toEqual([0, 1]);
  jest.useRealTimers();
  globals.userInfo = mockUser = null;
});
