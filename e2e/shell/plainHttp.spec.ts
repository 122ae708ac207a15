import { findBrowser } from '../../scripts/lib/chromium';
import { expect, test } from '../app';

// A browser trusts this machine by its usual names alone. Under any other it is what it is to a phone on the network.
const HOST = 'desk.test';
test.use({ launchOptions: { executablePath: findBrowser(), args: [`--host-resolver-rules=MAP ${HOST} 127.0.0.1`] } });

test('over plain HTTP the user stays for as long as the session, and no password is stored', async ({
  app,
  page,
  context,
  baseURL,
}) => {
  const restart = () => app.open(baseURL!.replace('localhost', HOST));
  const shownUser = () => page.evaluate(() => (window as any).__app.globals.userInfo?.username ?? null);
  await restart();
  expect(await page.evaluate(() => isSecureContext)).toBe(false);
  const { sms, password } = await app.logIn('member');

  await restart();
  expect(await shownUser()).toBe(sms);
  expect(await app.post('index/giveService.do')).toMatchObject({ error: null });
  expect(JSON.stringify(await context.storageState({ indexedDB: true }))).not.toContain(password);

  await context.clearCookies();
  await restart();
  await app.screen('UserLoginPage');

  await page.evaluate(() => (window as any).__app.tools.logout());
  await restart();
  expect(await shownUser()).toBeNull();
});

test('over plain HTTP web pages show', async ({ app, baseURL }) => {
  await app.open(baseURL!.replace('localhost', HOST));
  const screen = await app.show('QuanPage', { url: '/agreement.jsp' });
  await expect(screen.frameLocator('iframe').getByText('用户服务协议').first()).toBeVisible();
});
