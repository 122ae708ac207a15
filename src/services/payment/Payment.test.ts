import { OnlinePay, type WxPayResult } from '@/native/otherApps/OnlinePay';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { begunPayment } from './begunPayment';
import { appPayOrder, type OrderSource } from './orders';
import { Payment } from './Payment';

const ORDER = { appid: 'wx1', prepayid: 'p1' };

let results: ((result?: WxPayResult | null) => void)[] = [];
const report = (result: WxPayResult | null) => [...results].forEach((listener) => listener(result));
const paid = { errCode: 0 };

const toast = jest.spyOn(ToastUtils, 'show').mockImplementation();
const wxPay = jest.spyOn(OnlinePay, 'wxPay').mockImplementation();
/** The user goes on. */
const question = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation((_text, _accept, goOn) => goOn?.());
const registers = jest.spyOn(OnlinePay, 'registerWxApp');
jest.spyOn(OnlinePay, 'onWxPayResult').mockImplementation((listener) => {
  results.push(listener);
  return () => (results = results.filter((other) => other !== listener));
});

function open(after?: ConstructorParameters<typeof Payment>[1]) {
  const navigation = { goBack: jest.fn(), isFocused: () => true } as unknown as ScreenNavigation;
  const requests = new ScreenRequests();
  return { payment: new Payment({ props: { navigation }, requests }, after), navigation, requests };
}

const answering = (order: unknown) => jest.fn<void, Parameters<OrderSource>>((_requests, done) => done(order));
const settle = () => jest.advanceTimersByTimeAsync(1);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  results = [];
  registers.mockResolvedValue(true);
  globals.userInfo = { corpID: 7 };
  globals.auctionDidUpdateData = false;
});

test('a paid order raises its flags at once and closes the screen after the wait', async () => {
  const { payment, navigation } = open({ flags: ['auctionDidUpdateData'] });
  payment.doPaySubmit(answering(ORDER));
  expect(payment.state.busy).toBe(true);
  await settle();
  expect([payment.state.busy, wxPay.mock.lastCall]).toEqual([false, [ORDER]]);

  report(paid);
  report(paid);
  expect(globals.auctionDidUpdateData).toBe(true);
  expect(payment.state).toEqual({ busy: true, text: '处理中' });
  expect(toast.mock.calls).toEqual([['支付成功！']]);
  jest.advanceTimersByTime(1999);
  expect(navigation.goBack).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect([payment.state.busy, jest.mocked(navigation.goBack).mock.calls.length]).toEqual([false, 1]);
});

test('whoever leaves before the result or during the wait loses nothing and stays where they are', async () => {
  for (const leavesFirst of [true, false]) {
    globals.auctionDidUpdateData = false;
    const { payment, navigation, requests } = open({ flags: ['auctionDidUpdateData'] });
    payment.doPaySubmit(answering(ORDER));
    await settle();
    if (leavesFirst) requests.close();
    report(paid);
    requests.close();
    jest.advanceTimersByTime(5000);
    expect([globals.auctionDidUpdateData, jest.mocked(navigation.goBack).mock.calls]).toEqual([true, []]);
  }
});

test('a result reaches the screen that ordered last, and no other', async () => {
  const [below, above] = [open(), open()];
  for (const { payment } of [below, above]) {
    payment.doPaySubmit(answering(ORDER));
    await settle();
  }
  report(paid);
  jest.runAllTimers();
  expect(below.navigation.goBack).not.toHaveBeenCalled();
  expect(above.navigation.goBack).toHaveBeenCalledTimes(1);
});

test('only one order is made at a time, and none for visitors', async () => {
  const { payment } = open();
  const source = jest.fn();
  payment.doPaySubmit(source);
  payment.doPaySubmit(source);
  await settle();
  expect(source).toHaveBeenCalledTimes(1);

  globals.userInfo = null;
  open().payment.doPaySubmit(source);
  await settle();
  expect(source).toHaveBeenCalledTimes(1);
  expect(toast).toHaveBeenLastCalledWith('请先登录后再进行此操作！');
});

test('an order that arrives after another account has logged in is dropped, and the button works', async () => {
  const { payment } = open();
  const slow = jest.fn<void, Parameters<OrderSource>>();
  payment.doPaySubmit(slow);
  await settle();
  globals.userInfo = { corpID: 8 };
  const [, done] = slow.mock.lastCall!;
  done(ORDER);
  await settle();
  expect(wxPay).not.toHaveBeenCalled();

  payment.doPaySubmit(answering(ORDER));
  await settle();
  expect(wxPay).toHaveBeenCalledTimes(1);
});

test('a tap while WeChat comes up makes no second order; whoever comes back without a result is asked before he pays again', async () => {
  const { payment } = open();
  const source = answering(ORDER);
  payment.doPaySubmit(source);
  await settle();
  payment.doPaySubmit(source);
  await settle();
  expect(source).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(1000);
  question.mockImplementationOnce(() => {});
  payment.doPaySubmit(source);
  await settle();
  expect(source).toHaveBeenCalledTimes(1);
  payment.doPaySubmit(source);
  await settle();
  expect(source).toHaveBeenCalledTimes(2);
});

test('a payment that succeeds while another order is being made ends that one, too', async () => {
  for (const confirm of ['processing', 'none'] as const) {
    jest.clearAllMocks();
    const { payment } = open({ confirm, leave: () => {} });
    payment.doPaySubmit(answering(ORDER));
    await jest.advanceTimersByTimeAsync(1000);
    const slow = jest.fn<void, Parameters<OrderSource>>();
    payment.doPaySubmit(slow);
    await settle();
    report(paid);
    const [, done] = slow.mock.lastCall!;
    done(ORDER);
    await jest.runAllTimersAsync();
    expect([wxPay.mock.calls.length, payment.state.busy]).toEqual([1, false]);
  }
});

test.each<[string, string | null, OrderSource, boolean, WxPayResult | null]>([
  ['an order that was not made', '创建订单失败！', (_requests, _done, failed) => failed(), true, null],
  ['an order without its application', '订单返回参数有误！', answering({}), true, null],
  ['no order at all', '订单返回参数有误！', answering(null), true, null],
  ['a refused registration', '微信支付注册失败！', answering(ORDER), false, null],
  ['a cancelled payment', null, answering(ORDER), true, { errCode: -2 }],
  ['a result without content', null, answering(ORDER), true, null],
])('after %s the user can pay again', async (_, reason, source, registered, result) => {
  registers.mockResolvedValue(registered);
  const { payment, navigation } = open();
  payment.doPaySubmit(source);
  await settle();
  report(result);
  expect(toast.mock.calls).toEqual(reason ? [[reason]] : []);
  expect(payment.state.busy).toBe(false);

  const again = answering(ORDER);
  payment.doPaySubmit(again);
  await settle();
  expect(again).toHaveBeenCalledTimes(1);
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test.each([
  ['9000', true, '支付成功！'],
  [9000, true, '支付成功！'],
  ['6001', false, undefined],
  // Still under way.
  ['8000', false, undefined],
  [null, false, undefined],
])('the status %p of Alipay', async (status, isPaid, told) => {
  jest.spyOn(OnlinePay, 'aliPay').mockResolvedValue(status);
  const { payment, navigation } = open({ confirm: 'toast' });
  payment.createAlipayOrder(answering('order text'));
  await settle();
  expect(jest.mocked(navigation.goBack).mock.calls.length).toBe(isPaid ? 1 : 0);
  expect(toast.mock.lastCall?.[0]).toBe(told);
});

test('what goes into the address of an order adds nothing to its query', () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  appPayOrder({ money: '1&rightID=9', longTime: 2, rightID: '7,21' })(new ScreenRequests(), jest.fn(), jest.fn());
  const { pathname, searchParams } = new URL(String(fetched.mock.lastCall![0]));
  expect(pathname).toBe('/pay/weixin/apppay');
  expect([...searchParams]).toEqual([
    ['id', '0'],
    ['money', '1&rightID=9'],
    ['corpID', '7'],
    ['longTime', '2'],
    ['rightID', '7,21'],
  ]);
});

test('a result of Alipay that comes after a login has told of the payment ends nothing twice', async () => {
  let answer = (_status: string) => {};
  jest.spyOn(OnlinePay, 'aliPay').mockImplementation(() => new Promise((done) => (answer = done)));
  const { payment, navigation } = open({ confirm: 'toast', makesMember: true });
  payment.createAlipayOrder(answering('order text'));
  await settle();
  globals.userInfo = { corpID: 7, roleID: 1 };
  begunPayment.learn();
  answer('9000');
  await settle();
  expect([toast.mock.calls.length, jest.mocked(navigation.goBack).mock.calls.length]).toEqual([1, 1]);
});

describe('an order that was left without a result', () => {
  const order = async (shop: ReturnType<typeof open>) => {
    shop.payment.doPaySubmit(answering(ORDER));
    await settle();
  };
  const openShop = async () => {
    const shop = open({ makesMember: true });
    await settle();
    return shop;
  };

  test('lets the shops begin without a choice that were open by then, and no other', async () => {
    const [beneath, left] = [await openShop(), await openShop()];
    await order(left);
    const next = await openShop();
    begunPayment.lookBack()();
    const shops = [beneath, left, next].map(({ payment }) => [payment.isOfferOutdated(), payment.stillLacked(36)]);
    expect(shops).toEqual([[true, 0], [true, 0], [false, 36]]);
  });

  test('is not taken for paid when a login tells of an earlier payment', async () => {
    await order(await openShop());
    report(paid);
    const { payment, navigation } = await openShop();
    payment.doPaySubmit(answering(ORDER));
    await settle();
    globals.userInfo = { corpID: 7, roleID: 1 };
    begunPayment.learn();
    jest.runAllTimers();
    expect([jest.mocked(navigation.goBack).mock.calls, payment.isOfferOutdated()]).toEqual([[], false]);
  });

  test('is paid for when its buyer comes back to the account as a member, and another user is none', async () => {
    for (const [corpID, times] of [[8, 0], [7, 1]]) {
      globals.userInfo = { corpID: 7 };
      const shop = await openShop();
      await order(shop);
      globals.userInfo = null;
      await begunPayment.forget();
      globals.userInfo = { corpID, roleID: 1 };
      begunPayment.learn();
      jest.runAllTimers();
      expect(shop.navigation.goBack).toHaveBeenCalledTimes(times);
    }
  });
});
