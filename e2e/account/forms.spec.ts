import { expect, test } from '../app';
import { button, confirm } from '../controls';

test('a password is changed only when the server says so', async ({ app, page }) => {
  await app.open();
  const { sms, password } = await app.logIn();
  await app.show('UserChangePwdPage');
  const [old, next] = [page.getByPlaceholder('请输入原密码'), page.getByPlaceholder('请输入6位以上新密码')];
  await button(page, '提交').click();
  await confirm(page, '密码不能为空');
  // As fingers do it: the keyboard must stay after the tap.
  await old.click();
  await page.keyboard.type('wrong');
  await expect(old).toHaveValue('wrong');
  await next.fill('wrong');
  await button(page, '提交').click();
  await confirm(page, '新密码不能和原密码相同');
  await next.fill('brandnew1');
  await button(page, '提交').click();
  await confirm(page, '原密码错误');
  await expect(next).toHaveValue('brandnew1');
  await old.fill(password);
  await button(page, '提交').click();
  await confirm(page, '修改成功');
  await app.screen('HomePage');
  expect(await app.post('mobile/login.do', { sms, password: 'brandnew1' })).toMatchObject({ error: null });
});

test('a forgotten password is replaced by one that comes by SMS', async ({ app, page }) => {
  await app.open();
  const { sms } = await app.logIn();
  await app.show('UserForgetPage');
  const phone = page.getByPlaceholder('请输入您注册时的手机号码');
  for (const [number, problem] of [
    ['', '手机号码不能为空'],
    ['23800000001', '请输入正确的手机号码'],
    ['19900000000', '该手机号码未注册'],
  ]) {
    await phone.fill(number);
    await button(page, '找回密码').click();
    await confirm(page, problem);
  }
  await phone.fill(sms);
  await button(page, '找回密码').click();
  await confirm(page, '操作成功');
  const sent: { sms: string; code: string }[] = await (await page.request.get('/__dev/sms')).json();
  const password = sent.find((message) => message.sms === sms)!.code;
  expect(await app.post('mobile/login.do', { sms, password })).toMatchObject({ error: null });
});

test('the application for the end of an account reaches the server', async ({ app, page }) => {
  await app.open();
  const { sms } = await app.logIn();
  await app.show('AccountCancelPage');
  await expect(page.getByText(`账号：${sms.slice(0, 3)}****${sms.slice(7)}`)).toBeVisible();
  await button(page, '提交申请').click();
  await confirm(page, '注销原因不能为空');
  const reason = page.getByPlaceholder('请填写注销原因');
  await reason.fill('多'.repeat(201));
  await expect(page.getByText('200/200')).toBeVisible();
  await app.nextAnswer('mobile/cancelAccount.do', { code: 500, message: '服务器繁忙' });
  await button(page, '提交申请').click();
  await confirm(page, '服务器繁忙');
  await expect(reason).toHaveValue('多'.repeat(200));
  const sent = page.waitForRequest('**/mobile/cancelAccount.do');
  await button(page, '提交申请').click();
  expect((await sent).postDataJSON()).toEqual({ reason: '多'.repeat(200), sms });
  await confirm(page, '提交申请成功');
  await app.screen('HomePage');
});

test('interests go out in the order in which they were chosen', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  const choice = ['废钢', '不锈钢', '废铜', '废铝'].map((name, index) => ({ id: index + 1, name }));
  await app.nextAnswer('mobile/getMobileChoice.do', {
    body: { ok: true, code: 0, message: '', returnValue: [null, { id: 9, name: {} }, ...choice] },
  });
  await app.show('InterestedPage');
  for (const name of ['废铝', '废钢', '废铜', '废钢', '不锈钢']) await page.getByRole('checkbox', { name, exact: true }).click();
  const sent = page.waitForRequest('**/mobile/mobileVarietyChoice.do');
  await button(page, '提交').click();
  expect((await sent).postDataJSON()).toEqual({ mobileVarietyNewIds: '4,3,2' });
  await expect(page.getByText('提交成功!')).toBeVisible();
  await app.screen('HomePage');
});

test('a name is verified by a look at the face', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  await app.show('RealNamePage');
  const [name, card] = [page.getByPlaceholder('请填写真实姓名'), page.getByPlaceholder('请填写正确二代身份证号')];
  for (const [person, number, problem] of [
    ['', '', '请填写身份证号'],
    ['陈国强', '', '请填写正确二代身份证号'],
    ['陈国强', '32028119750314001x', '请填写正确二代身份证号'],
    ['', '32028119750314001X', '请填写姓名'],
  ]) {
    await name.fill(person);
    await card.fill(number);
    await button(page, '提交').click();
    await confirm(page, problem);
  }
  await name.fill('陈国强');
  await button(page, '提交').click();
  await app.screen('HomePage');
  const [order] = (await app.nativeCalls()).find(({ operation }) => operation === 'toFaceVerify')!.args;
  expect(order).toMatchObject({ faceId: expect.any(String), openApiAppId: expect.stringMatching(/^\w{8}$/) });
});

test('a check of the face that could not be prepared can be tried again; a second tap starts no other', async ({
  app,
  page,
}) => {
  await app.open();
  await app.logIn();
  await app.show('RealNamePage');
  await page.getByPlaceholder('请填写真实姓名').fill('陈国强');
  await page.getByPlaceholder('请填写正确二代身份证号').fill('32028119750314001X');
  const prepare = 'authentication/sdkLoginPrepareResponse.do';
  await app.nextAnswer(prepare, { body: { ok: true, code: 0, message: '', returnValue: null } });
  await button(page, '提交').click();
  await confirm(page, '未知错误');

  let orders = 0;
  page.on('request', (request) => {
    if (request.url().endsWith(prepare)) orders++;
  });
  const letGo = await app.holdBack(prepare);
  await button(page, '提交').click();
  await button(page, '提交').click();
  letGo();
  await app.screen('HomePage');
  expect(orders).toBe(1);
  expect(await app.callsOf('toFaceVerify')).toHaveLength(1);
});

test('members evaluate the service once', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  await app.show('AppraisePage');
  await page.getByRole('radio', { name: '满意', exact: true }).click();
  await button(page, '服务态度4星').click();
  await button(page, '软件操作体验2星').click();
  await expect(page.getByText('非常好')).toBeVisible();
  const sent = page.waitForRequest('**/corp/corpAssess.do');
  await button(page, '提交评价').click();
  expect((await sent).postDataJSON()).toEqual({
    satisfied: true,
    contentAssess: 5,
    operateAssess: 2,
    serviceAssess: 4,
    majorAssess: null,
    propose: '',
  });
  await confirm(page, '您的评价已提交!');
  const again = await app.show('AppraisePage');
  await expect(again.getByText('暂无可评价的订单哦！')).toBeVisible();
  await expect(again.getByText('提交评价')).toHaveCount(0);
});

test('letters to the general manager are sent, read and answered', async ({ app, page }) => {
  await app.open();
  const { sms } = await app.logIn('author');
  await app.show('SendMailPage');
  const letter = page.getByPlaceholder('欢迎吐槽，必有回响');
  const phone = page.getByPlaceholder('请输入手机号');
  await expect(phone).toHaveValue(sms);
  await button(page, '我要留言').click();
  await confirm(page, '请输入留言内容');
  await letter.fill('希望增加夜间报价');
  await phone.fill('021-1234567');
  await expect(phone).toHaveValue('0211234567');
  await button(page, '我要留言').click();
  await confirm(page, '请输入正确的手机号码');
  await phone.fill(sms);
  await button(page, '我要留言').click();
  await expect(page.getByText('留言成功！')).toBeVisible();

  await page.getByRole('tab', { name: '过往信件' }).click();
  await expect(page.getByText('希望增加夜间报价').last()).toBeVisible();
  await button(page, '回复').first().click();
  const reply = page.getByPlaceholder('请输入您的回复内容……');
  await reply.fill('已安排');
  await page.keyboard.press('Escape');
  await expect(reply).toHaveCount(0);
  await button(page, '回复').first().click();
  await expect(reply).toHaveValue('已安排');
  await app.nextAnswer('generalManager/saveReply.do', { code: 500, message: '服务器繁忙' });
  await button(page, '提交').click();
  await confirm(page, '服务器繁忙');
  await button(page, '提交').click();
  await expect(page.getByText('回复成功！')).toBeVisible();
  await expect(page.getByText('总经理回复：已安排')).toBeVisible();
});
