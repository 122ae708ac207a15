import { chance } from './chance';
import { picture } from '../pictures';
import { table, text } from './articles/article';
import { daysOfTrade, hasCome, isTradingDay, monthAndDay, PRICES_KNOWN, publishedOn } from './calendar';
import { pricesOfMill } from './millPrices';
import { type Mill, mills } from './mills';
import { marketChange } from './marketMoves';
import { changeText, CLOSED, quoteClock, quoteOf } from './prices';
import type { Reading } from './readings';

const DAYS_KEPT = 22;
/** The share of mills that announce today what they will pay tomorrow, and in how many minutes all have done so. */
const ANNOUNCE = 0.3;
const ANNOUNCING_MINUTES = 90;
export const TOMORROW = -1;

/** What a mill does with its prices on one day: the change in yuan, or nothing when it does not buy. */
export type Adjustment = { mill: Mill; change: number | null };

/** When a mill tells of a change: one of its own day among the first, one of tomorrow's once today's are known. */
const clockOf = ({ id }: Mill, from: number) => (from === TOMORROW ? PRICES_KNOWN + (id % ANNOUNCING_MINUTES) : quoteClock(id));

function announced(mill: Mill): number {
  const next = chance(mill.id);
  if (next() > ANNOUNCE || !isTradingDay(0) || !isTradingDay(TOMORROW) || !hasCome(0, clockOf(mill, TOMORROW))) return 0;
  return (1 + Math.floor(next() * 4)) * (next() < 0.5 ? -10 : 10);
}

/** What every mill did so many days ago; -1 is tomorrow, as far as it is known. */
export const adjustmentsOn = (days: number): Adjustment[] =>
  mills.map((mill) => {
    if (mill.isClosed) return { mill, change: null };
    return { mill, change: days === TOMORROW ? announced(mill) : marketChange(pricesOfMill(mill.id), days) };
  });

/** "上调30元/吨" */
const inWords = (change: number) => `${change > 0 ? '上调' : '下调'}${Math.abs(change)}元/吨`;

/** A mill's notice to its suppliers. */
export type MillNotice = {
  id: number;
  mill: Mill;
  change: number;
  uad: string;
  title: string;
  text: string;
  time: string;
  updateTime: string;
  /** How many days ago it takes effect. */
  from: number;
};

const FIRST_ID = 800_001;

function noticeOf({ mill, change }: Adjustment, from: number): MillNotice | [] {
  if (!change) return [];
  const isAhead = from === TOMORROW;
  const [first] = pricesOfMill(mill.id);
  const price = quoteOf(first, Math.max(0, from)).price + (isAhead ? change : 0);
  const uad = inWords(change);
  return {
    id: FIRST_ID + mills.indexOf(mill) * 100 + from + 1,
    mill,
    change,
    uad,
    title: `${mill.name}废钢采购价格${uad}`,
    text: `${monthAndDay(from)}${isAhead ? '零时' : ''}起废钢采购价格${uad}，调后${first.name}执行${price}元/吨，其余料型同步调整。`,
    ...publishedOn(Math.max(0, from), clockOf(mill, from)),
    from,
  };
}

/** The notices of the last month and those for tomorrow, newest first. */
export const millNotices: readonly MillNotice[] = [TOMORROW, ...daysOfTrade(DAYS_KEPT)]
  .flatMap((from) => adjustmentsOn(from).flatMap((adjustment) => noticeOf(adjustment, from)))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

const byId = new Map(millNotices.map((notice) => [String(notice.id), notice]));

/** What the mill pays for each kind from then on; those who may not see its prices read only the first, which it has told everybody. */
export function noticeTable({ mill, change, from }: MillNotice, isOpen: boolean): string {
  const rows = pricesOfMill(mill.id).map((kind, row) => {
    const { price } = quoteOf(kind, Math.max(0, from));
    const shown = from === TOMORROW ? price + change : price;
    return [kind.name, isOpen || row === 0 ? shown : CLOSED, changeText(change)];
  });
  return table(['料型', '价格(元/吨)', '涨跌'], rows) + (isOpen ? '' : text('其余料型的价格，开通会员后即可查看。'));
}

/** The article behind a notice. */
export function findMillNotice(id: unknown): Reading | undefined {
  const notice = byId.get(String(id));
  if (!notice) return undefined;
  const { mill } = notice;
  const bodyFor = (isOpen: boolean) =>
    text(`${mill.name}通知：${notice.text}`) + noticeTable(notice, isOpen) + text('以上为不含税到厂价，在途车辆按到厂时间结算。');
  return {
    id: notice.id,
    title: notice.title,
    time: notice.time,
    updateTime: notice.updateTime,
    summary: notice.text,
    channel: '钢厂',
    factoryID: mill.id,
    picture: picture('mill', mill.id),
    body: bodyFor(true),
    closedBody: bodyFor(false),
  };
}
