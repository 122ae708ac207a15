/*
 * Playwright tests that drive the screens listing companies: the searchable library, the detail,
 * the monitored list and the projects behind a company. Most checks follow the monitoring state,
 * which several open screens show through a button reading +监控 or 已监控, so a change made on one
 * screen has to reach the others. The app fixture shows screens, posts straight to the server and
 * replaces, drops or delays answers, while the rest goes through visible controls. Tests run as a
 * member unless their group says otherwise.
 */
import { expect, test } from '../app';
import { button, type View } from '../controls';
import { passLogin } from '../phone';
import { drawFinger, middleOf } from '../touch';

/**
 * Hidden rows are left out, so a list that stays in the page without being displayed can't shift
 * first(), nth() or a count.
 */
const companies = (view: View) => view.getByTestId('company').filter({ visible: true });
/**
 * The exact match keeps 江苏 from also matching a row's 江苏-苏州, and last() settles for the match
 * latest in the document when the words stand in several places.
 */
const text = (view: View, words: string) => view.getByText(words, { exact: true }).last();

test.use({ as: 'member' });

test('a company is found, read, called, monitored and let go again', async ({ app, page }) => {
  await app.open();
  // The menu asks for its regions again when they haven't come.
  await app.nextAnswer('disposalNew/getCity.do', { drop: true });
  const library = await app.show('AuctionCompanyPages2');
  await expect(companies(library).first()).toBeVisible();
  // The button carries the current region, 全国 at first. Province and city are then picked one
  // after the other, and a matching row reads 江苏-苏州.
  await button(library, '全国').click();
  await text(library, '江苏').click();
  await text(library, '苏州').click();
  await expect(companies(library).first()).toContainText('江苏-苏州');
  await library.getByPlaceholder('请输入企业名称').fill('苏州');
  await button(library, '搜索').click();
  // A locator is resolved anew at each use. This one means whichever company leads the list at
  // that moment, not a fixed row, which matters when it is used again after the other screens.
  const first = companies(library).first();
  await expect(first).toContainText('苏州');

  await button(first, '+监控').click();
  await expect(page.getByText('监控成功')).toBeVisible();
  await expect(button(first, '已监控')).toBeVisible();

  await first.getByText('江苏-苏州').click();
  const detail = await app.screen('CompanyDetailPage');
  await expect(button(detail, '已监控')).toBeVisible();
  const project = detail.getByTestId('listing').first();
  await project.click();
  await expect(project.getByText(/苏州/).first()).toHaveCSS('color', 'rgb(167, 167, 167)');
  await app.back();
  await text(detail, '工商信息').click();
  await expect(detail.getByText(/^统一社会信用代码：91/)).toBeVisible();
  await text(detail, '更多联系人').click();
  await button(detail, '拨打电话').first().click();
  // Each logged call is its list of arguments, hence the array around the matcher. Polling waits
  // for a call that comes some time after the click, and toContainEqual tolerates other addresses
  // in the log.
  await expect.poll(() => app.callsOf('openURL')).toContainEqual([expect.stringMatching(/^tel:137/)]);
  await app.back();

  // The first 已监控 in the library leads to the monitored list. The one inside a row belongs to that
  // company, which is why the row buttons are looked up within their row.
  await button(library, '已监控').first().click();
  const monitored = await app.screen('CompanyMonitorPages');
  await expect(monitored.getByText('1家', { exact: true })).toBeVisible();
  await button(companies(monitored).first(), '已监控').click();
  await button(page.getByRole('alertdialog'), '是的').click();
  await expect(monitored.getByText('0家', { exact: true })).toBeVisible();
  await expect(monitored.getByText('暂无数据')).toBeVisible();
  await app.back();
  // The library stayed open underneath while the monitoring was ended on another screen, so its
  // row has to follow without a new search.
  await expect(button(first, '+监控')).toBeVisible();
});

test('a monitored company is none of the next user, though the server can not be asked', async ({ app }) => {
  await app.open();
  await app.logIn('member');
  const { result } = await app.post('disposalNew/getCompanies.do', { keyWord: '', page: 1, pageSize: 1, region: '' });
  const { id, name } = result[0];
  // The test posts no monitoring for this company; the screen is told of one through isSubscribe.
  const detail = await app.show('CompanyDetailPage', { id, title: name, isSubscribe: true, isShow: true });
  await expect(button(detail, '已监控')).toBeVisible();
  await app.logIn('trial');
  // The loss is arranged before the event that tells the app about the new user. With no answer to
  // correct it, the detail has to give up the former user's 已监控 on its own.
  await app.nextAnswer('disposalNew/getCompanies.do', { drop: true });
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await expect(button(detail, '+监控')).toBeVisible();
});

test('a monitoring ends after a question, though its row does not say that there is one', async ({ app, page }) => {
  await app.open();
  const { result: found } = await app.post('disposalNew/getCompanies.do', { keyWord: '', page: 1, pageSize: 1, region: '' });
  // The monitoring is made on the server too, so that the later cancellation has something to end.
  await app.post('disposalNew/setSubByCompany.do', { company: found[0].name });
  // Taking isSubscribe out leaves a row that doesn't say it is monitored. That is why the button
  // below reads +监控 although the row stands in the list of monitored companies, and a click must
  // still ask before ending the monitoring.
  const { isSubscribe, ...bare } = found[0];
  const returnValue = { list: [bare], count: 1, subCount: 4 };
  await app.nextAnswer('disposalNew/getSubCompanies.do', { body: { ok: true, returnValue } });
  const monitored = await app.show('CompanyMonitorPages');
  await button(monitored, '+监控').click();
  const question = page.getByRole('alertdialog').filter({ hasText: '确认取消监控该企业？' });
  await button(question, '是的').click();
  await expect(monitored.getByText('0家', { exact: true })).toBeVisible();
  await expect(companies(monitored)).toHaveCount(0);
});

test('the plain list leads straight to the projects of a company', async ({ app }) => {
  await app.open();
  const list = await app.show('AuctionCompanyPages');
  await companies(list).first().click();
  const projects = await app.screen('SubscribeListPages');
  await expect(projects.getByTestId('listing').first()).toBeVisible();
});

test('a finger on the letters finds companies by the sound of their names', async ({ app, page }) => {
  await app.open();
  const list = await app.show('AuctionCompanyPage', { title: '企业项目' });
  await expect(companies(list).first()).toBeVisible();
  const letters = list.getByTestId('letter-index');
  const [from, to] = await Promise.all(['C', 'W'].map((letter) => middleOf(letters.getByText(letter, { exact: true }))));
  // The finger stays down until the returned function is called. The checks in between see the
  // drag itself: the tip shows W, but no search is applied yet, as 清除搜索 is absent. Lifting removes
  // the tip and starts the search.
  const lift = await drawFinger(page, from, to);
  await expect(list.getByTestId('letter-tip')).toHaveText('W');
  await expect(button(list, '清除搜索')).toHaveCount(0);
  await lift();
  await expect(list.getByTestId('letter-tip')).toHaveCount(0);
  // Each character in the class has a reading that begins with w, such as 无 (wu), 温 (wen) and 潍
  // (wei). Sample companies starting with another such character would have to be added here.
  await expect(companies(list).first()).toHaveText(/^[无武温芜潍乌威渭文吴五]/);
  await expect(letters.getByText('W', { exact: true })).toHaveCSS('color', 'rgb(255, 0, 0)');

  await companies(list).first().click();
  const notices = await app.screen('SubscribeListPage', { type: 'company' });
  await expect(notices.getByTestId('older-notice').first()).toContainText('发布时间');
  await app.back();
  await button(list, '清除搜索').click();
  // 上 (shang) and 北 (bei) don't sound with w, so a name starting with either shows that the letter
  // no longer restricts the list.
  await expect(companies(list).filter({ hasText: /^[上北]/ }).first()).toBeVisible();
});

test.describe('a visitor', () => {
  test.use({ as: 'visitor' });

  test('monitors a company that the list no longer shows after the login', async ({ app, page }) => {
    await app.open();
    const library = await app.show('AuctionCompanyPages2');
    // innerText puts the parts of the row on separate lines, and the first of them is the
    // company's name.
    const name = (await companies(library).first().innerText()).split('\n')[0];
    await button(companies(library).first(), '+监控').click();
    const account = await app.openAccount();
    // From here on the list comes back empty unless a keyWord is sent, while searches fall back to
    // the normal handling. The route is in place before the login, so the list loaded afterwards
    // can't supply the company that was clicked.
    await page.route('**/getCompanies.do', (route) =>
      route.request().postDataJSON().keyWord ? route.fallback() : route.fulfill({ json: { ok: true, returnValue: [] } }),
    );
    await passLogin(app, account);
    const monitored = async () => (await app.post('disposalNew/getSubCompanies.do', { page: 1 })).result?.list;
    // An array in toMatchObject must also agree in length, so exactly one company may be
    // monitored. Until the list arrives, the optional chaining yields undefined and the poll tries
    // again.
    await expect.poll(monitored).toMatchObject([{ name }]);
  });
});

test('a slow reload of the library does not undo a monitoring', async ({ app, page }) => {
  await app.open();
  const library = await app.show('AuctionCompanyPages2');
  const [first, second] = [companies(library).nth(0), companies(library).nth(1)];
  await expect(first).toBeVisible();
  const query = { keyWord: '', region: '', page: 1, pageSize: 20 };
  // Fetched before either button is pressed, this result becomes the outdated answer that is held
  // back below.
  const { result } = await app.post('disposalNew/getCompanies.do', query);
  await first.getByText(result[0].name).click();
  const detail = await app.screen('CompanyDetailPage');
  const letGo = await app.holdBack('getCompanies.do', { ok: true, returnValue: result });
  await button(detail, '+监控').click();
  await expect(button(detail, '已监控')).toBeVisible();
  await app.back();

  await button(second, '+监控').click();
  await expect(button(second, '已监控')).toBeVisible();
  // The wait is set up before the answer is released; otherwise the response could pass unnoticed
  // and the test would hang.
  const late = page.waitForResponse('**/getCompanies.do');
  letGo();
  await late;
  // The page runs on a controlled clock. Advancing it by a second lets pending timers fire, so the
  // late answer has had its chance to overwrite the row before the last check.
  await page.clock.runFor(1000);
  await expect(button(second, '已监控')).toBeVisible();
});
