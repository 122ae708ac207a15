import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';

/** A mini program by its id ("gh_…"), or a page of it. */
export type MiniProgram = string | { mpid: string; path: string };

/** An order as the servers make it for WeChat, which reads the rest of its fields. */
export type WxPayOrder = { appid: string; [field: string]: unknown };

/** 0 means paid; other codes stand for cancelled and failed payments. */
export type WxPayResult = { errCode: number; errStr?: string };

export type Payments = {
  /** Whether WeChat is installed and takes requests. */
  isWXAppSupportApi(): Promise<boolean>;
  registerWxApp(appId: string): Promise<boolean>;
  wxLaunchMp(program: MiniProgram): void;
  /** Opens WeChat's payment page; what comes of it is heard by `onWxPayResult`. */
  wxPay(order: WxPayOrder): void;
  onWxPayResult(listener: (result?: WxPayResult | null) => void): () => void;
  /** Opens Alipay's payment page for the text of an order. The status 9000 means paid. */
  aliPay(order: string): Promise<unknown>;
};

const EVENT = 'toWXPayCallback';

const native = NativeModules.OnlinePay;
const ignore = () => undefined;

/** Drives the WeChat and Alipay apps. A build without the module answers as a phone without both does. */
export const OnlinePay: Payments = {
  isWXAppSupportApi: async () => (native ? new Promise((resolve) => native.isWXAppSupportApi(resolve)) : false),
  registerWxApp: async (appId) =>
    native ? new Promise((resolve) => native.registerWxApp(appId, resolve)) : false,
  wxLaunchMp: (program) => native?.wxLaunchMp(program, ignore),
  wxPay: (order) => native?.wxPay(order, ignore),
  onWxPayResult(listener) {
    const emitter = Platform.OS === 'ios' && native ? new NativeEventEmitter(native) : DeviceEventEmitter;
    const subscription = emitter.addListener(EVENT, listener);
    return () => subscription.remove();
  },
  aliPay: async (order) => (native ? new Promise((resolve) => native.aliPay(order, resolve)) : null),
};
