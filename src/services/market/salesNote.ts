import { formatProvinceCity } from '@/services/regions/provinceAndCity';

/** Goods that someone sells, as published. */
export type SalesNote = {
  note?: string | null;
  /** In tons. */
  quantity?: number | string | null;
  province?: string | null;
  city?: string | null;
  datetime?: string | null;
  /** The seller's phone number. */
  sms?: string | null;
  /** Picture addresses, joined by ",". */
  pics?: string | null;
  firstPhoto?: string | null;
  /** The seller's company. */
  corpName?: string | null;
  /** How often the note was opened. */
  hits?: number | null;
  /** How the goods are to be picked up. */
  transport?: string | null;
  /** "finish", "close", or anything else while the goods are on offer. */
  status?: string | null;
};

/** The answer of "business/getSalesNoteDetail.do". */
export type SalesNoteDetail = { salesNote?: SalesNote | null; isCall?: boolean | null };

/** Where the goods are; "无" when that is not known. */
export function placeOfNote({ province, city }: SalesNote): string {
  return province && city ? formatProvinceCity(province, city) : province || city || '无';
}
