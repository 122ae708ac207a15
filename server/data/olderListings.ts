/*
 * Finds an item of any of six kinds by its id and retells it in the one shape that the older
 * boards show. `findOlderListing` asks the sources in turn, and the first that knows the id hands
 * its item to the function for that kind. Those functions build the HTML, the terms of sale and
 * the phone number at each lookup, so nothing is kept between calls.
 */
import type { DisposalInfoDetail, SaleTerms } from '../../src/pages/auction/olderListing';
import { photoOf } from '../pictures';
import { type Article, findArticle } from './articles';
import { text, typedText } from './articles/article';
import { daysAgo } from './calendar';
import { type DisposalNotice, findDisposalNotice } from './disposalNotices';
import { findGoodsSource, type GoodsSource } from './goodsSources';
import { feed, type FeedRow } from './home/feed';
import { findLot, type Lot } from './lots';
import { factories } from './lots/factories';
import { allMetalOffers, type MetalOffer } from './metalOffers';
import { person } from './people';

/** What the older boards tell of an item, with the number of the one who offers it. */
export type OlderListing = Omit<DisposalInfoDetail, 'isFavorite' | 'roleID' | 'sms' | 'tel'> & {
  id: number;
  phone: string;
  /** The names of documents that belong to it. */
  attachments?: string[];
};

const list = (...facts: string[]) => `<ul>${facts.map((fact) => `<li>${fact}</li>`).join('')}</ul>`;
const image = (address: string) => (address ? `<p><img src="${address}"></p>` : '');
/**
 * Takes the digits right before the first 吨 that has any: 重废300吨 gives 300. Without a match
 * `Number` gives NaN, which `||` turns into undefined, as it does with 0.
 */
const tonsIn = (words: string) => Number(/(\d+)吨/.exec(words)?.[1]) || undefined;
/**
 * A negative number of days lies ahead. It is a function so that the thirty days are counted anew
 * at each lookup.
 */
const validity = () => daysAgo(-30);

const ofLot = ({ id, label, title, owner, agency, ware, ...lot }: Lot): OlderListing => {
  // Only these two labels carry terms of sale; for the rest `skuJson` stays blank.
  const isSale = label === 'auction' || label === 'dispose';
  // The value is the unit price times the quantity, in units of 10,000: 2400 × 350 = 840,000 gives
  // 84.0万元.
  const terms: SaleTerms = {
    evaluationValue: `${((ware.price * ware.quantity) / 10_000).toFixed(1)}万元`,
    auctionBidsTime: lot.deadline,
    company: owner.name,
    agencyCompany: agency?.name,
  };
  // A lot whose price is 面议 shows none; otherwise price and unit are joined, as in 2400/吨.
  return {
    id,
    title,
    content: lot.content + lot.pictures.map(image).join(''),
    imgUrl: lot.pictures[0],
    tradeAddress: owner.city + owner.district,
    updateTime: lot.updateTime,
    varietyName: owner.industry,
    quantity: ware.quantity,
    unit: ware.unit,
    price: lot.price === '面议' ? '' : `${ware.price}/${ware.unit}`,
    skuJson: isSale ? JSON.stringify(terms) : '',
    phone: owner.contacts[0].tel,
  };
};

const ofDisposalNotice = ({ id, title, owner, ware, value, ...notice }: DisposalNotice): OlderListing => {
  // Here `value` is already the whole sum, so it is only divided: 1,260,000 gives 126.0万元.
  const terms: SaleTerms = {
    evaluationValue: `${(value / 10_000).toFixed(1)}万元`,
    auctionBidsTime: notice.deadline,
    company: owner.name,
  };
  return {
    id,
    title,
    content: notice.content,
    attachments: notice.attachments,
    imgUrl: notice.pictures[0],
    tradeAddress: owner.city + owner.district,
    updateTime: notice.updateTime,
    varietyName: owner.industry,
    quantity: ware.quantity,
    unit: ware.unit,
    skuJson: JSON.stringify(terms),
    phone: owner.contacts[0].tel,
  };
};

/** Notices of sales that stand among the news. */
const ofNotice = ({ id, text: title, time, defaultPicUrl }: FeedRow): OlderListing => {
  // The row names no seller, so its id picks one, and the same id leads to the same factory as
  // long as the list keeps its length and order.
  const owner = factories[id % factories.length];
  const terms: SaleTerms = { auctionBidsTime: `${daysAgo(-12)} 17:00`, company: owner.name };
  return {
    id,
    title,
    content:
      text(`${title}，现公开征集受让方，欢迎具备资质的单位报名。`) +
      list('看货：工作日9:00至16:00，请提前一天预约', '付款：成交后5个工作日内付清', '清场：付清后10个工作日内') +
      image(defaultPicUrl),
    imgUrl: defaultPicUrl,
    tradeAddress: owner.city,
    updateTime: time,
    varietyName: owner.industry,
    skuJson: JSON.stringify(terms),
    phone: owner.contacts[0].tel,
  };
};

/**
 * The first of `kinds` serves as the variety and the last as the product's name; with a single
 * kind they are the same. The offer has no contact of its own, so its number picks a person.
 */
const ofMetals = ({ id, text: title, city, kinds, updateTime, defaultPicUrl }: MetalOffer): OlderListing => ({
  id: Number(id),
  title: title!,
  content:
    list(`品名：${kinds.at(-1)}`, `所在地：${city}`, '提货：仓库自提，可看货过磅') +
    text('价格随当日行情，以电话确认为准，量大可议。') +
    image(defaultPicUrl ?? ''),
  imgUrl: defaultPicUrl,
  tradeAddress: city,
  updateTime,
  varietyName: kinds[0],
  quantity: tonsIn(title!),
  unit: '吨',
  expireUpdateTime: validity(),
  phone: person(Number(id)).tel,
});

/** Raw materials, which are offered among the news of their section. */
const ofReport = ({ id, title, body, province, channel, summary, updateTime, picture: address }: Article): OlderListing => ({
  id,
  title,
  content: body + image(address ?? photoOf(title, id)),
  imgUrl: address,
  tradeAddress: province,
  updateTime,
  varietyName: channel,
  quantity: tonsIn(summary),
  unit: '吨',
  expireUpdateTime: validity(),
  phone: person(id).tel,
});

const ofGoods = ({ id, content, company, quantity, unit, photos, updateTime }: GoodsSource): OlderListing => ({
  id,
  title: `${company.shortName}：${content}`,
  content: typedText(content) + photos.map(image).join(''),
  imgUrl: photos[0],
  tradeAddress: company.address,
  updateTime,
  quantity,
  unit,
  expireUpdateTime: validity(),
  phone: company.contacts[0].tel,
});

/**
 * Gives undefined for a missing item, and for false as well: `??` passes over undefined but would
 * stop at false.
 */
const made = <Item>(item: Item | undefined | false, make: (item: Item) => OlderListing) => (item ? make(item) : undefined);

/** Whatever the older boards show, by its id; the ids of all kinds differ. */
export function findOlderListing(id: unknown): OlderListing | undefined {
  // Compares as text, because ids are numbers in some sources and strings in others, and the one
  // asked for may be either.
  const isIt = (one: { id: number | string }) => String(one.id) === String(id);
  const article = findArticle(id);
  // The order matters only if two sources share an id, when the earlier one wins. Later sources
  // are not searched once one has matched.
  return (
    made(findLot(id), ofLot) ??
    made(findDisposalNotice(id), ofDisposalNotice) ??
    made(allMetalOffers.find(isIt), ofMetals) ??
    made(article?.isLot && article, ofReport) ??
    made(findGoodsSource(id), ofGoods) ??
    made(feed.find((row) => row.type === 'zichan' && isIt(row)), ofNotice)
  );
}
