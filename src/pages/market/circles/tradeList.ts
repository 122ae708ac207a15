import type { PostType } from '@/services/market/quanPost';

export type TradeListType = PostType | 'stor';

type Entry = { id?: number | string | null; pid?: number | string | null };
type TradeList = { action: string; isSale: boolean };

/** Ferro-alloys and small metals, whose offers and requests come from one action. */
const TWO_SIDED = [52, 9];
/** The menu entry for requests of stainless scrap. */
const REQUESTS = 73;

/** Where the posts of a channel come from, and what they are drawn as; nothing for the shops, which are a web page. */
export function tradeListOf({ id, pid }: Entry, type?: TradeListType): TradeList | null {
  if (TWO_SIDED.includes(Number(pid))) {
    return type === 'stor' ? null : { action: 'index/queryListSellByFDud.do', isSale: type === 'sell' };
  }
  if (Number(id) === REQUESTS) return { action: 'index/queryListBuyByFBxg.do', isSale: false };
  return { action: 'index/queryListSellByFBxg.do', isSale: true };
}
