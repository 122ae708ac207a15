import type { QuanPostRow } from '@/services/market/quanPost';

/** A company with what it has posted. */
export type QuanShopInfo = {
  corp?: {
    corpName?: string | null;
    /** The number that is shown; `tel` is the one to call. */
    sms?: string | null;
    tel?: string | null;
    /** Whom to ask for. */
    name?: string | null;
    products?: string | null;
    address?: string | null;
  } | null;
  sell?: QuanPostRow[] | null;
};
