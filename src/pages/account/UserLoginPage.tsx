import { Image, Keyboard, StyleSheet } from 'react-native';

import logo from '@imgs/app/logo.png';
import { FormField, PhoneField } from '@/components/form/FormField';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { AuthSms, type ReceivedToken } from '@/native/account/AuthSms';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ResultCode } from '@/services/http/dataServer';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ServerCallback } from '@/services/http/post';
import { beginLoginVisit, closeLogin, endLoginVisit, type LoginWish, serveOpenLogin } from '@/services/http/loginPage';
import type { LoginResult } from '@/services/http/quickLogin';
import { renewUser } from '@/services/http/session';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { getParams } from '@/services/links/navigation';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { __LOGIN_CODE_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { isAgreed } from './agreement';
import { AccountForm } from './components/AccountForm';
import { SmsCodeField } from './components/SmsCodeField';
import { enterAccount } from './enterAccount';
import { SHORTEST_CODE, SmsCodeSender } from './SmsCodeSender';

const PHONE_LENGTH = 11;
const OPERATOR_TIMEOUT_MS = 5000;

/** The requests to log in so far, on all login pages, and the last of them that has succeeded. */
let sent = 0;
let succeeded = 0;

type State = {
  usernameText: string;
  passwordText: string;
  code: string;
  hasCode: boolean;
  isAgree: boolean;
  enableSubmitBtn: boolean;
  loadingText: string | null;
};

/** Logs a user in, by password, by SMS code or with the phone's own number. */
export default class UserLoginPage extends BasePage<ScreenProps, State> {
  private readonly params: LoginWish = getParams(this);
  private loggedIn = false;
  private request = 0;

  state: State = {
    usernameText: '',
    passwordText: '',
    code: '',
    hasCode: this.params.code === ResultCode.signedInElsewhere,
    isAgree: false,
    enableSubmitBtn: true,
    loadingText: null,
  };

  private readonly smsCode = new SmsCodeSender({
    purpose: 'login',
    phone: () => this.state.usernameText,
    isAgree: () => this.state.isAgree,
    requests: this.requests,
    onChange: () => this.forceUpdate(),
  });

  protected screenDidMount(): void {
    beginLoginVisit(this.props.navigation.state.key);
    this.props.navigation.setSwipeBack(false);
    this.own(this.smsCode.start());
    this.own(events.on(__LOGIN_CODE_RELOAD_NOTIFICATION__, () => this.setState({ hasCode: true })));
    this.own(AuthSms.onToken(this.receiveToken));
    if (!globals.__IS_HUAWEI__) afterTransitions(this.askOperator);
  }

  protected componentWillBlur(): void {
    Keyboard.dismiss();
  }

  protected screenWillUnmount(): void {
    endLoginVisit(this.props.navigation.state.key, this.params, this.loggedIn);
  }

  private readonly askOperator = (): void => {
    if (this.requests.isClosed) return;
    if (globals.__IS_ANDROID__) AuthSms.quitAuthActivity();
    this.setState({ loadingText: '预查询...' });
    AuthSms.getLoginToken(
      OPERATOR_TIMEOUT_MS,
      `${settings.webHost}/data2/agreement.jsp?source=pelko`,
      `${settings.webHost}/data2/privacy2.html?source=pelko`,
    );
  };

  private readonly receiveToken = (token: ReceivedToken): void => {
    this.setState({ loadingText: null });
    if (token === 'goBack') closeLogin();
    else if (token) void this.logInWithToken(token);
  };

  private async logInWithToken(accessToken: string): Promise<void> {
    // The operator's page asked for the consent; it holds until the app ends.
    globals.userPrivacyAgree = true;
    if (!globals.__IS_ANDROID__) AuthSms.showLoading('登录中...');
    await this.requestLogin('mobile/quickLogin.do', { accessToken }, (result, error) => {
      if (!globals.__IS_ANDROID__) AuthSms.hideLoading();
      if (error === null) {
        void this.complete(result, result?.sms, AuthSms.quitAuthActivity);
      } else if (error === ResultCode.signedInElsewhere) {
        this.changeMode(true);
        AuthSms.quitAuthActivity();
      } else {
        this.fail(result, error);
      }
    });
  }

  private readonly logIn = (): void => {
    const problem = this.problem();
    if (problem) {
      AlertUtils.alertWithMsg(problem);
    } else if (isAgreed(this.state.isAgree)) {
      Keyboard.dismiss();
      ModulesUtils.saveUserPrivacyConfirmData(true, this.sendLogin);
    }
  };

  /** What keeps the form from being sent. */
  private problem(): string | null {
    const { usernameText, passwordText, code, hasCode } = this.state;
    if (usernameText.length < PHONE_LENGTH) return `请输入您的${hasCode ? '手机号' : '账号'}！`;
    if (hasCode) return code.length < SHORTEST_CODE ? '请输入验证码！' : null;
    return passwordText ? null : '请输入您的密码！';
  }

  private readonly sendLogin = (): void => {
    const { usernameText: sms, passwordText: password, code, hasCode } = this.state;
    this.setState({ enableSubmitBtn: false });
    const secret = hasCode ? { code } : { password };
    void this.requestLogin('mobile/login.do', { sms, ...secret }, (result, error) => {
      this.setState({ enableSubmitBtn: true });
      if (error === null) void this.complete(result, sms);
      else if (error === ResultCode.signedInElsewhere) this.offerCode();
      else this.fail(result, error);
    });
  };

  private async requestLogin(action: string, fields: object, done: ServerCallback): Promise<void> {
    this.request = ++sent;
    const device = await HttpUtils.getSystemParams();
    await HttpUtils.post(action, { ...device, ...fields }, done, { isFromLoginPage: true });
  }

  /** The server has logged the user in, even when the page was left meanwhile. */
  private async complete(
    answer: LoginResult | null,
    phone?: string | null,
    onClose?: () => void,
  ): Promise<void> {
    if (this.loggedIn) return;
    if (this.request < succeeded) {
      // Someone has logged in since on another login page; the server is told that it is still that user.
      renewUser();
      return;
    }
    if (!answer?.corpID || !phone) {
      AlertUtils.alertWithMsg('登录失败');
      return;
    }
    this.loggedIn = true;
    succeeded = this.request;
    await enterAccount(answer, phone, Boolean(this.params.isFromModule0));
    if (this.requests.isClosed && !serveOpenLogin()) return;
    closeLogin();
    onClose?.();
    if (answer.mobileVarietyPop) this.navigateWithVertical('InterestedPage');
  }

  private offerCode(): void {
    if (this.requests.isClosed) return;
    AlertUtils.alertWithMsg(
      '该账号已在其他设备登录，如需继续登录请点击下方通过获取验证码进行登录',
      '验证码登录',
      () => this.changeMode(true),
    );
  }

  private fail(message: string | null, error: unknown): void {
    if (this.requests.isClosed) return;
    if (error === ResultCode.locked) {
      AlertUtils.lockAccount(message);
      this.setState({ hasCode: false });
    } else {
      tellConnectionLost(error);
    }
  }

  private changeMode(hasCode: boolean): void {
    this.setState({ hasCode, passwordText: '', code: '' });
  }

  render() {
    const { usernameText, hasCode, isAgree, enableSubmitBtn, loadingText } = this.state;
    return (
      <AccountForm
        screen={this}
        bar={{
          leftItemFunc: () => this.goBack(),
          rightItemTitle: '注册',
          rightItemFunc: () => this.navigateWithHorizontal('UserRegPage'),
        }}
        heading={<Heading />}
        isAgree={isAgree}
        onAgree={() => this.setState({ isAgree: !isAgree })}
        submitText={hasCode ? '登录/注册' : '登录'}
        submitEnabled={enableSubmitBtn}
        onSubmit={this.logIn}
        otherText={hasCode ? '账号密码' : '验证码登录'}
        onOther={() => this.changeMode(!hasCode)}
        busyText="请稍后..."
        loadingText={loadingText}
      >
        <PhoneField
          placeholder="请输入您的账号"
          value={usernameText}
          onChangeText={(text) => this.setState({ usernameText: text })}
        />
        {hasCode ? this.createCodeField() : this.createPasswordField()}
      </AccountForm>
    );
  }

  private createCodeField() {
    return (
      <SmsCodeField
        key="code"
        placeholder="请输入验证码"
        value={this.state.code}
        sender={this.smsCode}
        waitingColor="#333333"
        onChangeText={(code) => this.setState({ code })}
        onSubmit={this.logIn}
      />
    );
  }

  private createPasswordField() {
    return (
      <FormField
        key="password"
        placeholder="请输入您的密码"
        value={this.state.passwordText}
        secureTextEntry
        autoComplete="current-password"
        autoCapitalize="none"
        returnKeyType="done"
        onChangeText={(passwordText) => this.setState({ passwordText })}
        onSubmitEditing={this.logIn}
      />
    );
  }
}

function Heading() {
  return (
    <>
      <Image source={logo} style={styles.logo} />
      <Text style={styles.name}>{globals.__SYS_APP_NAME__}</Text>
      <Text style={styles.greeting}>~欢迎使用泽沃资讯</Text>
    </>
  );
}

const styles = StyleSheet.create({
  logo: { width: 70, height: 70, marginTop: 20, alignSelf: 'center', borderRadius: 16 },
  name: { marginTop: 12, textAlign: 'center', fontSize: 20, fontWeight: '600', color: '#202020' },
  greeting: { marginTop: 6, marginBottom: 18, textAlign: 'center', fontSize: 14, color: '#8A8F99' },
});
