import type { MillOffer, RankedMaterial } from '../../src/pages/spot/ranking';
import { accountOf } from '../users/accounts';
import type { Actions } from '../action';
import { millPrices, type MillPrice, scrapKinds } from '../data/millPrices';
import { findMill, type Mill } from '../data/mills';
import { kilometres } from '../data/places';
import { CLOSED, quoteOf } from '../data/prices';
import { pageOf } from '../requests/paging';
import { maySeeMill } from '../memberships/prices';
import { hasRight } from '../memberships/rights';
import { found } from '../requests/search';

const SCRAP_STEEL = 21;
const RANKED = 5;

type Offer = { price: MillPrice; mill: Mill; today: number };

const offers = (): Offer[] =>
  millPrices
    .map((price) => ({ price, mill: findMill(price.factoryID)!, today: quoteOf(price).price }))
    .filter(({ mill }) => !mill.isClosed);

const dearestFirst = (one: Offer, other: Offer) => other.today - one.today;

/** Reads "latitude,longitude"; nothing where the phone does not know its place. */
function spotOf(lal: unknown): { lat: number; lng: number } | null {
  const [lat, lng] = String(lal ?? '').split(',').map(Number);
  return lat && lng ? { lat, lng } : null;
}

export const millRankingActions: Actions = {
  /** The service publishes this board: everybody may see what the mills on it pay. */
  'index/duvAvavLongHuList.do': ({ pid }, session): RankedMaterial[] => {
    const all = offers().sort(dearestFirst);
    return scrapKinds.map((name) => ({
      name,
      role: hasRight(accountOf(session), 'channel', pid || SCRAP_STEEL),
      solrFactoryLastData: all
        .filter(({ price }) => price.name === name)
        .slice(0, RANKED)
        .map(({ mill, today }) => ({ factoryName: mill.name, avgPrice: today })),
    }));
  },

  'index/getProductLastData.do': ({ sortType, province, lal, keyword, pid, ...page }, session) => {
    const role = hasRight(accountOf(session), 'channel', pid || SCRAP_STEEL);
    const spot = spotOf(lal);
    const distance = ({ mill }: Offer) => (spot ? kilometres(mill, spot) : 0);
    const rows = found(
      offers().filter(({ mill }) => !province || mill.province === province),
      ({ price, mill }) => [price.name, mill.name],
      keyword,
    );
    rows.sort(sortType === 'distance' ? (one, other) => distance(one) - distance(other) : dearestFirst);
    const list = pageOf(rows, page).map(({ price, mill, today }): MillOffer => ({
      id: price.id,
      name: price.name,
      factoryID: mill.id,
      factoryName: mill.name,
      province: mill.province,
      city: mill.city,
      thickness: price.thickness.split(',')[0],
      size: price.size.split(',')[0],
      priceStr: maySeeMill(mill, session) ? String(today) : CLOSED,
      dist: spot && kilometres(mill, spot).toFixed(1),
    }));
    return { role, list };
  },
};
