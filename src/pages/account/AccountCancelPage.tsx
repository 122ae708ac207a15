import { Keyboard, StyleSheet, View } from 'react-native';

import { CountedTextBox } from '@/components/form/CountedTextBox';
import { FormPage } from '@/components/form/FormPage';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { regMobile } from '@/services/values/texts';
import { settings } from '@/settings';
import type { ScreenProps } from '@/base/navigationTypes';

const LONGEST_REASON = 200;

/** Takes the application for the end of an account; the service calls back before it ends. */
export default class AccountCancelPage extends BasePage<ScreenProps, { reasonText: string }> {
  state = { reasonText: '' };

  private readonly submit = (): void => {
    Keyboard.dismiss();
    const { reasonText: reason } = this.state;
    if (!reason) {
      AlertUtils.alertWithMsg('注销原因不能为空');
      return;
    }
    const application = { reason, sms: this.getUser()?.username ?? '' };
    this.requests.submit(settings.cancelAccountAction, application, () =>
      AlertUtils.alertWithMsg('提交申请成功', '确定', () => this.goBack()),
    );
  };

  render() {
    return (
      <FormPage screen={this} bar={{ title: '账号注销' }} submitText="提交申请" onSubmit={this.submit}>
        <View style={styles.sign}>
          <Icon name="warning" size={64} color="#F2711C" strokeWidth={1.5} />
        </View>
        <Text style={styles.account}>{`账号：${regMobile(this.getUser()?.username ?? '')}`}</Text>
        <Text style={styles.warning}>注销后，您的账户数据将无法找回</Text>
        <Text style={styles.notice}>
          提交申请后，我们将在7个工作日内与您联系验证用户身份，注销成功后用户信息将被清空且无法找回
        </Text>
        <CountedTextBox
          placeholder="请填写注销原因"
          maxLength={LONGEST_REASON}
          value={this.state.reasonText}
          onChangeText={(reasonText) => this.setState({ reasonText })}
        />
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  sign: { marginTop: 32, alignItems: 'center' },
  account: { marginTop: 14, textAlign: 'center', fontSize: 16, color: '#333333' },
  warning: { marginTop: 14, textAlign: 'center', fontSize: 17, fontWeight: 'bold', color: '#202020' },
  notice: { marginTop: 10, marginBottom: 8, fontSize: 14, lineHeight: 21, color: '#8A8F99' },
});
