import type { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';

type Options = {
  /** All that the user enters, and nothing that the screen fills in by itself. */
  entered(): unknown;
  text: string;
};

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

  /** To be called when the form is first shown. */
  start(): void {
    // A swipe would leave without a question.
    this.screen.props.navigation.setSwipeBack(false);
    this.atStart = this.entered;
  }

  /** For the back key: answers whether it had to ask. */
  readonly ask = (): boolean => {
    const hasChanges = this.entered !== this.atStart;
    if (hasChanges) AlertUtils.alertWithMsg(this.options.text, '确定', () => this.screen.goBack(), '取消');
    return hasChanges;
  };

  /** For the bar's back button. */
  readonly leave = (): void => {
    if (!this.ask()) this.screen.goBack();
  };
}
