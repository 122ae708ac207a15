/*
 * Plays WeChat's and Alipay's payments in a browser. Calls to the two apps are recorded, and a
 * payment opens a page whose buttons choose how it ends. Both kinds go through `askForPayment`,
 * which shows the order and tells the sample server of a payment before it answers. WeChat's
 * result then travels as an event to the listeners, while Alipay's is the status with which the
 * promise resolves.
 */
import { events } from '@/base/events';

import { recordCall } from '../calls';
import type { Payments, WxPayResult } from './OnlinePay';
import { buttons, closeOtherApp, openOtherApp } from './otherAppsPage.web';

const EVENT = 'toWXPayCallback';

type Choice = 'paid' | 'cancelled' | 'failed';

const WX_RESULTS: Record<Choice, WxPayResult> = {
  paid: { errCode: 0, errStr: '' },
  cancelled: { errCode: -2, errStr: 'cancel' },
  failed: { errCode: -1, errStr: 'fail' },
};
const ALIPAY_STATUS: Record<Choice, string> = { paid: '9000', cancelled: '6001', failed: '4000' };

/** `?wechat=none` in the address takes WeChat from the phone that the browser plays. */
const hasWeChat = () => new URLSearchParams(window.location.search).get('wechat') !== 'none';

/** WeChat and Alipay ask the user what is to come of the payment. */
export const OnlinePay: Payments = {
  async isWXAppSupportApi() {
    recordCall('OnlinePay', 'isWXAppSupportApi');
    return hasWeChat();
  },

  async registerWxApp(appId) {
    recordCall('OnlinePay', 'registerWxApp', appId);
    return hasWeChat();
  },

  wxLaunchMp(program) {
    recordCall('OnlinePay', 'wxLaunchMp', program);
  },

  wxPay(order) {
    recordCall('OnlinePay', 'wxPay', order);
    // Tests give results without a tap on the page.
    const forget = events.on(EVENT, (result?: WxPayResult) => {
      // One result ends this payment; a listener left behind would answer the next order's result
      // with this order's id.
      forget();
      closeOtherApp();
      // A result that a test emits never passes through `choose`, so the payment is sent from here
      // too. After a tap on the page the server gets the same id twice.
      if (result?.errCode === 0) void callBank('payment', order.prepayid).catch(() => {});
    });
    void askForPayment('微信支付', '#07C160', order.prepayid).then((choice) =>
      events.emit(EVENT, WX_RESULTS[choice]),
    );
  },

  onWxPayResult: (listener) => events.on(EVENT, listener),

  async aliPay(order) {
    recordCall('OnlinePay', 'aliPay', order);
    // The order is text in the form of a query string; without this field the id is null.
    const id = new URLSearchParams(order).get('out_trade_no');
    return ALIPAY_STATUS[await askForPayment('支付宝', '#1677FF', id)];
  },
};

/** The sample server keeps the orders, as the banks behind WeChat and Alipay would. */
async function callBank(step: 'order' | 'payment', id: unknown): Promise<any> {
  const reply = await fetch(`/__dev/${step}`, { method: 'POST', body: JSON.stringify({ id }) });
  return reply.json();
}

function askForPayment(app: string, color: string, id: unknown): Promise<Choice> {
  return new Promise((resolve) => {
    const choose = async (choice: string) => {
      // The server has the last word: if it answers with false or can't be reached, a tap on
      // "paid" ends as `failed`, which is -1 for WeChat and 4000 for Alipay.
      const paid = choice === 'paid' && (await callBank('payment', id).catch(() => false));
      closeOtherApp();
      resolve(paid ? 'paid' : choice === 'cancelled' ? 'cancelled' : 'failed');
    };
    const page = openOtherApp(
      app,
      `<strong style="margin-top:20vh;color:${color}">${app}</strong>
      <span data-field="title" style="margin-top:32px;text-align:center;color:#606060"></span>
      <strong data-field="money" style="height:48px;margin:8px 0 48px;font-size:36px"></strong>
      <button data-answer="paid" style="${buttons.main(color)}">立即支付</button>
      <button data-answer="cancelled" style="${buttons.other}">取消支付</button>
      <button data-answer="failed" style="${buttons.other}">模拟支付失败</button>`,
      'cancelled',
      (choice) => void choose(choice),
    );
    // Set as text, so that characters such as `<` in a title aren't read as HTML.
    const show = (name: string, text: string) => {
      page.querySelector(`[data-field=${name}]`)!.textContent = text;
    };
    callBank('order', id).then(
      (order) => {
        show('title', order?.title ?? '订单不存在');
        show('money', order ? `¥${order.money}` : '');
      },
      () => show('title', '网络连接已断开'),
    );
  });
}
