import type { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';

type Options = {
  /** All that the user enters, and nothing that the screen fills in by itself. */
  entered(): unknown;
  text: string;
};

/** Those of the open forms. */
const ofOpenForms = new Set<LeaveQuestion>();

/** Whether the screen in front is a form that would lose entries if it closed without its user's wish. */
export const isFormBegun = (): boolean => [...ofOpenForms].some((question) => question.isInFront && question.hasChanges);

/** Asks before a form is left with entries that would be lost. */
export class LeaveQuestion {
  private atStart = '';

  constructor(
    private readonly screen: BasePage,
    private readonly options: Options,
  ) {}

  private get entered(): string {
    return JSON.stringify(this.options.entered());
  }

  get hasChanges(): boolean {
    return this.entered !== this.atStart;
  }

  get isInFront(): boolean {
    return this.screen.props.navigation.isFocused();
  }

  /** To be called when the form is first shown; returns what ends it. */
  start(): () => void {
    // A swipe would leave without a question.
    this.screen.props.navigation.setSwipeBack(false);
    this.atStart = this.entered;
    ofOpenForms.add(this);
    return () => ofOpenForms.delete(this);
  }

  /** For the back key: answers whether it had to ask. */
  readonly ask = (): boolean => {
    const { hasChanges } = this;
    if (hasChanges) AlertUtils.alertWithMsg(this.options.text, '确定', () => this.screen.goBack(), '取消');
    return hasChanges;
  };

  /** For the bar's back button. */
  readonly leave = (): void => {
    if (!this.ask()) this.screen.goBack();
  };
}
