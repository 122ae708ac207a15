/*
 * Holds the payment calls of the app against the Java source of the Android module, without
 * running Java. Method names, parameter counts and the event's name are read from that source by
 * pattern, so a change on one side alone fails here. Each build loads the payments afresh with the
 * native modules it is given.
 */
import { readFileSync } from 'node:fs';

const JAVA = 'modules/online-pay/android/src/main/java/com/zelvo/onlinepay/OnlinePayModule.java';

const listeners = new Map<string, (result: object) => void>();
const DeviceEventEmitter = {
  addListener: (name: string, listener: (result: object) => void) => listeners.set(name, listener),
};

/** The payments of a build with these native modules. */
function build(NativeModules: object) {
  // Without this a second build would get the cached module, still bound to the native modules of
  // the first.
  jest.resetModules();
  jest.doMock('react-native', () => ({ DeviceEventEmitter, NativeModules, Platform: { OS: 'android' } }));
  return jest.requireActual<typeof import('./OnlinePay')>('./OnlinePay').OnlinePay;
}

test("the app calls Android's module as it is written, and hears its event", async () => {
  const java = readFileSync(JAVA, 'utf8');
  const called: unknown[][] = [];
  const methods = [...java.matchAll(/@ReactMethod\s+public void (\w+)\((.*)\)/g)].map(([, name, parameters]) => [
    name,
    (...args: unknown[]) => {
      // Two parameters in Java mean two arguments here, the callback included.
      expect(args).toHaveLength(parameters.split(',').length);
      called.push([name, ...args.slice(0, -1)]);
      // The last argument must be a callback, even for calls whose answer nobody awaits.
      (args.at(-1) as (answer: unknown) => void)(`${name} answers`);
    },
  ]);
  const payments = build({ OnlinePay: Object.fromEntries(methods) });
  const order = { appid: 'wx1', prepayid: '2' };

  expect(await payments.isWXAppSupportApi()).toBe('isWXAppSupportApi answers');
  expect(await payments.registerWxApp('wx1')).toBe('registerWxApp answers');
  expect(await payments.aliPay('out_trade_no=3')).toBe('aliPay answers');
  payments.wxPay(order);
  payments.wxLaunchMp('gh_1');
  expect(called).toEqual([
    ['isWXAppSupportApi'],
    ['registerWxApp', 'wx1'],
    ['aliPay', 'out_trade_no=3'],
    ['wxPay', order],
    ['wxLaunchMp', 'gh_1'],
  ]);

  const paid = jest.fn();
  payments.onWxPayResult(paid);
  // The listener is looked up by the name that Java emits, so it is found only if the app listens
  // to that very name.
  const [, event] = java.match(/emitDeviceEvent\("(\w+)"/)!;
  listeners.get(event)!({ errCode: 0 });
  expect(paid).toHaveBeenCalledWith({ errCode: 0 });
});

test('a build without the module is as a phone without WeChat and Alipay', async () => {
  const payments = build({});
  expect(await payments.isWXAppSupportApi()).toBe(false);
  expect(await payments.registerWxApp('wx1')).toBe(false);
  expect(await payments.aliPay('out_trade_no=3')).toBeNull();
  // Must simply do nothing; an exception would fail the test.
  payments.wxPay({ appid: 'wx1' });
});
