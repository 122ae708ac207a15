import type { NewsItem } from '@/components/feed/pressRow';
import type { QuoteItem } from '@/components/quote/PriceCardSwiper';
import type { AdRecord } from '@/services/ads/storedAds';
import { listOf } from '@/services/http/paging';

import type { IconItem } from '../components/CategoryIconGridView';

type Text = string | null;
type Change = string | number | null;
type Variety = { id?: number | string; name?: Text };

export type IndustryCard = {
  pid: number | string;
  name?: Text;
  datetime?: Text;
  avg?: Change;
  unit?: Text;
  uad?: Change;
  /** Whether the user may see its history. */
  isRole?: boolean;
  /** The address of a small picture of its last values. */
  barChart?: Text;
};

export type IndustryGroup = { name?: Text; mvnid?: number | string; list?: IndustryCard[] | null };
export type PriceLine = { place?: Text; priceStr?: Text; uad?: Change; dateTime?: Text };
/** The prices of one variety in several places, together with the channel that it belongs to. */
export type PriceGroup = { parentID?: number | string; mobileVarietyNew?: Variety | null; data?: PriceLine[] | null };
export type ReferencePrice = {
  pid: number | string;
  name?: Text;
  shortName?: Text;
  priceStr?: Text;
  uad?: Change;
  tax?: Text;
  dateTime?: Text;
};
export type FlashEntry = { priceStr?: Text };
export type FuturesBox = { name?: Text; new_?: Change; uad?: Change };
/** What steel mills did with their prices: the bars with their labels, and how many mills did what. */
export type Sentiment = {
  xData?: number[] | null;
  xList?: string[] | null;
  下跌?: number;
  上涨?: number;
  持稳?: number;
  停收?: number;
};
export type Adjustment = { col?: Text; col2?: Text; col3?: Text };
export type NewsCategory = { category?: Text };

type Lists = {
  fgcyData: IndustryGroup[];
  ad: (AdRecord & { imgUrl: string })[];
  products: QuoteItem[];
  subscription: IconItem[];
  topData2: PriceGroup[];
  zelvoPrice: ReferencePrice[];
  elementPrice: ReferencePrice[];
  newsFlash: FlashEntry[];
  futures: FuturesBox[];
  topData: PriceGroup[];
  centerText: Adjustment[];
  adCenter: AdRecord[];
  newsNav: NewsCategory[];
};

/** What may stand over the news of a channel; the server decides by what it sends. */
export type ChannelParts = Lists & { marketSentiment?: Sentiment | null };

/** The reply for one page of a channel; only the first page brings the parts. */
export type ChannelReply = { [Part in keyof ChannelParts]?: ChannelParts[Part] | null } & { news?: NewsItem[] | null };

/** The parts of a reply; a list that it lacks is empty. */
export function partsOf(reply: ChannelReply): ChannelParts {
  return {
    fgcyData: listOf(reply.fgcyData),
    ad: listOf(reply.ad),
    products: listOf(reply.products),
    subscription: listOf(reply.subscription),
    topData2: listOf(reply.topData2),
    zelvoPrice: listOf(reply.zelvoPrice),
    elementPrice: listOf(reply.elementPrice),
    newsFlash: listOf(reply.newsFlash),
    futures: listOf(reply.futures),
    marketSentiment: reply.marketSentiment,
    topData: listOf(reply.topData),
    centerText: listOf(reply.centerText),
    adCenter: listOf(reply.adCenter),
    newsNav: listOf(reply.newsNav),
  };
}

/** The icon whose name the others belong to. */
const LEADING_ICON = 3;

/** Gives every icon without one the name of the leading icon as its subscription. */
export function namedSubscriptions(icons: IconItem[]): IconItem[] {
  const name = icons.findLast(({ id, pName }) => Number(id) === LEADING_ICON && pName)?.pName;
  return name ? icons.map((icon) => ({ ...icon, subscription: icon.subscription || name })) : icons;
}
