/*
 * Shows the news list in two configurations and the news tab as a whole. A table maps each title
 * to a list kind; the exported sections are made from its keys, and `Sample` uses the title to
 * find the kind again.
 */
import { useState } from 'react';

import type { NewsItem } from '@/components/feed/pressRow';
import { keywordSearch } from '@/components/newsList/KeywordSearch';
import { NewsList, type NewsListKind } from '@/components/newsList/NewsList';
import { timelineRows } from '@/components/newsList/newsRows';
import { sectionNews } from '@/components/newsList/sectionNews';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';

import NewsTabPage from '../../news/tab/NewsTabPage';

/**
 * In the second kind the fields of `timelineRows` override equal ones from `sectionNews`, so the
 * order of the spreads matters.
 */
const KINDS: Record<string, NewsListKind<NewsItem>> = {
  '资讯列表：栏目': sectionNews({ pid: 20 }),
  '资讯列表：搜索与时间轴': {
    ...sectionNews({ pid: 21 }),
    ...timelineRows,
    renderSearch: keywordSearch(),
  },
};

function Sample({ title }: { title: string }) {
  // The initializer runs once per mount, so the list keeps the same screen object and requests
  // across renders. `navigation` must be set by then; the assertion does not check it.
  const [screen] = useState(() => ({
    props: { navigation: HttpUtils.navigation! },
    requests: new ScreenRequests(),
  }));
  return <NewsList screen={screen} kind={KINDS[title]} />;
}

/** The tab with its bar of channels. */
function NewsTab() {
  const [navigation] = useState(() => HttpUtils.navigation!);
  return <NewsTabPage navigation={navigation} />;
}

/**
 * Titles come from the keys of `KINDS`, so the lookup in `Sample` finds an entry for each.
 */
export const newsListSections = [
  ...Object.keys(KINDS).map((title) => ({ title, View: () => <Sample title={title} /> })),
  { title: '资讯：频道与分类', View: NewsTab },
];
