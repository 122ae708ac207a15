import { Keyboard } from 'react-native';

import { FormField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { BasePage } from '@/components/screen/BasePage';
import { type FaceOrder, FaceVerify } from '@/native/account/FaceVerify';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { UNKNOWN_ERROR } from '@/services/http/dataServer';
import { settings } from '@/settings';
import type { ScreenProps } from '@/base/navigationTypes';

/** What the verification service needs to know for a check. */
export type FaceReply = { faceId: string; orderNo: string; nonce: string; userId: string; sign: string };

type State = { name: string; card: string };

const MONTH_AND_DAY = '(?:0\\d|1[0-2])(?:[0-2]\\d|3[01])';
const CARD = new RegExp(`^[1-9]\\d{5}[1-9]\\d{3}${MONTH_AND_DAY}\\d{3}[\\dX]$|^[1-9]\\d{7}${MONTH_AND_DAY}\\d{3}$`);

/** The check has a page of its own. */
const UNCOVERED = { background: true };

const orderOf = (reply: FaceReply): FaceOrder => ({
  faceId: reply.faceId,
  agreementNo: reply.orderNo,
  openApiAppId: settings.faceVerifyAppId,
  openApiAppVersion: '1.0.0',
  openApiNonce: reply.nonce,
  openApiUserId: reply.userId,
  openApiSign: reply.sign,
});

/** Verifies by a look at the user's face that a name and an identity card are theirs. */
export default class RealNamePage extends BasePage<ScreenProps, State> {
  state: State = { name: '', card: '' };

  /** Another tap meanwhile starts no second check of the face. */
  private isChecking = false;

  private readonly submit = (): void => {
    const problem = this.problem();
    Keyboard.dismiss();
    if (problem) AlertUtils.alertWithMsg(problem);
    else this.verify();
  };

  private problem(): string | null {
    const { name, card } = this.state;
    if (!name && !card) return '请填写身份证号';
    if (!CARD.test(card)) return '请填写正确二代身份证号';
    return name ? null : '请填写姓名';
  }

  private verify(): void {
    if (this.isChecking) return;
    this.isChecking = true;
    const person = { name: this.state.name, idCardNumber: this.state.card };
    const end = () => {
      this.isChecking = false;
    };
    const finish = () =>
      this.requests.send('authentication/getResult.do', person, () => this.goBack(), UNCOVERED);
    const start = (reply: FaceReply | null) => {
      if (!reply?.faceId) {
        end();
        AlertUtils.alertWithMsg(UNKNOWN_ERROR);
        return;
      }
      FaceVerify.toFaceVerify(orderOf(reply), settings.faceVerifyConfig)
        .finally(end)
        .then(finish, (error) => AlertUtils.alertWithMsg(error?.message));
    };
    this.requests.send('authentication/sdkLoginPrepareResponse.do', person, start, {
      ...UNCOVERED,
      failed: end,
    });
  }

  render() {
    const { name, card } = this.state;
    return (
      <FormPage screen={this} bar={{ title: '实名认证' }} submitText="提交" onSubmit={this.submit}>
        <FormField
          label="姓名"
          placeholder="请填写真实姓名"
          maxLength={8}
          value={name}
          onChangeText={(text) => this.setState({ name: text })}
        />
        <FormField
          label="证件"
          placeholder="请填写正确二代身份证号"
          maxLength={18}
          value={card}
          onChangeText={(text) => this.setState({ card: text })}
        />
      </FormPage>
    );
  }
}
