/*
 * Turns the stock table into sample offers and keeps them, with those that users publish, in one
 * array in memory. While the module loads, the stocks are expanded, given prices and dates by
 * their running index, joined with the featured offers and sorted. Later calls change that same
 * array in place, and importers see it as the read-only goodsSources.
 */
import { photoOf } from '../../pictures';
import { now, published } from '../calendar';
import { FIRST_FEATURED, offers } from '../home/offers';
import { placeIn } from '../places';
import { yardFilmFor } from '../videos/clips';
import { memberAsSeller, type Seller, sellersIn, userAsSeller } from './sellers';
import { type Stock, stocks } from './wares';

export { userAsSeller };

/** An offer of goods, as its owner published it. */
export type GoodsSource = {
  id: number;
  channelId: number;
  company: Seller;
  content: string;
  quantity: number;
  unit: string;
  photos: string[];
  video?: string;
  hits: number;
  /** Date and time. */
  updateTime: string;
  /** Some numbers are given by the sibling app alone. */
  isCall: boolean;
};

const FIRST_ID = 660_001;
const DAYS = 9;

/** More than a page of the first offers are the sample member's own. */
const isMembers = (index: number) => index % 9 === 4 && index < 216;

/**
 * Sellers and goods repeat in turn, so neither list may be empty. In channel 21 the sample member
 * takes indexes 4, 13, 22 and so on up to 211.
 */
const offered = ({ channelId, trade, count, goods }: Stock) => {
  const sellers = sellersIn(trade);
  return Array.from({ length: count }, (_, index) => ({
    channelId,
    company: channelId === 21 && isMembers(index) ? memberAsSeller : sellers[index % sellers.length],
    ...goods[index % goods.length],
  }));
};

const rounded = (price: number) => (price < 10_000 ? Math.round(price / 10) * 10 : Math.round(price / 100) * 100);

/**
 * The index runs on over all stocks, so a changed count shifts the ids that follow. Index 1 asks
 * 2560 less 2%, 2508.8, rounded to 2510, for 300 + 20 tonnes. The text stays without a price where
 * the goods have none or the index divides by three.
 */
const sources = stocks.flatMap(offered).map(({ content, price, quantity, unit = '吨', ...offer }, index): GoodsSource => {
  const asked = price && rounded(price * (1 + ((index % 7) - 3) / 100));
  return {
    ...offer,
    id: FIRST_ID + index,
    content: asked && index % 3 ? `${content}，${asked}元/${unit}` : content,
    quantity: quantity + ((index * 7) % 5) * 10,
    unit,
    photos: [0, 1, 2, 3, 4]
      .slice(0, index % 12 === 5 ? 0 : 1 + (index % 5))
      .map((view) => photoOf(content, index * 5 + view)),
    video: index % 8 === 3 ? yardFilmFor(content) : undefined,
    hits: 40 + ((index * 173) % 900),
    updateTime: published((index * 5) % DAYS, 480 + ((index * 137) % 560)).updateTime,
    isCall: index % 11 !== 2,
  };
});

/** The offers that the home tab shows among its news. */
const featured = offers.sell.map((content, index): GoodsSource => {
  const place = placeIn(content);
  const [{ channelId, trade }] = stocks;
  // Id, hits and time use the same sums as the "sell" rows of the home feed, so that a row and its
  // offer agree.
  return {
    id: FIRST_FEATURED + index,
    channelId,
    company: sellersIn(trade).find(({ city }) => city === place.city)!,
    content,
    quantity: Number(/(\d+)吨/.exec(content)?.[1]) || 1,
    unit: '吨',
    photos: [0, 1, 2].map((view) => photoOf(content, index * 3 + view)),
    video: index % 4 === 0 ? yardFilmFor(content) : undefined,
    hits: 60 + ((index * 173) % 900),
    updateTime: published(Math.floor((index * 5) / offers.sell.length), 480 + ((index * 137) % 560)).updateTime,
    isCall: true,
  };
});

const listed = [...sources, ...featured].sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/** What is for sale, newest first. Users add to it, so lists must ask anew each time. */
export const goodsSources: readonly GoodsSource[] = listed;

/**
 * Raised before use: 588 samples make this 660589, and the first published offer gets 660590.
 */
let lastId = FIRST_ID + sources.length;

export function publishGoods(facts: Omit<GoodsSource, 'id' | 'hits' | 'updateTime' | 'isCall'>): GoodsSource {
  // The fields set here come after the spread and so win over the facts.
  const source = { ...facts, id: ++lastId, hits: 0, updateTime: now(), isCall: true };
  listed.unshift(source);
  return source;
}

export function takeDownGoods(source: GoodsSource): void {
  // Pass the listed object itself, as findGoodsSource returns it: indexOf compares by identity.
  listed.splice(listed.indexOf(source), 1);
}

export const findGoodsSource = (id: unknown) => goodsSources.find((source) => String(source.id) === String(id));

export const goodsOf = (ownerId: number) => goodsSources.filter(({ company }) => company.ownerId === ownerId);
