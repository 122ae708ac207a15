/*
 * Loads one action's reply into state, on mounting and in userDidChange, for subclasses that name
 * the action and render. Any field may be missing: state starts as {} and a null reply turns it
 * into {} again.
 */
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';
import { BasePage } from '@/components/screen/BasePage';

type State<Reply> = { reply: Partial<Reply> };

/** A screen about the user's invitations: it shows what one action tells of them. */
export class InvitationScreen<Reply extends object> extends BasePage<ScreenProps, State<Reply>> {
  state: State<Reply> = { reply: {} };

  constructor(
    props: ScreenProps,
    private readonly action: string,
  ) {
    super(props);
  }

  protected screenDidMount(): void {
    // Rendering may read the width from globals, which is not state, so the redraw has to be
    // forced.
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    this.getData();
  }

  protected userDidChange(shown: () => void): void {
    this.getData(shown);
  }

  private getData(shown?: () => void): void {
    // shown is setState's callback, so it runs once the new reply has been rendered, not when the
    // request starts.
    const show = (reply: Reply | null) => this.setState({ reply: reply ?? {} }, shown);
    this.requests.load<Reply | null>(this.action, null, show);
  }
}
