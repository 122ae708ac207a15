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

/** A post with all that is told of it. */
export type QuanPostDetail = {
  id: number | string;
  title: string;
  datetime?: string | null;
  hits?: number | null;
  price?: number | string | null;
  unit?: string | null;
  quantity?: number | string | null;
  /** Its parts are joined by commas. */
  tradeAddress?: string | null;
  name?: string | null;
  sms?: string | null;
  corpName?: string | null;
  corpID?: number | string | null;
  /** Addresses joined by commas. */
  photo?: string | null;
  /** What is told of the goods: names with their values. */
  propertyStrMap?: Record<string, string | number | null> | null;
  /** HTML. */
  content?: string | null;
  isFavorite?: boolean | null;
};
