import { HttpUtils } from './HttpUtils';

/**
 * Tells the server what the user has closed. Resolves to whether it leaves that out from now on; a failure is not
 * told, and the news come back when the list begins anew.
 */
export const closeNews = (id: number | string): Promise<boolean> =>
  new Promise((answer) => {
    const done = (_result: unknown, error: unknown) => answer(error === null);
    void HttpUtils.post('index/deletePushMessageIOS.do', { id }, done, { isSilent: true });
  });
