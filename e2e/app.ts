import { test as base, expect, type Page } from '@playwright/test';

import { tapLikePeople } from './pace';

type Route = { key: string; name: string; params?: any };

type TestAccount = { sms: string; password: string };

/** The app as a test sees it: the page, and the hooks that the server adds for tests. */
export class App {
  constructor(readonly page: Page) {}

  /** Opens the app and waits for its first screen; an ad of the start page is skipped. */
  async open(address = '/'): Promise<void> {
    await this.page.goto(address);
    await this.page.waitForFunction(() => {
      document.querySelector<HTMLElement>('[data-testid="start-logo"]')?.click();
      return (window as any).__app?.routes().length > 0;
    });
  }

  push(routeName: string, data?: unknown): Promise<void> {
    return this.page.evaluate(([name, value]) => (window as any).__app.push(name, value), [
      routeName,
      data,
    ] as const);
  }

  /** Opens the app with one piece of the kit on show. */
  async openGallery(title: string): Promise<void> {
    await this.open();
    await this.push('GalleryPage', { title });
  }

  emit(event: string, payload?: unknown): Promise<void> {
    return this.page.evaluate(([name, value]) => (window as any).__app.emit(name, value), [
      event,
      payload,
    ] as const);
  }

  back(request?: number | string | string[]): Promise<void> {
    return this.page.evaluate((value) => (window as any).__app.back(value), request);
  }

  async routeNames(): Promise<string[]> {
    const routes: Route[] = await this.page.evaluate(() =>
      (window as any).__app.routes().map(({ key, name }: Route) => ({ key, name })),
    );
    return routes.map((route) => route.name);
  }

  nativeCalls(): Promise<{ module: string; operation: string; args: unknown[] }[]> {
    return this.page.evaluate(() => JSON.parse(JSON.stringify((window as any).__app.nativeCalls)));
  }

  /** Calls an action as a screen does; resolves to the first answer that its callback gets. */
  post(action: string, params?: object): Promise<{ result: any; error: any; message?: string }> {
    return this.page.evaluate(
      ([name, fields]) =>
        new Promise((answer) =>
          (window as any).__app.http.post(
            name,
            fields,
            (result: unknown, error: unknown, message?: string) =>
              answer({ result, error, message }),
          ),
        ),
      [action, params] as const,
    ) as Promise<any>;
  }

  /** Logs in with an account that no other test uses; it has the rights of that sample account. */
  async logIn(like: 'member' | 'trial' | 'author' = 'member'): Promise<TestAccount> {
    const reply = await this.page.request.post('/__test/account', { data: { like } });
    const account: TestAccount = await reply.json();
    const { result } = await this.post('mobile/login.do', account);
    await this.page.evaluate(
      ([user, { sms, password }]) =>
        (window as any).__app.http.saveData(user, { username: sms, password }),
      [result, account] as const,
    );
    return account;
  }

  /** Decides how the data server answers the next call of an action. */
  async nextAnswer(
    action: string,
    answer: { code?: number; message?: string; delay?: number; body?: unknown; drop?: boolean },
  ): Promise<void> {
    const reply = await this.page.request.post('/__test/next', { data: { action, ...answer } });
    expect(reply.ok()).toBe(true);
  }
}

type Options = {
  /** Keeps what only new users see: the question for their consent, and the pop-up ad after it. */
  firstStart: boolean;
};

/** Makes the page's user one who has agreed to the privacy policy and wants no pop-up ads. */
function knownUser(): void {
  try {
    if (localStorage.getItem('userPrivacyConfirmCache') !== null) return;
    localStorage.setItem('userPrivacyConfirmCache', 'true');
    localStorage.setItem('popAds', '{"hide":true}');
  } catch {
    // Frames without storage belong to web pages, not to the app.
  }
}

export const test = base.extend<{ app: App } & Options>({
  firstStart: [false, { option: true }],

  context: async ({ context, firstStart }, use) => {
    if (!firstStart) await context.addInitScript(knownUser);
    await use(context);
  },

  app: async ({ page }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    tapLikePeople(page);
    await use(new App(page));
    expect(errors, 'uncaught errors in the page').toEqual([]);
  },
});

export { expect };
