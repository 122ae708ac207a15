import { HttpUtils } from '@/services/http/HttpUtils';

import type { FetchPage } from './paging';

type Fields = Record<string, unknown>;

/**
 * Makes the `onFetch` of a list from a server action: the page number joins the parameters, and
 * `pick` finds the rows in the reply when they aren't the reply itself.
 */
export function pagedPost(
  action: string,
  params: Fields | (() => Fields) = {},
  pick: (reply: any) => unknown = (reply) => reply,
): FetchPage {
  return (page, deliver, fail) => {
    const fields = typeof params === 'function' ? params() : params;
    void HttpUtils.post(action, { ...fields, page }, (reply, error) => {
      if (error === null) deliver(pick(reply ?? {}));
      else fail();
    });
  };
}
