import { type BrowserContext, test as base, expect, type Locator, type Page, type Route } from '@playwright/test';

import { tapLikePeople } from './pace';

/** A screen and what it was opened with, functions left out. */
type OpenScreen = { name: string; key: string; data: any };

export type AccountKind = 'member' | 'trial' | 'author' | 'newcomer';
type TestAccount = { sms: string; password: string };

/** What lies beneath the screen under test: nothing, the usual channels, or all that new users are shown. */
type Home = 'empty' | 'usual' | 'new';

/** The app as a test sees it: the page, and the hooks that the server adds for tests. */
export class App {
  constructor(
    readonly page: Page,
    private readonly home: Home = 'usual',
    private readonly as: AccountKind | 'visitor' = 'visitor',
  ) {}

  /** The account of this test, once it has logged in. */
  account?: TestAccount;

  /**
   * Opens the app and waits for its first screen. An ad of the start page is skipped, and so is the
   * question for the user's consent, which is not given then; a new user sees to it himself.
   */
  async open(address = '/'): Promise<void> {
    await this.page.goto(address);
    await this.page.waitForFunction((answers) => {
      const find = (id: string) => document.querySelector<HTMLElement>(`[data-testid="${id}"]`);
      find('start-logo')?.click();
      if (answers) find('refuse-consent')?.click();
      const isAsking = answers && find('privacy-notice');
      return (window as any).__app?.routes().length > 0 && find('home-search') && !isAsking;
    }, this.home !== 'new');
    if (this.as !== 'visitor' && !this.account) await this.logIn(this.as);
  }

  /** Opens a screen, which does not slide in but is there at once. */
  push(routeName: string, data?: unknown): Promise<void> {
    return this.page.evaluate(([name, value]) => (window as any).__app.push(name, value, 'null'), [
      routeName,
      data,
    ] as const);
  }

  /**
   * Waits until that screen, or that tab, is on top and drawn, opened with at least this data. The
   * locator is for this screen alone, also while others lie over it; alerts and other layers over
   * all screens are found in the page.
   */
  async screen(name: string, data?: object): Promise<Locator> {
    let key = '';
    const top = async () => {
      const open = await this.topScreen();
      key = open?.key ?? '';
      return open;
    };
    await expect.poll(top, `the screen on top, awaiting ${name}`).toMatchObject(data ? { name, data } : { name });
    const screen = this.page.locator(`[id="${key}"]`);
    await expect(screen).toBeVisible();
    return screen;
  }

  /** Opens a screen and waits until it is there. */
  async show(name: string, data?: object): Promise<Locator> {
    await this.push(name, data);
    return this.screen(name);
  }

  /** Taps one of the main tabs, and waits until it is there. */
  async showTab(name: string): Promise<Locator> {
    await this.page.getByTestId(`tab-${name}`).click();
    return this.screen(name);
  }

  /** Opens the app with one piece of the kit on show. */
  async openGallery(title: string): Promise<Locator> {
    await this.open();
    return this.show('GalleryPage', { title });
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

  /** The names of the open screens, the lowest first; none before the app has started. */
  routeNames(): Promise<string[]> {
    return this.page.evaluate(() =>
      ((window as any).__app?.routes() ?? []).map(({ name }: { name: string }) => name),
    );
  }

  /** The screen on top; over the tab bar that is the selected tab. */
  private topScreen(): Promise<OpenScreen | undefined> {
    return this.page.evaluate(() => {
      const route = (window as any).__app?.routes().at(-1);
      const screen = route?.name === 'Tab' ? route.state?.routes[route.state.index] : route;
      if (!screen) return undefined;
      const { transition, data, ...own } = screen.params ?? {};
      return { name: screen.name, key: screen.key, data: JSON.parse(JSON.stringify(data ?? own)) };
    });
  }

  nativeCalls(): Promise<{ module: string; operation: string; args: unknown[] }[]> {
    return this.page.evaluate(() => JSON.parse(JSON.stringify((window as any).__app.nativeCalls)));
  }

  /** What each call of a native operation was given. */
  async callsOf(operation: string): Promise<unknown[][]> {
    return (await this.nativeCalls()).filter((call) => call.operation === operation).map(({ args }) => args);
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

  /** An account that no other test uses; it has the rights of that sample account. */
  async openAccount(like: AccountKind = 'member'): Promise<TestAccount> {
    return (await this.page.request.post('/__test/account', { data: { like } })).json();
  }

  /** Logs in with an account of the test's own, unseen. */
  async logIn(like?: AccountKind): Promise<TestAccount & { key: string }> {
    this.account = await this.openAccount(like);
    return { ...this.account, key: await this.logInAs(this.account) };
  }

  /** Logs in with this account, unseen; returns the key that the app keeps in place of the password. */
  async logInAs({ sms, password }: TestAccount): Promise<string> {
    const { result } = await this.post('mobile/login.do', { sms, password });
    await this.page.evaluate(
      ([user, username]) => (window as any).__app.http.saveData(user, { username, password: user.password }),
      [result, sms] as const,
    );
    return result.password;
  }

  /** Decides how the data server answers the next call of an action. */
  async nextAnswer(
    action: string,
    answer: { code?: number; message?: string; delay?: number; body?: unknown; drop?: boolean; loses?: boolean },
  ): Promise<void> {
    // Without a session of its own the test would decide for whichever page asks next.
    if (this.page.url() === 'about:blank') await this.page.request.get('/');
    const reply = await this.page.request.post('/__test/next', { data: { action, ...answer } });
    expect(reply.ok()).toBe(true);
  }

  /**
   * Keeps the next request for an address that ends so waiting; returns what lets it go on, to the
   * server or with a reply given here.
   */
  async holdBack(ending: string, reply?: object): Promise<() => void> {
    let letGo = () => {};
    const held = new Promise<void>((resolve) => (letGo = resolve));
    const answer = async (route: Route) => {
      await held;
      await (reply ? route.fulfill({ json: reply }) : route.fallback());
    };
    await this.page.route((url) => url.pathname.endsWith(ending), answer, { times: 1 });
    return letGo;
  }
}

/** What a phone has stored when its user wants no more pop-up ads. */
const NO_ADS = { popAds: { hide: true } };
/** The same with a home tab that has no channels. */
const NO_CHANNELS = {
  ...NO_ADS,
  indexNavigationDataCache: { navigationData: { showData: [], moreData: [], roleName: '' } },
};

/** Gives a new phone what its user has stored there, before any page opens. */
export async function furnish(context: BrowserContext, home: Home, more: object = {}): Promise<void> {
  const records = { new: {}, usual: NO_ADS, empty: NO_CHANNELS }[home];
  await context.addInitScript(store, { ...records, ...more });
}

function store(records: Record<string, object>): void {
  try {
    for (const [name, data] of Object.entries(records)) {
      if (localStorage.getItem(name) === null) localStorage.setItem(name, JSON.stringify(data));
    }
  } catch {
    // Frames without storage belong to web pages, not to the app.
  }
}

type Options = {
  home: Home;
  /** Who has the phone: each test that asks for a user gets an account of its own. */
  as: AccountKind | 'visitor';
  /** What the data server does with fields that are null; without a choice the test's name decides. */
  nulls?: Nulls;
};

type Nulls = 'sent' | 'left out';

/** Half of the tests meet each form, and every test meets the same one whenever it runs. */
const usualNulls = (title: string): Nulls =>
  [...title].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % 2 ? 'sent' : 'left out';

export const test = base.extend<Options & { app: App }>({
  home: ['empty', { option: true }],
  as: ['visitor', { option: true }],
  nulls: [undefined, { option: true }],

  extraHTTPHeaders: async ({ nulls }, use, testInfo) => {
    const chosen = nulls ?? usualNulls(testInfo.title);
    await use({ nulls: chosen });
    if (testInfo.status !== testInfo.expectedStatus) await testInfo.attach('null fields in replies', { body: chosen });
  },

  context: async ({ context, request, home }, use) => {
    // A server that has been running for a while is ahead of its start.
    const { present } = await (await request.get('/__test/clock')).json();
    await context.clock.install({ time: present });
    await furnish(context, home);
    await use(context);
  },

  app: async ({ page, home, as }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    tapLikePeople(page);
    await use(new App(page, home, as));
    expect(errors, 'uncaught errors in the page').toEqual([]);
  },
});

export { expect };
