import { type APIRequestContext, expect, type Page } from '@playwright/test';

import type { App } from './app';
import { button } from './controls';

/** Logs in on the login page, once it is on top, with this account or a new one. */
export async function passLogin(app: App, account?: { sms: string; password: string }): Promise<void> {
  const { sms, password } = account ?? (await app.openAccount());
  const login = await app.screen('UserLoginPage');
  await login.getByPlaceholder('请输入您的账号').fill(sms);
  await login.getByPlaceholder('请输入您的密码').fill(password);
  await login.getByRole('checkbox').click();
  await button(login, '登录').click();
  await expect(login).toHaveCount(0);
}

export const puzzleBox = (page: Page) => page.getByTestId('modalBox4');

/** Drags the puzzle's piece so many points away from where it belongs. */
export async function drop(page: Page, miss = 0): Promise<void> {
  const slider = page.getByTestId('puzzle-slider');
  const { posX } = await (await page.request.get('/__test/puzzle')).json();
  const box = (await slider.boundingBox())!;
  const [x, y] = [box.x + 20, box.y + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + posX / 2, y, { steps: 4 });
  await page.mouse.move(x + posX + miss, y, { steps: 4 });
  await page.mouse.up();
}

/** The SMS code that a phone number got last. */
export async function sentCode(phone: APIRequestContext, sms: string): Promise<string> {
  const codes: { sms: string; code: string }[] = await (await phone.get('/__dev/sms')).json();
  return codes.find((sent) => sent.sms === sms)!.code;
}

/** Logs in on another phone with an SMS code. */
export async function logInElsewhere(phone: APIRequestContext, sms: string): Promise<void> {
  const call = async (action: string, data = {}) =>
    (await (await phone.post(`/data2/${action}`, { data })).json()).returnValue;
  const { verifyToken, posY } = await call('corpVerify/getSmsImage.do');
  const { posX } = await (await phone.get('/__test/puzzle')).json();
  expect(await call('corpVerify/checkSms.do', { verifyToken, posX, posY })).toBe(1);
  await call('mobile/sendValidateCode.do', { sms, verifyToken });
  const code = await sentCode(phone, sms);
  expect(await call('mobile/login.do', { sms, code })).toMatchObject({ username: '周晓燕' });
}

/** Answers the app that the phone opens for a payment, which names what is paid for. */
export async function answerPayment(page: Page, answer: string, title?: string): Promise<void> {
  const weChat = page.getByRole('dialog', { name: '微信支付' });
  if (title) await expect(weChat).toContainText(title);
  await weChat.getByRole('button', { name: answer }).click();
}

/** Leaves the app for another one, and comes back, at once or after so long. */
export async function comeBack(page: Page, awayMs = 0): Promise<void> {
  const show = (state: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  if (awayMs) await page.clock.fastForward(awayMs);
  await show('visible');
}
