import { Keyboard, StyleSheet } from 'react-native';

import { PhoneField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { isMobileNumber } from '@/services/values/checks';
import type { ScreenProps } from '@/base/navigationTypes';

/** Has a new password sent to a registered number. */
export default class UserForgetPage extends BasePage<ScreenProps, { sms: string }> {
  state = { sms: '' };

  private readonly submit = (): void => {
    Keyboard.dismiss();
    const { sms } = this.state;
    if (!sms) AlertUtils.alertWithMsg('手机号码不能为空');
    else if (!isMobileNumber(sms)) AlertUtils.alertWithMsg('请输入正确的手机号码');
    else void this.requestPassword(sms);
  };

  private async requestPassword(sms: string): Promise<void> {
    const device = await this.requests.during(HttpUtils.getSystemParams());
    this.requests.submit('mobile/getPassword.do', { ...device, sms }, (text) =>
      AlertUtils.alertWithMsg(text || '操作成功', '确定', () => this.goBack()),
    );
  }

  render() {
    return (
      <FormPage
        screen={this}
        bar={{ title: '忘记密码' }}
        busyText="请稍后"
        submitText="找回密码"
        onSubmit={this.submit}
      >
        <PhoneField
          placeholder="请输入您注册时的手机号码"
          value={this.state.sms}
          onChangeText={(sms) => this.setState({ sms })}
        />
        <Text style={styles.hint}>
          点击找回密码,新密码将通过短信形式发送到注册该账号的手机上,请注意查收。
        </Text>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ hint: { marginTop: 14, fontSize: 14, lineHeight: 21, color: '#8A8F99' } });
