/*
 * Loads an article by its id in the background and passes its details on to `toShare`.
 */
import { toShare } from './share';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

import type { ScreenRequests } from '@/services/http/ScreenRequests';

type SharedArticle = { article?: { title?: string; url?: string; description?: string } | null } | null;

/** Shares the article of a list's row, which doesn't know its address. */
export function shareArticle(requests: ScreenRequests, id: string | number): void {
  const share = (reply: SharedArticle) => {
    if (!reply?.article) return;
    const { title, url, description } = reply.article;
    // Without an address in the reply, `toShare` falls back to the news page of this id; without a
    // `corpID` no sharer is added.
    toShare(id, description, title, url, settings.shareThumbnail, globals.userInfo?.corpID ?? null);
  };
  requests.send('applets/getNews2.do', { id }, share, { background: true });
}
