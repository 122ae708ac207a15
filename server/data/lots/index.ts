import type { LotLabel } from '../../../src/services/lots/lotSummary';
import { photoOf } from '../../pictures';
import { daysAgo, now, published } from '../calendar';
import { yardFilmFor } from '../videos/clips';
import { auctionHouses, factories, type Factory } from './factories';
import { lotText } from './lotText';
import { type Ware, waresOf } from './wares';

export { infoTypes, industries } from './wares';

/** Something on the disposal board. */
export type Lot = {
  id: number;
  label: LotLabel;
  title: string;
  owner: Factory;
  /** Who holds an auction for the owner. */
  agency?: Factory;
  ware: Ware;
  noticeType: string;
  biddingMethod: string;
  price: string;
  pictures: string[];
  video?: string;
  /** HTML. */
  content: string;
  attachments: string[];
  /** Some buyers leave no number. */
  isCallable: boolean;
  /** Only members may read its text and call. */
  membersOnly: boolean;
  /** What lists show: a clock time for today's, else the date. */
  time: string;
  /** Date and time. */
  updateTime: string;
  /** Date and time until which offers are taken. */
  deadline: string;
};

type LotState = '报名中' | '今日截止' | '已结束';
export const lotStates: readonly LotState[] = ['报名中', '今日截止', '已结束'];

/** How far a lot is at this moment. */
export function stateOf({ deadline }: Pick<Lot, 'deadline'>): LotState {
  const moment = now();
  if (deadline <= moment) return '已结束';
  return deadline.slice(0, 10) === moment.slice(0, 10) ? '今日截止' : '报名中';
}

export const noticeTypes = ['竞价公告', '拍卖公告', '报价邀请', '招标公告'];
export const biddingMethods = ['网络竞价', '现场拍卖', '密封报价', '公开招标'];

const LABELS: readonly LotLabel[] = ['auction', 'sell', 'dispose', 'buy'];
const COUNT = 300;
const FIRST_ID = 670_001;
const DAYS = 40;

const amount = ({ quantity, unit, name }: Ware) => (quantity === 1 ? name : `${quantity}${unit}${name}`);

/** Each kind has its own way to say what it is about. */
const TITLES: Record<LotLabel, (ware: Ware, owner: Factory, index: number) => string> = {
  sell: (ware, { city }, index) =>
    `${city}：${amount(ware)}${['，现场看货，价高者得', '转让，可开13%专票', '急售，随时装车'][index % 3]}`,
  buy: (ware, { city }, index) =>
    `${['长期求购', '求购', '高价求购'][index % 3]}${amount(ware)}，${city}及周边可上门`,
  dispose: (ware, { shortName }) => `${shortName}${amount(ware)}处置公告`,
  auction: (ware, { shortName }, index) =>
    `${shortName}${amount(ware)}${['公开竞价公告', '拍卖公告', '报价邀请', '处置招标公告'][index % 4]}`,
};

const yuan = (value: number) => (value >= 100_000 ? `${Number((value / 10_000).toFixed(1))}万元` : `${value}元`);

function priceOf({ price, quantity, unit }: Ware, label: LotLabel, index: number): string {
  if (label === 'auction') return `起拍${yuan(price * quantity * 0.8)}`;
  return index % 5 === 4 ? '面议' : `${yuan(price)}/${unit}`;
}

/** A third are over, a few end today, the others are open. */
function deadlineOf(days: number, turn: number): string {
  if (turn % 9 === 4) return `${daysAgo(0)} 23:30`;
  if (turn % 3 === 0 && days > 1) return `${daysAgo(Math.ceil(days / 2))} 17:00`;
  return `${daysAgo(-2 - (turn % 26))} 17:00`;
}

function lot(index: number): Lot {
  const label = LABELS[index % LABELS.length];
  const turn = Math.floor(index / LABELS.length);
  const owner = factories[(index * 19 + turn * 7) % factories.length];
  const stock = waresOf(owner.industry);
  const model = stock[Math.floor(index / 7) % stock.length];
  const isWhole = model.quantity === 1;
  const ware = { ...model, quantity: isWhole ? 1 : model.quantity + ((index * 7) % 11) * Math.ceil(model.quantity / 20) };
  const days = Math.floor((index * DAYS) / COUNT);
  const isAuction = label === 'auction';
  const deadline = deadlineOf(days, turn);
  const pictureCount = label === 'buy' ? index % 3 : 1 + (turn % 5);
  return {
    id: FIRST_ID + index,
    label,
    title: TITLES[label](ware, owner, turn),
    owner,
    agency: isAuction && turn % 3 !== 2 ? auctionHouses[turn % auctionHouses.length] : undefined,
    ware,
    noticeType: isAuction ? noticeTypes[turn % noticeTypes.length] : '',
    biddingMethod: isAuction ? biddingMethods[turn % biddingMethods.length] : '',
    price: priceOf(ware, label, turn),
    pictures: Array.from({ length: pictureCount }, (_, view) => photoOf(ware.name, index * 5 + view)),
    video: label !== 'buy' && turn % 6 === 1 ? yardFilmFor(ware.name) : undefined,
    content: lotText({ label, owner, ware, deadline }),
    attachments: isAuction && turn % 2 === 0 ? ['竞价文件', '物资明细表'] : [],
    isCallable: label !== 'buy' || turn % 12 !== 3,
    membersOnly: turn % 3 === 1,
    ...published(days, 1075 - ((index * 83) % 600)),
    deadline,
  };
}

const board: Lot[] = Array.from({ length: COUNT }, (_, index) => lot(index)).sort((one, other) =>
  other.updateTime.localeCompare(one.updateTime),
);

/** The disposal board, newest first: auctions, supply, notices of factories and purchases in equal parts. */
export const lots: readonly Lot[] = board;

/** Puts what a user has published on the board; lists must ask `lots` anew each time. */
export function publishLot(facts: Omit<Lot, 'id' | 'time' | 'updateTime' | 'deadline'>): Lot {
  const updateTime = now();
  const published: Lot = {
    ...facts,
    id: FIRST_ID + board.length,
    time: updateTime.slice(11),
    updateTime,
    deadline: `${daysAgo(-30)} 17:00`,
  };
  board.unshift(published);
  return published;
}

export const findLot = (id: unknown) => lots.find((one) => String(one.id) === String(id));
