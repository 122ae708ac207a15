import type { ReactNode } from 'react';

import { TitleTimeRow } from '@/components/feed/TitleTimeRow';
import type { RowLook } from '@/components/newsList/NewsList';
import { newsListPage } from '@/components/newsList/newsListPage';
import { HttpUtils } from '@/services/http/HttpUtils';
import { wasRead } from '@/services/storage/readMarks';

type Id = number | string;
type Time = string | null | undefined;

/** Draws rows as a title and a time; actions differ in how they name the fields. */
export const titleRow =
  <Row extends { title?: string | null }>(read: (row: Row) => [id: Id, time: Time]) =>
  (row: Row, { ids }: RowLook): ReactNode => {
    const [id, time] = read(row);
    return <TitleTimeRow title={row.title} time={time} isRead={wasRead(ids, id)} />;
  };

/** The titles of a category; one of the two actions names an article and its time differently. */
export type TitleItem = { title: string } & ({ articleID: Id; updateTime: string } | { id: Id; time: string });

const idOf = (row: TitleItem) => ('articleID' in row ? row.articleID : row.id);
const timeOf = (row: TitleItem) => ('articleID' in row ? row.updateTime : row.time);

/** A screen that lists the titles of one category. */
export const titleList = (action: string) =>
  newsListPage<TitleItem, { id?: Id; cid?: Id; title?: string }>(({ id, cid, title }) => ({
    title,
    action,
    fields: { cid, id },
    waitsForScreen: true,
    renderRow: titleRow((row) => [idOf(row), timeOf(row)]),
    onPress: (row) =>
      HttpUtils.navigate('NewsContentPage2', { data: { title: row.title, id: idOf(row), hasRight: true } }),
  }));
