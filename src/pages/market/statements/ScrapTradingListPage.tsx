/*
 * Decides between two views by isBind: null draws neither, false the form that binds a phone
 * number, true the list of statements. The first answer comes from getCorpConfig, and a successful
 * doBind turns the form into the list. In the form, sendVerificationCode asks for a text message
 * and then starts a countdown that blocks another request until it reaches zero. A change of user
 * begins again at null.
 */
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { getParams } from '@/services/links/navigation';
import { isObject } from '@/services/values/checks';
import { settings } from '@/settings';
import type { ScreenProps } from '@/base/navigationTypes';

import { BindingForm, CODE_LENGTH, PHONE_LENGTH } from './components/BindingForm';
import { StatementList } from './components/StatementList';

const WAIT_S = 6;

type State = {
  /** Nothing until the server has told. */
  isBind: boolean | null;
  sms: string;
  code: string;
  /** Until another code can be sent. */
  secondsLeft: number;
  loadingText?: string;
};

/** The statements of a driver's deliveries. First the driver proves to own the number that the yards know. */
export default class ScrapTradingListPage extends BasePage<ScreenProps, State> {
  state: State = { isBind: null, sms: this.getUser()?.username ?? '', code: '', secondsLeft: 0 };

  private readonly title: string = getParams(this).title ?? '我的结算单';
  /**
   * Does nothing until a countdown has started, so startTimer can call it without a check.
   */
  private endTimer = () => {};

  protected screenDidMount(): void {
    this.getCorpConfig();
  }

  /** Each account has a number of its own. */
  protected userDidChange(shown: () => void): void {
    // Back to null hides the list and the form of the previous user until the new answer arrives.
    // A code typed for the old number is dropped too, and the number becomes the new username, or
    // stays as typed if there is none.
    if (!this.userWatch.isForSameUser()) {
      const sms = this.getUser()?.username ?? this.state.sms;
      this.setState({ isBind: null, sms, code: '', loadingText: undefined });
    }
    this.getCorpConfig(shown);
  }

  private getCorpConfig(shown?: () => void): void {
    // An object counts as bound; any other reply that gets here, such as null, leads to the form.
    this.requests.load('corp/getCorpConfig.do', null, (config) => this.setState({ isBind: isObject(config) }, shown));
  }

  private readonly sendVerificationCode = (): void => {
    const { sms, secondsLeft } = this.state;
    if (sms.length < PHONE_LENGTH) {
      AlertUtils.alertWithMsg('请输入手机号码');
      return;
    }
    // A tap during the countdown is ignored without a message.
    if (secondsLeft > 0) return;
    this.setState({ loadingText: '请稍后...' });
    this.requests.send('corp/sendValidateCode.do', { sms }, () => {
      AlertUtils.alertWithMsg('验证码已发送到您的手机,请注意查收');
      this.startTimer();
    });
  };

  private startTimer(): void {
    // Ends a countdown that may still run; two at once would take off two seconds per second.
    this.endTimer();
    this.setState({ secondsLeft: WAIT_S });
    this.endTimer = this.every(1000, () => {
      // From 6 the ticks write 5, 4, 3, 2, 1 and 0. The tick that reaches 0 ends the timer and
      // still writes the 0, which lets sendVerificationCode through again.
      const secondsLeft = this.state.secondsLeft - 1;
      if (secondsLeft === 0) this.endTimer();
      this.setState({ secondsLeft });
    });
  }

  private readonly doBind = (): void => {
    Keyboard.dismiss();
    const { sms, code } = this.state;
    // A number or code that is too short ends here silently, before any request is sent.
    if (sms.length < PHONE_LENGTH || code.length < CODE_LENGTH) return;
    this.setState({ loadingText: '绑定中' });
    // The list appears straight from this callback, without asking getCorpConfig again.
    this.requests.send('corp/saveOrUpdateCorpConfig.do', { sms, code }, () => this.setState({ isBind: true }));
  };

  render(): ReactNode {
    const { isBind, sms, code, secondsLeft, loadingText } = this.state;
    return (
      <ScreenFrame
        screen={this}
        loadingText={loadingText}
        bar={{
          title: this.title,
          rightItemTitle: '客服',
          rightItemFunc: () => AuctionUtils.callPhone('结算单相关问题请致电客服', settings.settlementContact),
        }}
      >
        {isBind === true && (
          <StatementList
            requests={this.requests}
            onOpen={({ id }) => this.navigateWithHorizontal('ScrapTradingDetailPage', { id })}
          />
        )}
        {isBind === false && (
          <BindingForm
            sms={sms}
            code={code}
            secondsLeft={secondsLeft}
            onChangeSms={(text) => this.setState({ sms: text })}
            onChangeCode={(text) => this.setState({ code: text })}
            onSend={this.sendVerificationCode}
            onBind={this.doBind}
          />
        )}
      </ScreenFrame>
    );
  }
}
