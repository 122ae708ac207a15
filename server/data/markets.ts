import { type Channel, channels, type Product, productsBy, type Variety } from './commodities';
import { provinces } from './places';

/** The prices of one variety in one province, which the app lists together. */
export type Market = {
  id: number;
  title: string;
  channel: Channel;
  variety: Variety;
  province: string;
  products: readonly Product[];
  /** Everybody may see its prices. */
  isOpen: boolean;
};

/** A province's id in the filters of markets; 0 stands for all of them. */
export const areaId = (province: string): number => provinces.indexOf(province) + 1;

function marketsOf(channel: Channel, variety: Variety): Market[] {
  const products = productsBy({ varietyId: variety.id });
  return [...new Set(products.map(({ place }) => place.province))].map((province, index) => ({
    id: variety.id * 100 + areaId(province),
    title: `${province}${variety.name}价格`.replace('报价价格', '报价'),
    channel,
    variety,
    province,
    products: products.filter(({ place }) => place.province === province),
    isOpen: index === 0,
  }));
}

export const markets: readonly Market[] = channels.flatMap((channel) =>
  channel.varieties.flatMap((variety) => marketsOf(channel, variety)),
);

export const findMarket = (id: unknown) => markets.find((market) => String(market.id) === String(id));

const openProducts = new Set(markets.flatMap(({ isOpen, products }) => (isOpen ? products.map(({ id }) => id) : [])));

/** Whether everybody may see the price of a product. */
export const isOpenProduct = (id: number | undefined): boolean => id !== undefined && openProducts.has(id);
