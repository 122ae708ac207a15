import { HttpUtils } from '@/services/http/HttpUtils';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import { globals, type UserRecord } from '@/shell/globals';

const NO_MEMBER = 9;

/** Everybody with a role other than that of trial users. */
const isMember = (user: UserRecord | null) => user?.roleID != null && user.roleID !== NO_MEMBER;

/** Opens the history of a figure to members, and the purchase to anybody else. */
export function openMemberHistory(row: PriceRow, pid?: number | string | null): void {
  if (isMember(globals.userInfo)) openHistory(historyOf(row));
  else HttpUtils.navigate('PurchasePage', pid ? { guessVid: { id: pid } } : undefined);
}
