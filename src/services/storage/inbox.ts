/*
 * Turns calls about inbox messages into statements on the INBOX table, run through the queue of
 * SQLiteStorage. Failed writes are swallowed and a failed list reads as empty, while the unread
 * count rejects. Saving sends its statements one by one, so await it before reading the result.
 */
import type { SqlValue } from '@/native/storage/database';

import { SQLiteStorage } from './SQLiteStorage';

export type InboxItem = {
  id: number;
  type: string;
  text: string;
  time: string;
  link: string;
  isRead: 0 | 1;
  pic: string;
  hits: number;
};

/** An inbox item as the server sends it. */
type SentItem = Partial<Omit<InboxItem, 'isRead' | 'pic'>> & { id: number; defaultPicUrl?: string };

const { toIntValue, toStringValue } = SQLiteStorage;

/** Writes go on whatever becomes of single statements. */
async function write(statement: string, values: readonly SqlValue[]): Promise<void> {
  await SQLiteStorage.execute(statement, values);
}

export const inbox = {
  /** Newest first. */
  queryInboxs: (): Promise<InboxItem[]> =>
    SQLiteStorage.run<InboxItem>('SELECT * FROM INBOX ORDER BY id DESC').catch(() => []),

  /** An item takes the place of one with the same id or text. */
  async saveInboxs(items: readonly SentItem[]): Promise<void> {
    for (const item of items) {
      const { id, type, text, time, link, defaultPicUrl, hits } = item;
      // The delete comes first because id is the primary key: an insert over an existing id would
      // fail, and unnoticed. With row 1 stored, a new item 3 with the same text removes row 1.
      await write('DELETE FROM INBOX WHERE id = ? OR text = ?', [id, toStringValue(text)]);
      // isRead is a fixed 0, so an item that is sent again counts as unread once more.
      await write(
        'INSERT INTO INBOX (id,type,text,time,link,isRead,pic,hits) VALUES (?,?,?,?,?,0,?,?)',
        [id, ...[type, text, time, link, defaultPicUrl].map(toStringValue), toIntValue(hits)],
      );
    }
  },

  async updateZVNews(items: readonly Pick<InboxItem, 'id' | 'hits'>[]): Promise<void> {
    for (const { id, hits } of items) await write('UPDATE INBOX SET hits = ? WHERE id = ?', [hits, id]);
  },

  markPushRead: ({ id }: Pick<InboxItem, 'id'>): Promise<void> =>
    write('UPDATE INBOX SET isRead = 1 WHERE id = ?', [id]),

  deleteInboxByID: ({ id }: Pick<InboxItem, 'id'>): Promise<void> =>
    write('DELETE FROM INBOX WHERE id = ?', [id]),

  clearInboxs: SQLiteStorage.deleteInboxData,

  /** Rejects when the inbox cannot be read. */
  async getUnReadCount(): Promise<number> {
    // A count yields one row even for an empty table, so `row` is there whenever the statement
    // succeeds.
    const [row] = await SQLiteStorage.run('SELECT count(*) AS unread FROM INBOX WHERE isRead = 0');
    return Number(row.unread);
  },
};
