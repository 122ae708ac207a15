import { type Place, placeNamed, provinces } from '../places';
import type { Priced } from '../prices';
import type { Channel, Variety } from './channel';
import { metalChannels } from './metals';
import { scrapChannels } from './scrap';
import { steelChannels } from './steel';

export type { Channel, Variety } from './channel';

/** One grade of one variety in one city; `quoteOf` and `historyOf` give its prices. */
export type Product = Priced & {
  channel: Channel;
  variety: Variety;
  /** "重废≥6mm". */
  grade: string;
  place: Place;
  /** "张家港": the place as the trade calls it. */
  city: string;
  unit: string;
};

/** The sections of the trade that have prices. */
export const channels: readonly Channel[] = [...scrapChannels, ...steelChannels, ...metalChannels];

export const findChannel = (id: unknown) => channels.find((channel) => String(channel.id) === String(id));

const PLACE_SHARE = 0.004;

function productsOf(channel: Channel, variety: Variety): Product[] {
  const { id, step, width, unit, grades, cities, follows = id } = variety;
  return Object.entries(grades).flatMap(([grade, usual], gradeIndex) =>
    cities.map((city, cityIndex) => {
      // The first city has the usual price, the others up to two hundredths more or less.
      const share = cityIndex ? (((cityIndex * 7) % 11) - 5) * PLACE_SHARE : 0;
      const place = placeNamed(city);
      return {
        id: id * 1000 + gradeIndex * 100 + cityIndex,
        market: follows,
        // Most prices of a variety in a province come out together.
        edition: (gradeIndex + cityIndex) % 4 === 3 ? undefined : id + provinces.indexOf(place.province),
        price: usual + Math.round((usual * share) / step) * step,
        step,
        width,
        channel,
        variety,
        grade,
        place,
        city,
        unit,
      };
    }),
  );
}

/** Every product that is quoted, by channel, variety, grade and city. */
export const products: readonly Product[] = channels.flatMap((channel) =>
  channel.varieties.flatMap((variety) => productsOf(channel, variety)),
);

/** A grade as traders name it without its variety: "重废≥6mm", but "废黄板纸A级". */
export const inTrade = ({ variety, grade }: Pick<Product, 'variety' | 'grade'>): string => (/级$|^统货$/.test(grade) ? variety.name + grade : grade);

/** What is collected is sold without tax. */
const COLLECTED = ['废钢', '废有色', '废不锈钢', '废纸', '废塑料', '汽车', '家电'];
/** Foundries and mills pay for pig iron by draft or in cash, and its prices differ by that. */
const PAID_BY_DRAFT = ['L8', 'Z18'];

/** Whether a price is with tax, as lists and certificates have it. */
export function taxOf({ channel, grade }: Pick<Product, 'channel' | 'grade'>): string {
  if (channel.name === '生铁') return PAID_BY_DRAFT.includes(grade) ? '承兑含税' : '现汇含税';
  return COLLECTED.includes(channel.name) ? '不含税' : '含税';
}

const byId = new Map(products.map((product) => [String(product.id), product]));

export const findProduct = (id: unknown) => byId.get(String(id));

/** A grade in a city that must have it. */
export function productIn(city: string, grade: string): Product {
  const product = products.find((one) => one.city === city && one.grade === grade);
  if (!product) throw new Error(`Nobody sells ${grade} in ${city}.`);
  return product;
}

/** What a list asks for; an id that is not given, or 0, takes all. */
type Wanted = { channelId?: unknown; varietyId?: unknown; province?: string | null; city?: string | null };

const fits = (wanted: unknown, id: number) => !wanted || String(wanted) === '0' || String(wanted) === String(id);

export function productsBy({ channelId, varietyId, province, city }: Wanted): Product[] {
  return products.filter(
    (product) =>
      fits(channelId, product.channel.id) &&
      fits(varietyId, product.variety.id) &&
      (!province || product.place.province === province) &&
      (!city || product.city === city || product.place.city === city),
  );
}
