export type PostType = 'sell' | 'buy';

/** What someone sells or buys, by the one id or the other. */
export type QuanPostRow = {
  sellID?: number | string | null;
  buyID?: number | string | null;
  title: string;
  tradeAddress?: string | null;
  retailPrice?: number | string | null;
  unit?: string | null;
  datetime?: string | null;
  /** Two dots at its beginning stand for the data server. */
  firstPhoto?: string | null;
  isRead?: boolean | null;
};

/** What the details of a row are opened with; nothing where the row has no id of that type. */
export function postOf({ sellID, buyID }: QuanPostRow, type: PostType = sellID ? 'sell' : 'buy') {
  const id = type === 'sell' ? sellID : buyID;
  return id ? { id, type } : null;
}
