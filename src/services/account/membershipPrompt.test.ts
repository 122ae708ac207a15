import type { ScreenNavigation } from '@/base/navigationTypes';

import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { offerMembership } from './membershipPrompt';

const push = jest.fn();
const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
beforeEach(() => HttpUtils.setNavigation({ push } as unknown as ScreenNavigation));

test('leads to the purchase of what was asked for', () => {
  offerMembership({ data: { guessVid: { id: 21 } } });
  const [text, accept, onAccept, decline] = alert.mock.calls[0];
  expect([text, accept, decline]).toEqual([
    '您的试用期已过，加入泽沃尊贵会员，随时随地看数据。',
    '立即购买',
    '下次再说',
  ]);
  expect(push).not.toHaveBeenCalled();
  onAccept!();
  expect(push).toHaveBeenCalledWith('PurchasePage', {
    transition: 'forHorizontal',
    data: { guessVid: { id: 21 } },
  });
});

test('the buttons can change places, words and what they do', () => {
  const onAccept = jest.fn();
  offerMembership({ reason: 'membersOnly', accept: '立即购买', declineFirst: true, onAccept });
  const text = '本功能仅供正式会员使用！是否升级正式会员？';
  expect(alert).toHaveBeenCalledWith(text, '取消', null, '立即购买', onAccept);
});
