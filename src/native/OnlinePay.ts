import { NativeModules } from 'react-native';

/** A mini program by its id ("gh_…"), or a page of it. */
export type MiniProgram = string | { mpid: string; path: string };

type NativeModule = {
  isWXAppSupportApi(answer: (supported: boolean) => void): void;
  registerWxApp(appId: string, answer: (registered: boolean) => void): void;
  wxLaunchMp(program: MiniProgram, answer: (...result: unknown[]) => void): void;
};

const native: NativeModule | undefined = NativeModules.OnlinePay;

/** Drives the WeChat app. A build without the module answers as a phone without WeChat does. */
export const OnlinePay = {
  /** Whether WeChat is installed and takes requests. */
  async isWXAppSupportApi(): Promise<boolean> {
    return native ? new Promise((resolve) => native.isWXAppSupportApi(resolve)) : false;
  },

  async registerWxApp(appId: string): Promise<boolean> {
    return native ? new Promise((resolve) => native.registerWxApp(appId, resolve)) : false;
  },

  wxLaunchMp(program: MiniProgram): void {
    native?.wxLaunchMp(program, () => undefined);
  },
};
