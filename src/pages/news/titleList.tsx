import { TitleTimeRow } from '@/components/feed/TitleTimeRow';
import { newsListPage } from '@/components/newsList/newsListPage';
import { HttpUtils } from '@/services/http/HttpUtils';

type Id = number | string;

/** The titles of a category; one of the two actions names an article and its time differently. */
export type TitleItem = { title: string } & ({ articleID: Id; updateTime: string } | { id: Id; time: string });

const read = (row: TitleItem) =>
  'articleID' in row ? { id: row.articleID, time: row.updateTime } : { id: row.id, time: row.time };

/** A screen that lists the titles of one category. */
export const titleList = (action: string) =>
  newsListPage<TitleItem, { id?: Id; cid?: Id; title?: string }>(({ id, cid, title }) => ({
    title,
    action,
    fields: { cid, id },
    waitsForScreen: true,
    renderRow: (row, { ids }) => {
      const article = read(row);
      return <TitleTimeRow title={row.title} time={article.time} isRead={ids.includes(article.id)} />;
    },
    onPress: (row) =>
      HttpUtils.navigate('NewsContentPage2', { data: { title: row.title, id: read(row).id, hasRight: true } }),
  }));
