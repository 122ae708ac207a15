import { Keyboard, type TextInputProps } from 'react-native';

import { FormField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ScreenProps } from '@/base/navigationTypes';

type State = { oldPwdText: string; newPwdText: string };

const HIDDEN: TextInputProps = { secureTextEntry: true, autoCapitalize: 'none' };

/** Changes the password of the logged-in user. */
export default class UserChangePwdPage extends BasePage<ScreenProps, State> {
  state: State = { oldPwdText: '', newPwdText: '' };

  private readonly submit = (): void => {
    Keyboard.dismiss();
    const { oldPwdText: oldPass, newPwdText: newPass } = this.state;
    if (!oldPass || !newPass) {
      AlertUtils.alertWithMsg('密码不能为空');
    } else if (oldPass === newPass) {
      AlertUtils.alertWithMsg('新密码不能和原密码相同');
    } else {
      this.requests.submit('mobile/updatePassword.do', { oldPass, newPass }, (text) =>
        AlertUtils.alertWithMsg(text || '修改成功', '确定', () => this.goBack()),
      );
    }
  };

  render() {
    const { oldPwdText, newPwdText } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: '修改密码' }}
        busyText="请稍后"
        submitText="提交"
        onSubmit={this.submit}
      >
        <FormField
          {...HIDDEN}
          label="原密码:"
          placeholder="请输入原密码"
          autoComplete="current-password"
          value={oldPwdText}
          onChangeText={(text) => this.setState({ oldPwdText: text })}
        />
        <FormField
          {...HIDDEN}
          label="新密码:"
          placeholder="请输入6位以上新密码"
          autoComplete="new-password"
          value={newPwdText}
          onChangeText={(text) => this.setState({ newPwdText: text })}
        />
      </FormPage>
    );
  }
}
