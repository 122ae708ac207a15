import { Component } from 'react';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { leaveApp } from '@/native/input/backKey';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { navigate } from '@/services/links/navigation';
import { __TAB__MASTLAYER__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { PrivacyNoticeView } from './PrivacyNoticeView';

type Props = {
  navigation: ScreenNavigation;
  /** Whether the service wants users who refuse to leave. */
  endsApp(): boolean;
};

/** `isOnTop` is false while another screen covers the home tab. */
type State = { isOpen: boolean; isOnTop: boolean };

const SHADE = 0.3;
const FADE_MS = 300;

/** The question for the user's consent, over the home tab and the tab bar. */
export class PrivacyNotice extends Component<Props, State> {
  state: State = { isOpen: false, isOnTop: true };

  private isAnswered = true;
  private waiting: (() => void) | null = null;

  /** Asks unless the user has agreed; what a logout has forgotten counts as answered. */
  ask(): void {
    if (this.endIfAgreed()) return;
    this.isAnswered = false;
    this.setState({ isOpen: true });
  }

  setOnTop(isOnTop: boolean): void {
    this.setState({ isOnTop });
    if (isOnTop) this.endIfAgreed();
  }

  /** A login on another screen brings the consent as well. */
  private endIfAgreed(): boolean {
    const { userPrivacyAgree } = globals;
    if (userPrivacyAgree === undefined || userPrivacyAgree === false) return false;
    this.setState({ isOpen: false });
    this.settle();
    return true;
  }

  private settle(): void {
    this.isAnswered = true;
    this.waiting?.();
    this.waiting = null;
  }

  /** Runs the action once nothing is left to be answered. */
  afterAnswer(action: () => void): void {
    if (this.isAnswered) action();
    else this.waiting = action;
  }

  componentDidUpdate(_props: Props, before: State): void {
    const show = this.isShown(this.state);
    if (show === this.isShown(before)) return;
    const style = { backgroundColor: 'black', opacity: SHADE };
    events.emit(__TAB__MASTLAYER__, { show, style, fade: FADE_MS });
  }

  componentWillUnmount(): void {
    if (this.isShown(this.state)) events.emit(__TAB__MASTLAYER__, { show: false });
  }

  private isShown({ isOpen, isOnTop }: State): boolean {
    return isOpen && isOnTop;
  }

  private answer(agree: boolean): void {
    ModulesUtils.saveUserPrivacyConfirmData(agree);
    if (agree || !globals.__IS_ANDROID__ || !this.props.endsApp()) {
      this.settle();
      return;
    }
    leaveApp();
    // The system only sends the app to the background, so the question awaits who comes back.
    this.ask();
  }

  render() {
    return (
      <ModalBox
        open={this.isShown(this.state)}
        closedBy={[]}
        position="center"
        width={globals.__ScreenWidth__ - 60}
        backdropOpacity={SHADE}
        duration={FADE_MS}
        style={{ borderRadius: 8 }}
      >
        <PrivacyNoticeView
          hideOverlayAction={() => this.setState({ isOpen: false })}
          okBtnAction={() => this.answer(true)}
          noBtnAction={() => this.answer(false)}
          linkAction={(url) => navigate(this.props.navigation, 'QuanPage', { url })}
        />
      </ModalBox>
    );
  }
}
