import type { QuoteMarketRow } from '@/services/quotes/markets';

/** What the screens of a market are opened with: its row, and where it belongs. */
export type MarketParams = Partial<QuoteMarketRow> & {
  /** The channel. */
  pid?: number | string;
  /** The variety that the market was found by. */
  varietyId?: number | string | null;
  /** Scrap steel, and waste paper. */
  isDuvavav?: boolean;
  isFeizhi?: boolean;
};

type Kind = Pick<MarketParams, 'isDuvavav' | 'isFeizhi'>;
export type NewsType = 'steel' | 'yard';

/** The channels whose markets lead to their page on the home tab. */
export const HOME_CHANNELS: Readonly<Record<number, string | undefined>> = { 52: '铁合金', 9: '小金属&稀土' };

/** The tabs with news, in their order. */
export function newsTabs({ isDuvavav, isFeizhi }: Kind): { name: string; type?: NewsType }[] {
  if (isDuvavav) {
    return [
      { name: '钢厂调价', type: 'steel' },
      { name: '基地调价', type: 'yard' },
    ];
  }
  return [{ name: isFeizhi ? '调价信息' : '相关资讯' }];
}

/** Counts the unseen news of the markets that have such a count. */
export function newsCountAction({ isDuvavav, isFeizhi }: Kind): string | null {
  if (isDuvavav) return 'news/queryNewsBySteelCount.do';
  return isFeizhi ? 'news/queryNewsByQuoteCount.do' : null;
}
