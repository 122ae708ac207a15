import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { events } from '@/base/events';

import { isAgreed } from './agreement';

export const SHORTEST_CODE = 6;

const WAIT_S = 60;

/** The slide puzzle tells by the number who asked for it, and each learns of its end by an event of its own. */
const PUZZLES = {
  login: { notNum: 1, passed: 'codeVerification' },
  registration: { notNum: 2, passed: 'codeVerification2' },
} as const;

type Form = {
  purpose: keyof typeof PUZZLES;
  phone(): string;
  isAgree(): boolean;
  requests: ScreenRequests;
  /** Called when the countdown has moved. */
  onChange(): void;
};

/** Sends SMS codes for a form: first the slide puzzle, then the code, then a minute's wait for another. */
export class SmsCodeSender {
  private secondsLeft = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly form: Form) {}

  get isTimerStarted(): boolean {
    return this.secondsLeft > 0;
  }

  get verificationCodeText(): string {
    return this.isTimerStarted ? `重新获取 ${this.secondsLeft}S` : '获取验证码';
  }

  /** Listens for solved puzzles; the answer ends that and the countdown. */
  start(): () => void {
    const stopListening = events.on(PUZZLES[this.form.purpose].passed, this.send);
    return () => {
      stopListening();
      clearInterval(this.timer);
    };
  }

  /** What a tap on the code button does. */
  readonly ask = (): void => {
    const { purpose, phone, isAgree } = this.form;
    if (!isAgreed(isAgree())) return;
    if (!phone()) AlertUtils.alertWithMsg('请输入您的手机号码');
    else if (!this.isTimerStarted) events.emit('SlideVerify', { notNum: PUZZLES[purpose].notNum });
  };

  private readonly send = ({ verifyToken }: { verifyToken: string }): void => {
    const fields = { sms: this.form.phone(), verifyToken };
    this.form.requests.send('mobile/sendValidateCode.do', fields, () => {
      AlertUtils.alertWithMsg('验证码已发送到您的手机,请注意查收');
      this.startTimer();
    });
  };

  private startTimer(): void {
    if (this.isTimerStarted) return;
    this.secondsLeft = WAIT_S;
    this.timer = setInterval(() => {
      this.secondsLeft--;
      if (!this.isTimerStarted) clearInterval(this.timer);
      this.form.onChange();
    }, 1000);
    this.form.onChange();
  }
}
