import { expect, test } from '../app';
import { button } from '../controls';
import { logInElsewhere } from '../phone';

test.use({ as: 'member' });

test('a friend who scans the code and joins stands in the list', async ({ app, page, playwright, baseURL }) => {
  await app.open();
  const friends = await app.show('invitationPage');
  await expect(friends.getByText('试用:1')).toBeVisible();
  await button(friends, '邀请好友').click();
  const code = await app.screen('shareQRcode');
  const inviteCode = await code.getByText(/^ZW\d+$/).innerText();
  await code.getByTestId('share-WEIXIN_CIRCLE').click();
  await expect.poll(async () => JSON.stringify(await app.callsOf('toShareImage'))).toContain(`invitation/${inviteCode}.jpg`);
  await button(code, '取消分享').click();
  await app.screen('invitationPage');

  const sms = `136${inviteCode.slice(2).padStart(8, '0')}`;
  const web = await page.context().newPage();
  await web.goto(`/data2/whistling.html?inviteCode=${inviteCode}`);
  await web.getByLabel('手机号').fill(sms);
  await button(web, '领取会员').click();
  await expect(web.getByRole('status')).toContainText('领取成功');
  await web.close();
  const phone = await playwright.request.newContext({ baseURL });
  await logInElsewhere(phone, sms);
  await phone.dispose();

  const campaign = await app.show('invitationPage2');
  await expect(campaign.getByTestId('invited-friends')).toContainText(`136****${sms.slice(-4)}`);
  await button(campaign, '分享邀请好友').click();
  const { result } = await app.post('applets/favoriteFans.do');
  await expect
    .poll(async () => (await app.callsOf('shareWithTitleAndPlatformType')).map((args) => args.at(-1)))
    .toEqual([`/packageA/pages/invite/index?corpId=${result.corpID}`]);
});
