import { Observed } from '@/services/state/Observed';
import { globals } from '@/base/globals';

type State = {
  isAgree: boolean;
  /** What the user wanted to do before the agreement was ticked; the question for it shows meanwhile. */
  next: (() => void) | null;
};

/** Whether the user of a purchase screen has agreed to the membership's terms. Android asks; iOS doesn't. */
export class MembershipAgreement extends Observed<State> {
  readonly isAsked = globals.__IS_ANDROID__;

  constructor() {
    super({ isAgree: false, next: null });
  }

  /** Goes on at once with the agreement, otherwise as soon as the user gives it. */
  whenAgreed(next: () => void): void {
    if (!this.isAsked || this.state.isAgree) next();
    else this.change({ next });
  }

  readonly toggle = (): void => this.change({ isAgree: !this.state.isAgree });

  readonly close = (): void => this.change({ next: null });

  readonly accept = (): void => {
    const { next } = this.state;
    this.change({ isAgree: true, next: null });
    next?.();
  };
}
