/*
 * Sets up the list page of flash news from a table of its parts: title, request, rows and search.
 * The page's requests are shared by the rows for sharing and by the search for its categories,
 * which turn into words to tap on.
 */
import { useEffect, useState } from 'react';

import { AdjustPriceRowView, type PriceNotice } from '@/components/feed/AdjustPriceRowView';
import { KeywordSearch } from '@/components/newsList/KeywordSearch';
import type { NewsListHost } from '@/components/newsList/NewsList';
import { newsListPage } from '@/components/newsList/newsListPage';
import { openArticle } from '@/components/newsList/sectionNews';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { toSharePureImage } from '@/services/sharing/share';

type Category = { category?: string | null };
type SearchProps = Pick<Parameters<typeof KeywordSearch>[0], 'search' | 'list'> & Pick<NewsListHost, 'requests'>;

/** The categories are searches of one tap. */
function FlashSearch({ requests, ...props }: SearchProps) {
  const [categories, setCategories] = useState<Category[]>([]);
  // The arrow function returns what loadList returns, and React takes that as the effect's
  // clean-up. Braces around the call would drop it.
  useEffect(
    () => requests.loadList<Category>('index/newsFlashNav.do', null, setCategories, { background: true }),
    [requests],
  );
  // flatMap flattens the empty list away, so a missing or empty category leaves no word: "A" and
  // null give just ["A"].
  const words = categories.flatMap(({ category }) => category || []);
  return <KeywordSearch {...props} words={words} firstKeyword={null} />;
}

/** Shares a picture of the note. */
function shareNote(requests: ScreenRequests, id: PriceNotice['id']): void {
  // The reply is typed as unknown and checked here; anything but a text that isn't empty ends
  // without sharing.
  requests.send<unknown>('index/newsFlashShareUrl.do', { id }, (url) => {
    if (url && typeof url === 'string') toSharePureImage(url);
  });
}

/** Flash news of the scrap steel market. */
export default newsListPage<PriceNotice>((_params, { requests }) => ({
  title: '快讯',
  action: 'index/newsFlash.do',
  // Rows stand without a separator between them.
  separatorView: () => null,
  renderRow: (data, { index }) => (
    <AdjustPriceRowView {...{ data, index }} onClick={openArticle} onShare={(id) => shareNote(requests, id)} />
  ),
  renderSearch: (search, list) => <FlashSearch {...{ requests, search, list }} />,
}));
