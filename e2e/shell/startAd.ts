import type { App } from '../app';

/** Opens the app and has it store an ad with that link, which shows at the next start. */
export async function storeAd(app: App, link: string): Promise<void> {
  await app.page.route('**/corp/startupAD.do', (route) => {
    const { origin } = new URL(route.request().url());
    const imgUrl = `${origin}/pictures/startPage/1.jpg`;
    const linkUrl = link.startsWith('/') ? origin + link : link;
    const returnValue = [{ imgUrl, linkUrl, showTitlebar: true, probability: 100 }];
    return route.fulfill({ json: { ok: true, code: 0, message: '', returnValue } });
  });
  await app.open();
  await app.page.waitForFunction(() =>
    Object.keys(localStorage).some((name) => name.startsWith('@id/adKey/')),
  );
}

/** Opens the app, whose next start shows no ad. */
export async function storeNoAd(app: App): Promise<void> {
  await app.page.route('**/corp/startupAD.do', (route) => route.fulfill({ json: { ok: true, returnValue: [] } }));
  await app.open();
}
