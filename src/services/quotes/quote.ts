import { listOf } from '@/services/http/paging';
import { isObject } from '@/services/values/checks';

/** Whether the user follows a price, and whether its changes are sent to the phone; 1 counts as true. */
export type QuoteFlags = { isConfig?: boolean | number | null; isPush?: boolean | number | null };

/** A price in a market's table. */
export type QuoteRow = QuoteFlags & {
  /** The product. */
  id: number | string;
  /** The cells, one for each column title; a text can hold line breaks. */
  item?: string[] | null;
  price?: string | number | null;
  uad?: string | number | null;
  time?: string | null;
  remarks?: string | null;
};

/** A price in the lists that name each of its properties. */
export type PriceRow = QuoteFlags & {
  /** The product. */
  pid: number | string;
  shortName?: string | null;
  name?: string | null;
  originPlace?: string | null;
  specification?: string | null;
  /** The grade. */
  diffName?: string | null;
  material?: string | null;
  priceStr?: string | number | null;
  uad?: string | number | null;
  dateTime?: string | null;
  /** Whether the user may open the price's history. */
  role?: unknown;
};

/** A company that the service recommends for a market. */
export type PreferredCompany = {
  corpID: number | string;
  corpName?: string | null;
  avatar?: string | null;
  /** What it mainly sells. */
  sellInfo?: string | null;
  linkMan?: string | null;
  linkTel?: string | null;
};

/** The answer of "quote/queryProductData.do": one market with its prices. */
export type ProductTable = {
  hasRight?: boolean;
  data?: { head?: string[] | null; body?: QuoteRow[] | null } | null;
  /** A notice above the prices. */
  tips?: string | null;
  showCompany?: boolean;
  viewAdMobile?: { imgUrl: string; linkUrl?: string; showTitlebar?: boolean } | null;
  corpInfo?: PreferredCompany[] | null;
};

/** Whether an answer can be shown: one that grants the right holds the prices, too. */
export const isProductTable = (reply: unknown): boolean => isObject(reply) && (!reply.hasRight || Boolean(reply.data));

/** The titles, prices, notice and companies of an answer that can be drawn. */
export const soundTable = (table: ProductTable): ProductTable => ({
  ...table,
  data: table.data && {
    head: Array.isArray(table.data.head) ? table.data.head.map((title) => String(title ?? '')) : [],
    body: listOf<QuoteRow>(table.data.body).filter(({ item }) => Array.isArray(item)),
  },
  tips: typeof table.tips === 'string' ? table.tips : null,
  corpInfo: listOf(table.corpInfo),
});

export const isFollowed = ({ isConfig }: QuoteFlags): boolean => isConfig === true || isConfig === 1;

/** Stands for a price that the user may not see. */
export const HIDDEN_PRICE = '****';

/** Whether a figure is closed to the user; some servers write fewer stars. */
export const isHidden = (figure: unknown): boolean => typeof figure === 'string' && /^\*{3,}$/.test(figure);
