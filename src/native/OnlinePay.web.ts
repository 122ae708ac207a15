/*
 * Stands in for the WeChat module in a browser: support and registration resolve to true, and
 * launching a mini program does nothing beyond being recorded.
 */
import { recordCall } from './calls';
import type { MiniProgram } from './OnlinePay';

/** The phone that a browser plays has WeChat. */
export const OnlinePay = {
  async isWXAppSupportApi(): Promise<boolean> {
    recordCall('OnlinePay', 'isWXAppSupportApi');
    return true;
  },

  async registerWxApp(appId: string): Promise<boolean> {
    recordCall('OnlinePay', 'registerWxApp', appId);
    return true;
  },

  wxLaunchMp(program: MiniProgram): void {
    recordCall('OnlinePay', 'wxLaunchMp', program);
  },
};
