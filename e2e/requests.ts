import type { Page } from '@playwright/test';

/** The bodies of all requests for an action from now on, the earliest first. */
export function requestsOf(page: Page, action: string): Record<string, unknown>[] {
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(action)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

/** The body of the latest request for an action from now on. */
export function lastRequestOf(page: Page, action: string): () => Record<string, unknown> {
  const bodies = requestsOf(page, action);
  return () => bodies.at(-1) ?? {};
}
