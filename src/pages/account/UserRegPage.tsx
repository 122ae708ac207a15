/*
 * Registers a phone number with an SMS code. Number, code and agreement tick live in the state;
 * the code sender reads number and tick from there and has the page drawn again when it changes.
 * The main button and the code field's submission run the same checks, and input that passes is
 * posted together with the device's parameters. The reply ends in an alert whose handler leads
 * back.
 */
import { Keyboard, StyleSheet } from 'react-native';

import { PhoneField } from '@/components/form/FormField';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { isMobileNumber } from '@/services/values/checks';
import { __LOGIN_CODE_RELOAD_NOTIFICATION__, events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { isAgreed } from './agreement';
import { AccountForm } from './components/AccountForm';
import { SmsCodeField } from './components/SmsCodeField';
import { SHORTEST_CODE, SmsCodeSender } from './SmsCodeSender';

type State = { sms: string; code: string; isAgree: boolean };

/** Opens an account for a phone number; its owner logs in afterwards. */
export default class UserRegPage extends BasePage<ScreenProps, State> {
  private readonly inviteCode = '';

  state: State = { sms: '', code: '', isAgree: false };

  private readonly smsCode = new SmsCodeSender({
    purpose: 'registration',
    // Passed as functions, so the sender gets the number and the tick as they are when it asks,
    // not the empty ones from when the page was built.
    phone: () => this.state.sms,
    isAgree: () => this.state.isAgree,
    requests: this.requests,
    // The button text and the waiting flag belong to the sender, not to this state, so a change in
    // them needs a forced render.
    onChange: () => this.forceUpdate(),
  });

  protected screenDidMount(): void {
    this.own(this.smsCode.start());
  }

  private readonly register = (): void => {
    Keyboard.dismiss();
    const { sms, code, isAgree } = this.state;
    // The first check that fails is the one reported: an empty form asks for the number and says
    // nothing yet of the code. isAgreed() shows its own alert, so that branch just returns.
    if (!sms) AlertUtils.alertWithMsg('手机号码不能为空');
    else if (!isMobileNumber(sms)) AlertUtils.alertWithMsg('请输入正确的手机号码');
    else if (!isAgreed(isAgree)) return;
    else if (code.length < SHORTEST_CODE) AlertUtils.alertWithMsg('请输入验证码！');
    else void this.sendRegistration();
  };

  private async sendRegistration(): Promise<void> {
    // Taken before the wait below, so edits made meanwhile don't get into the request.
    const { sms, code } = this.state;
    const device = await HttpUtils.getSystemParams();
    // The page's own values are spread last and win over a device parameter of the same name.
    const fields = { ...device, sms, code, inviteCode: this.inviteCode };
    this.requests.submit('mobile/mobileRegister.do', fields, (text) =>
      AlertUtils.alertWithMsg(text || '注册成功', '确定', () => this.goBack()),
    );
  }

  private readonly toLogin = (): void => {
    events.emit(__LOGIN_CODE_RELOAD_NOTIFICATION__);
    this.goBack();
  };

  render() {
    const { sms, code, isAgree } = this.state;
    return (
      <AccountForm
        screen={this}
        bar={{ title: '注册' }}
        heading={<Text style={styles.greeting}>~欢迎新用户注册泽沃资讯</Text>}
        isAgree={isAgree}
        onAgree={() => this.setState({ isAgree: !isAgree })}
        submitText="注册"
        onSubmit={this.register}
        otherText="登录"
        onOther={this.toLogin}
        busyText="注册中"
      >
        <PhoneField
          placeholder="请输入您的手机号"
          value={sms}
          onChangeText={(text) => this.setState({ sms: text })}
        />
        <SmsCodeField
          placeholder="请输入您的验证码"
          value={code}
          sender={this.smsCode}
          onChangeText={(text) => this.setState({ code: text })}
          onSubmit={this.register}
        />
      </AccountForm>
    );
  }
}

const styles = StyleSheet.create({
  greeting: { marginTop: 24, marginBottom: 12, fontSize: 20, fontWeight: '600', color: '#202020' },
});
