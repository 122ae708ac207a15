import { DBManager } from '@/services/storage/DBManager';
import { HttpUtils } from '@/services/http/HttpUtils';
import { futuresFigure, type QuoteFigure } from '@/services/futures/quote';
import type { CategoryItem } from '@/services/links/navigateLink';
import { openHistory } from '@/services/quotes/openHistory';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { isMember } from '@/services/account/roles';

import { type DemandIndicator, demandFigure } from './figures';

/** How the screens with indicators differ. */
export type IndicatorKind = {
  action: string;
  /** Finds the indicators in the reply. */
  pick(reply: any): unknown;
  /** Gets the id of the menu's entry. */
  heading(entryId: unknown): string;
  /** Gives the heading a way to more. */
  onMore?(): void;
  /** Lays the tiles into one row that scrolls; otherwise they wrap. */
  scrolls?: boolean;
  /** Leaves the reader's font size out of account. */
  fixedSize?: boolean;
  figureOf(indicator: any): QuoteFigure;
  /** Gets the menu's entry, too. */
  onPress?(indicator: any, entry: CategoryItem): void;
};

const IRON_ORE_FUTURES = 191;

/** Asks for the user at each tap, so that nobody is judged before he is known, or by what he was before. */
async function openDemand({ pid, shortName, priceStr, uad }: DemandIndicator, { pid: channel }: CategoryItem): Promise<void> {
  const right = isMember(await DBManager.queryUserInfo());
  const subject = { id: pid, item: String(shortName ?? ''), price: priceStr, uad };
  const offer = () => HttpUtils.navigate('PurchasePage', { guessVid: { id: channel ?? UNKNOWN_CHANNEL } });
  openHistory(subject, {}, { right, offer });
}

export const kinds: Record<string, IndicatorKind> = {
  IronFuturesPage: {
    action: 'futures/getTksFuturesData.do',
    pick: (reply) => reply,
    heading: (entryId) => (entryId === IRON_ORE_FUTURES ? '铁矿指标' : '煤焦指标'),
    onMore: () => HttpUtils.navigate('FuturePage1'),
    scrolls: true,
    figureOf: futuresFigure,
  },
  MeiJiaoDataPage: {
    action: 'index/newsAd.do',
    pick: (reply) => reply?.data,
    heading: () => '铁矿需求',
    fixedSize: true,
    figureOf: demandFigure,
    onPress: (indicator, entry) => void openDemand(indicator, entry),
  },
};
