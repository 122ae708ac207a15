import { HttpUtils } from '@/services/http/HttpUtils';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { isMember } from '@/services/account/roles';
import { globals } from '@/base/globals';

/** Opens the history of a figure to members, and the purchase to anybody else. */
export function openMemberHistory(row: PriceRow, pid?: number | string | null): void {
  const offer = () => HttpUtils.navigate('PurchasePage', { guessVid: { id: pid || UNKNOWN_CHANNEL } });
  openHistory(historyOf(row), {}, { right: isMember(globals.userInfo), offer });
}
