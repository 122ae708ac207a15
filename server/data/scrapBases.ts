import type { ScrapBase } from '../../src/services/market/scrapBase';
import { found } from '../requests/search';
import { type Product, products, productsBy } from './commodities';
import { type Company, type TradeName } from './companies';
import { kilometres } from './places';
import { quoteOf } from './prices';

type Spot = { lng: number; lat: number };

/** What single yards want beside the usual scrap. */
const SPECIALITIES = ['冲豆', '铸铁件', '报废船板', '火车轮', '不锈钢边角料', '废旧钢筋', '机床床身'];

export const specialityOf = ({ id, trade, ownerId }: Company) =>
  trade === 'yard' && !ownerId ? SPECIALITIES[id % SPECIALITIES.length] : '';

/** Whether the service has looked at its books. */
export const isCertified = ({ id, ownerId }: Company) => !ownerId && id % 3 !== 2;

/** The position in a request, when the phone knows one. */
export function spotOf({ lng, lat }: { lng?: unknown; lat?: unknown }): Spot | null {
  const spot = { lng: Number(lng), lat: Number(lat) };
  return lng && lat && Number.isFinite(spot.lng + spot.lat) ? spot : null;
}

const distanceOf = (company: Company, spot: Spot) => Math.round(kilometres(company, spot) * 10) / 10;

export function baseRow(company: Company, spot: Spot | null): ScrapBase {
  return {
    corpID: company.id,
    corpName: company.name,
    address: company.address,
    firstAvatar: company.photos[0],
    period: company.ownerId ? 0 : company.id % 6,
    productivity: company.capacity,
    distance: spot && distanceOf(company, spot),
  };
}

/** The nearest first; without a position they stay as they are. */
export const nearestFirst = (some: readonly Company[], spot: Spot | null): Company[] =>
  spot ? [...some].sort((one, other) => kilometres(one, spot) - kilometres(other, spot)) : [...some];

type Wanted = { province?: unknown; city?: unknown; keyword?: unknown };

const takesAll = (place: unknown) => !place || place === '全国' || place === '全部';
const textsOf = (company: Company) => [company.name, company.address, company.buys, specialityOf(company)];

/** Those in a place that have the keyword in their name, their address or what they buy. */
export function companiesWhere(some: readonly Company[], { province, city, keyword }: Wanted): Company[] {
  const there = some.filter(
    (one) =>
      (takesAll(province) || one.province === province) &&
      (takesAll(city) || one.city === city || one.district === city || one.district.slice(0, -1) === city),
  );
  return found(there, textsOf, keyword);
}

/** Who stands in a section's directories. */
const TRADES: Record<number, TradeName> = {
  7: 'metals', 11: 'steel', 20: 'metals', 36: 'ore', 52: 'alloy', 98: 'paper', 486: 'metals', 1000: 'metals', 2000: 'metals', 2706: 'dismantler',
};
export const tradeOfSection = (pid: unknown): TradeName => TRADES[Number(pid)] ?? 'yard';

const CHANNELS: Partial<Record<TradeName, number>> = {
  yard: 21, dismantler: 2706, metals: 20, paper: 98, alloy: 52, steel: 11, ore: 36,
};
const MOST_PRICES = 7;

/** Makers of alloys quote their own, all others whatever their trade deals in. */
const dealsIn = ({ trade, sells }: Company) => ({ variety }: Product) => trade !== 'alloy' || sells.includes(variety.name);

/** What the company pays for, as it is quoted in the nearest city. Those of users name no prices. */
export function productsAt(company: Company): Product[] {
  const channelId = company.ownerId ? undefined : CHANNELS[company.trade];
  const quoted = channelId ? products.filter(({ channel }) => channel.id === channelId).filter(dealsIn(company)) : [];
  if (!quoted.length) return [];
  const nearest = quoted.reduce((best, next) =>
    kilometres(next.place, company) < kilometres(best.place, company) ? next : best,
  );
  return productsBy({ channelId, city: nearest.city }).filter(dealsIn(company)).slice(0, MOST_PRICES);
}

/** What the company pays at present. */
export const pricesAt = (company: Company): { name: string; price: string; uad: string; unit: string }[] =>
  productsAt(company).map((product) => {
    const { priceStr: price, uad } = quoteOf(product);
    return { name: product.grade, price, uad, unit: product.unit };
  });
