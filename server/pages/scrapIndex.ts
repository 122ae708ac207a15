/*
 * Lists the scrap indexes of the group at position 1, one line each. The quotes are looked up at
 * every request, so the page shows what quoteOf gives at that time.
 */
import { quoteOf } from '../data/prices';
import { scrapIndexes } from '../data/scrapIndex';
import type { Page } from './index';
import { layout } from './layout';

/** What those see who get the link of the scrap indexes. */
const scrapIndex: Page = (query) => {
  const rows = scrapIndexes[1].map((item) => {
    const { priceStr, uad } = quoteOf(item);
    return `<p>${item.name}：<b>${priceStr}</b> ${uad}</p>`;
  });
  return layout({ title: '泽沃产业数据库', query, body: `<div class="card"><h1>废钢指数</h1>${rows.join('')}</div>` });
};

export const scrapIndexPages: Record<string, Page> = { '/data2/common/fgzsByDuvavav.do': scrapIndex };
