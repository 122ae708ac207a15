import type { Evaluation } from '../../src/pages/account/AppraisePage';
import type { Interest } from '../../src/pages/account/InterestedPage';
import type { FaceReply } from '../../src/pages/account/RealNamePage';
import { accountOf, findAccount } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { changePassword, checkPassword } from '../users/passwords';
import { finishFaceCheck, prepareFaceCheck } from '../users/realNames';
import { isMember } from '../memberships/rights';
import { sendSmsCode } from '../users/smsCodes';

const INTERESTS: Interest[] = ['废钢', '不锈钢', '废铜', '废铝', '铁合金', '铁矿石', '生铁', '煤焦', '废纸', '特钢', '稀贵金属', '二手设备'].map(
  (name, index) => ({ id: index + 1, name }),
);

const SHORTEST_PASSWORD = 6;

/** What users told the service about themselves and about it, by account. */
const interests = new Map<number, string>();
const evaluations = new Map<number, Evaluation>();
const cancellations = new Map<number, string>();

export const accountActions: Actions = {
  'mobile/getPassword.do': ({ sms }) => {
    const account = findAccount(sms);
    if (!account) throw new Failure('该手机号码未注册');
    changePassword(account, sendSmsCode(account.sms));
    return '';
  },

  'mobile/updatePassword.do': loggedIn(({ oldPass, newPass }, session) => {
    const account = accountOf(session)!;
    if (!checkPassword(account, oldPass)) throw new Failure('原密码错误');
    if (String(newPass ?? '').length < SHORTEST_PASSWORD) throw new Failure('新密码不能少于6位');
    changePassword(account, String(newPass));
    return '';
  }),

  'mobile/cancelAccount.do': loggedIn(({ reason }, session) => {
    const { id } = accountOf(session)!;
    if (!reason) throw new Failure('注销原因不能为空');
    if (cancellations.has(id)) throw new Failure('您的注销申请正在处理中，请耐心等待');
    cancellations.set(id, String(reason));
    return true;
  }),

  'mobile/getMobileChoice.do': () => INTERESTS,

  'mobile/mobileVarietyChoice.do': loggedIn(({ mobileVarietyNewIds }, session) => {
    interests.set(session.accountId!, String(mobileVarietyNewIds ?? ''));
    return true;
  }),

  'authentication/sdkLoginPrepareResponse.do': loggedIn(
    (person, session): FaceReply => prepareFaceCheck(accountOf(session)!, person),
  ),

  'authentication/getResult.do': loggedIn((person, session) => {
    finishFaceCheck(accountOf(session)!, person);
    return true;
  }),

  /** Members evaluate the service once. */
  'index/giveService.do': loggedIn((_body, session) => ({
    isEvaluate: isMember(accountOf(session)) && !evaluations.has(session.accountId!),
  })),

  'corp/corpAssess.do': loggedIn((evaluation: Evaluation, session) => {
    if (!isMember(accountOf(session))) throw new Failure('对不起，此功能只向泽沃正式会员开放');
    evaluations.set(session.accountId!, evaluation);
    return true;
  }),
};
