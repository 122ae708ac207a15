/*
 * Fills the circles with sample posts and takes in those that users publish. Each circle's plan
 * sets how many posts it gets; arithmetic on their positions picks goods, place, amount, price and
 * time, and a fitting company becomes the owner. The posts are then sorted by time and numbered.
 * Readers and `publishPost` share one array, so a new post shows up at once, but it lasts only as
 * long as the process.
 */
import type { PostType } from '../../../src/services/market/quanPost';
import { photoOf } from '../../pictures';
import { text } from '../articles/article';
import { now, published } from '../calendar';
import { companiesIn, type Company, findCompany, type TradeName } from '../companies';
import { type Place, places } from '../places';
import { circles, type CircleWare } from '.';

/** Who stands behind a post, and what others see of their shop. */
type PostOwner = { id: number; name: string; contact: string; phone: string; products: string; address: string };

export type CirclePost = {
  id: number;
  type: PostType;
  circleId: number;
  vid: number | string;
  title: string;
  /** HTML. */
  content: string;
  /**
   * Null in the sample's requests, which name no price.
   */
  price: number | null;
  quantity: string;
  unit: string;
  place: Pick<Place, 'province' | 'city' | 'district'>;
  photos: string[];
  properties?: Record<string, string>;
  owner: PostOwner;
  hits: number;
  /** A clock time for today's, else the date. */
  datetime: string;
};

const FIRST_ID = 680_001;
const DAYS = 12;
/** Every so many posts somebody looks for goods. */
const REQUESTS = 3;

const REMARKS = ['现货可提', '长期供应', '可开专票', '量大从优', '支持看货过磅', '当日装车'];
const TERMS = ['现款结算', '长期收购', '量大价优', '车到付款'];
const GRADES = ['一级', '二级', '统货'];
const PACKINGS = ['散装', '打包', '吨袋'];

/**
 * Gives undefined for an unknown company; a known one must have at least one contact.
 */
export function ownerOf(companyId: unknown): PostOwner | undefined {
  const company = findCompany(companyId);
  return company && {
    id: company.id,
    name: company.name,
    contact: company.contacts[0].name,
    phone: company.contacts[0].tel,
    products: company.sells,
    address: company.address,
  };
}

/**
 * Matches in both directions, so a shop that sells 废钢 fits 重型废钢, and the reverse.
 */
const sells = ({ name }: CircleWare) => (company: Company) =>
  company.sells.split('、').some((goods) => name.includes(goods) || goods.includes(name));

/** A company of the trade that deals in such goods, from the province where there is one. */
function companyFor(trade: TradeName, ware: CircleWare, { province }: Place, index: number): Company {
  // Each wish is dropped when nobody meets it: first the goods, then the province. The trade
  // itself must have a company, or the caller fails on reading its id.
  const all = companiesIn(trade);
  const fitting = all.some(sells(ware)) ? all.filter(sells(ware)) : all;
  const near = fitting.filter((company) => company.province === province);
  return (near.length ? near : fitting)[index % (near.length || fitting.length)];
}

/**
 * Four numbers are set aside per post, so no two posts ask for the same one: index 5 has two
 * photos, 20 and 21.
 */
const photosFor = ({ name }: CircleWare, index: number) =>
  Array.from({ length: 1 + (index % 4) }, (_, view) => photoOf(name, index * 4 + view));

/**
 * `place` counts within the circle, `index` across all circles.
 */
function post({ posts: count, trade, wares }: (typeof circles)[number], place: number, index: number) {
  // Moves on by one ware after each round. With three wares, every third post would otherwise
  // request the same one; now places 2, 5 and 8 take wares 2, 0 and 1.
  const ware = wares[(place + Math.floor(place / wares.length)) % wares.length];
  const where = places[(index * 7) % places.length];
  const isOffer = place % REQUESTS !== REQUESTS - 1;
  const quantity = 20 + ((index * 37) % 60) * 5;
  // Stays within 3% of the usual price, in tens: index 1 makes 2180 * 1.03 = 2245.4, so 2250.
  const price = Math.round((ware.price * (0.97 + ((index * 13) % 7) / 100)) / 10) * 10;
  const words = isOffer ? REMARKS[index % REMARKS.length] : TERMS[index % TERMS.length];
  // From 08:00 to 17:19, in minutes since midnight.
  const minute = 480 + ((index * 137) % 560);
  // Spreads the circle over twelve days, lowest places newest. `published` goes a day further back
  // if the minute hadn't come today when the server started.
  const { time, updateTime } = published(Math.floor((place * DAYS) / count), minute);
  return {
    type: isOffer ? 'sell' : 'buy',
    circleId: ware.circleId,
    vid: ware.vid,
    title: isOffer ? `${where.city}${ware.name} ${quantity}吨，${words}` : `求购${ware.name} ${quantity}吨，${words}`,
    content: isOffer
      ? text(`${ware.name}现有${quantity}吨，存放在${where.city}，${words}。`) + text('提货前请提前一天电话联系，价格以当日确认为准。')
      : text(`长期收购${ware.name}，本次需要${quantity}吨，${words}。`) + text('有货请电话联系，可上门看货。'),
    price: isOffer ? price : null,
    quantity: String(quantity),
    unit: '吨',
    place: where,
    photos: isOffer ? photosFor(ware, index) : [],
    ...(isOffer && {
      properties: { 品名: ware.name, ...(!/[一二三]级/.test(ware.name) && { 等级: GRADES[index % GRADES.length] }), 包装: PACKINGS[index % PACKINGS.length] },
    }),
    owner: ownerOf(companyFor(trade, ware, where, index).id)!,
    hits: 12 + ((index * 173) % 700),
    datetime: time,
    updateTime,
  } satisfies Omit<CirclePost, 'id'> & { updateTime: string };
}

const board: CirclePost[] = circles
  .flatMap((circle) => Array.from({ length: circle.posts }, (_, place) => ({ circle, place })))
  .map(({ circle, place }, index) => post(circle, place, index))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime))
  .map(({ updateTime: _, ...facts }, index) => ({ ...facts, id: FIRST_ID + index }));

/** What traders offer and look for in the circles, newest first; posts of users join them. */
export const circlePosts: readonly CirclePost[] = board;

export const findCirclePost = (id: unknown) => board.find((one) => String(one.id) === String(id));

export function publishPost(facts: Omit<CirclePost, 'id' | 'hits' | 'datetime'>): void {
  // Goes in front to keep the newest first. Since posts are only ever added, the length gives a
  // free id: after 404 sample posts comes 680405.
  board.unshift({ ...facts, id: FIRST_ID + board.length, hits: 0, datetime: now().slice(11) });
}
