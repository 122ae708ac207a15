import type { Locator, Page } from '@playwright/test';

import type { App } from './app';

/** Opens a screen that hands something back; `answers` has what its callback was given. */
export async function showForAnswer(
  app: App,
  name: string,
  data: object,
  callbackName = 'callback',
): Promise<Locator> {
  await app.page.evaluate(
    ([route, params, key]) => {
      const answers: unknown[][] = ((window as any).answers = []);
      const callback = (...args: unknown[]) => answers.push(args);
      (window as any).__app.push(route, { ...params, [key]: callback }, 'null');
    },
    [name, data, callbackName] as const,
  );
  return app.screen(name);
}

export const answers = (page: Page): Promise<unknown[][]> => page.evaluate(() => (window as any).answers);
