import { OnlinePay, type WxPayOrder, type WxPayResult } from '@/native/otherApps/OnlinePay';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { userChanges } from '@/services/account/userChanges';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { countReturns } from '@/services/http/quickLogin';
import { ensureUserKnown, renewUser } from '@/services/http/session';
import { Observed } from '@/services/state/Observed';
import type { ReloadFlagName } from '@/services/state/ReloadFlag';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type BegunOrder, begunPayment } from './begunPayment';
import { buying } from './buying';
import type { OrderSource } from './orders';

const RESULT_IS_OPEN = '上一笔付款还没有返回结果，如果您已经支付，请不要重复付款。';
const PROCESSING_MS = 2000;
/** How long a phone may take to bring WeChat up, with the screen still in reach. */
const OPENING_MS = 1000;
const ALIPAY_PAID = 9000;
/** Paid, failed or cancelled; with others it may still be paid. */
const ALIPAY_ENDED = [ALIPAY_PAID, 4000, 6001];

type Screen = { readonly props: ScreenProps; readonly requests: ScreenRequests };

type AfterPaid = {
  /** Raised at once, so that whoever leaves the screen meanwhile sees what was bought all the same. */
  flags?: readonly ReloadFlagName[];
  /** Whoever pays becomes a member, and is logged in again to learn of it: at once, or when no result comes, later. */
  makesMember?: boolean;
  /** Called at once, too, even when the screen was left. */
  onPaid?(): void;
  /** "processing" thanks by a toast and goes on after two seconds; the others go on at once. */
  confirm?: 'processing' | 'toast' | 'none';
  /** What comes last, if the screen is still open; usually the way back by one screen. */
  leave?(): void;
};

type PaymentStatus = {
  /** The screen is covered: an order is being made, or what was paid for is being opened. */
  readonly busy: boolean;
  readonly text?: string;
};

const IDLE: PaymentStatus = { busy: false, text: undefined };

/** Ends the wait for the order that was handed to WeChat last: results don't tell whose they are. */
let stopWaiting = () => {};

/**
 * How a screen takes money. It lays a `PaymentCover` over itself and hands over where its order comes from:
 *
 *     private readonly payment = new Payment(this, { flags: ['auctionDidUpdateData'] });
 *
 *     this.payment.doPaySubmit(actionOrder('pay/miaVIP.do', { money, month }));
 */
export class Payment extends Observed<PaymentStatus> {
  private enableSubmitBtn = true;
  private orders = 0;
  private lastBuyer = globals.userInfo?.corpID;
  /** Whatever was ordered before the user came to choose here leaves his choice alone. */
  private readonly openedAt = Date.now();
  private lastPurchase = userChanges.purchases(this.openedAt);
  /** The count of his returns as the shop opened, until the server has said whether it knows him. */
  private returnsBefore?: number;
  /** The screen is about to close, and needs no other offer. */
  private isPaid = false;

  constructor(
    private readonly screen: Screen,
    private readonly after: AfterPaid = {},
  ) {
    super(IDLE);
  }

  /**
   * A server that has forgotten the user would sell him what he owns, so it is asked before the offer. On a slow line
   * the offer comes first, and begins anew if he turns out to have been forgotten.
   */
  checkUser(): void {
    // Whoever is only logged in anew because of a payment keeps what he chooses meanwhile.
    if (globals.userInfo) this.returnsBefore = countReturns();
    ensureUserKnown(() => (this.returnsBefore = undefined));
  }

  /**
   * Whether another account has logged in or something was bought elsewhere since the screen opened or last
   * asked: then the offer and what was chosen of it must begin anew. A logout is no such change, since the
   * same user may come back.
   */
  isOfferOutdated(): boolean {
    const { lastBuyer, lastPurchase } = this;
    this.lastBuyer = globals.userInfo?.corpID ?? lastBuyer;
    this.lastPurchase = userChanges.purchases(this.openedAt);
    const isOther = this.lastBuyer !== lastBuyer || this.lastPurchase !== lastPurchase;
    const wasForgotten = this.returnsBefore !== undefined && this.returnsBefore !== countReturns();
    return !this.isPaid && (isOther || wasForgotten);
  }

  /** Whether something that was ordered since the shop opened may be paid for by now, though no result has told so. */
  mayBePaid(): boolean {
    return begunPayment.openSince(this.openedAt) !== undefined;
  }

  /** What the shop was opened for; not if that may be paid for by now. */
  stillLacked<Id>(channel: Id): Id | typeof UNKNOWN_CHANNEL {
    return this.mayBePaid() ? UNKNOWN_CHANNEL : channel;
  }

  /** Pays with WeChat; for users who are logged in. Without a source there is nothing to pay. */
  doPaySubmit(source?: OrderSource): void {
    if (!globals.userInfo?.corpID) ToastUtils.show('请先登录后再进行此操作！');
    else if (source) this.createWxpayOrder(source);
  }

  createWxpayOrder(source: OrderSource): void {
    this.createOrder(source, (order) => void this.openWeChat(order));
  }

  createAlipayOrder(source: OrderSource): void {
    this.createOrder(source, (order) => void this.openAlipay(order));
  }

  /** One order at a time; a press while one is being made does nothing. */
  private createOrder(source: OrderSource, pay: (order: any) => void): void {
    if (this.enableSubmitBtn) this.askBeforeSecond(() => this.requestOrder(source, pay));
  }

  /** Nobody pays twice because no result has come, as for those who come back by the phone's list of apps. */
  private askBeforeSecond(goOn: () => void): void {
    const open = begunPayment.openSince();
    if (!open) {
      goOn();
      return;
    }
    const stay = () => (this.enableSubmitBtn = true);
    const accept = () => (open.state === 'paid' ? stay() : goOn());
    AlertUtils.alertWithMsg(RESULT_IS_OPEN, '继续支付', accept, '取消', stay);
  }

  /** It goes on only for the user who began it. */
  private requestOrder(source: OrderSource, pay: (order: any) => void): void {
    this.enableSubmitBtn = false;
    const number = ++this.orders;
    const buyer = globals.userInfo?.corpID;
    this.change({ busy: true });
    const answer = (next: () => void) => {
      if (this.isClosed || number !== this.orders) return;
      this.change(IDLE);
      if (buyer && buyer !== globals.userInfo?.corpID) this.enableSubmitBtn = true;
      else next();
    };
    // A visitor has logged in on the way.
    const done = (order: unknown) => answer(() => (buyer ? pay(order) : this.askBeforeSecond(() => pay(order))));
    const failed = (error?: string) => answer(() => this.refuse(error === '' ? '' : '创建订单失败！'));
    afterTransitions(() => source(this.screen.requests, done, failed));
  }

  private async openWeChat(order: WxPayOrder | null): Promise<void> {
    if (!order?.appid) {
      this.refuse('订单返回参数有误！');
      return;
    }
    const number = this.orders;
    const isOutdated = () => this.isClosed || number !== this.orders;
    const registered = await OnlinePay.registerWxApp(order.appid);
    if (isOutdated()) return;
    if (!registered) {
      this.refuse('微信支付注册失败！');
      return;
    }
    const begun = await this.begin();
    if (isOutdated()) {
      begunPayment.answer(begun, false);
      return;
    }
    stopWaiting();
    stopWaiting = OnlinePay.onWxPayResult((result) => this.toWXPayCallback(begun, result));
    OnlinePay.wxPay(order);
    setTimeout(() => {
      if (number === this.orders) this.enableSubmitBtn = true;
    }, OPENING_MS);
  }

  /** A payment that was cancelled or failed leaves everything as it was, to try again. */
  private toWXPayCallback(begun: BegunOrder, result?: WxPayResult | null): void {
    this.enableSubmitBtn = true;
    if (result) begunPayment.answer(begun, result.errCode === 0);
  }

  private async openAlipay(order: string): Promise<void> {
    const begun = await this.begin();
    const status = Number.parseInt(String(await OnlinePay.aliPay(order)), 10);
    this.enableSubmitBtn = true;
    if (ALIPAY_ENDED.includes(status)) begunPayment.answer(begun, status === ALIPAY_PAID);
  }

  private begin(): Promise<BegunOrder> {
    return begunPayment.begin(Boolean(this.after.makesMember), this.payFinish);
  }

  private refuse(reason: string): void {
    this.enableSubmitBtn = true;
    ToastUtils.show(reason);
  }

  private readonly payFinish = (orderedAt: number): void => {
    const { flags = [], makesMember, onPaid, confirm = 'processing' } = this.after;
    stopWaiting();
    // Whoever came back before the result may have begun another order.
    this.orders++;
    this.isPaid = true;
    this.change(IDLE);
    buying.notePayer();
    for (const flag of flags) globals[flag] = true;
    if (confirm !== 'none') ToastUtils.show('支付成功！');
    userChanges.notePurchase(orderedAt);
    if (makesMember && begunPayment.needsLogin()) renewUser();
    onPaid?.();
    if (confirm === 'processing') this.waitForWx();
    else this.finish();
  };

  private waitForWx(): void {
    this.change({ busy: true, text: '处理中' });
    setTimeout(() => {
      this.change(IDLE);
      this.finish();
    }, PROCESSING_MS);
  }

  private finish(): void {
    if (this.isClosed) return;
    const { navigation } = this.screen.props;
    if (!navigation.isFocused()) {
      // A push message has opened something over the screen.
      const stop = navigation.addListener('didFocus', () => {
        stop();
        this.finish();
      });
      return;
    }
    const { leave = () => navigation.goBack() } = this.after;
    leave();
  }

  private get isClosed(): boolean {
    return this.screen.requests.isClosed;
  }
}
