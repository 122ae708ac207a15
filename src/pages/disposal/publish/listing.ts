import type { LotLabel } from '@/services/lots/lotSummary';
import { isMunicipality } from '@/services/regions/municipalities';

export type LotChoice = { text: string; value: string | number };

/** What the form of a listing holds; pictures and video are addresses. */
export type ListingDraft = {
  title: string;
  industryValue: LotChoice['value'] | null;
  /** Province, city and district with blanks between them. */
  tradeAddress: string;
  quantity: string;
  /** In tenths of a new one's worth. */
  condition: string;
  brand: string;
  price: string;
  storage: string | null;
  content: string;
  messageItem: LotChoice['value'] | null;
  noticeItem: LotChoice['value'] | null;
  images: readonly string[];
  coverImage: string | null;
};

/** Province and city; a district takes the place of the city where the province is one. */
export function regionOfPlace(place: string): [province: string, city: string] {
  const [province, city = '', district = ''] = place.split(' ');
  return [province, isMunicipality(province) ? district.replace('区', '') : city];
}

export const isTrade = (type?: LotLabel): boolean => type === 'sell' || type === 'buy';

/** Where a listing is sent, and as what. */
export function listingRequest(draft: ListingDraft, type?: LotLabel): [action: string, body: object] {
  const { title, content, industryValue, images, coverImage } = draft;
  const [province, city] = regionOfPlace(draft.tradeAddress);
  const pictures = images.join() || undefined;
  const shared = {
    title,
    content,
    region: JSON.stringify([province, city]),
    industryType: industryValue,
    videoUrl: coverImage ?? undefined,
  };
  if (!isTrade(type)) {
    const kind = { infoType: draft.messageItem ?? undefined, noticeType: draft.noticeItem ?? undefined };
    return ['disposalNew/pubArticle.do', { ...shared, ...kind, lable: 'pubArticle', imgUrl: pictures }];
  }
  const goods = {
    price: draft.price || undefined,
    quantity: draft.quantity,
    storage: draft.storage ?? undefined,
    brand: draft.brand || undefined,
    condition: draft.condition ? `${draft.condition}成新` : undefined,
  };
  return ['disposalNew/pubSalesNote.do', { ...shared, ...goods, salesType: type, province, city, photo: pictures }];
}
