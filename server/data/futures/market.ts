import type { FuturesQuote } from '../../../src/services/futures/quote';
import type { MinuteRow } from '../../../src/services/futures/minutes';
import { chance } from '../chance';
import { present } from '../../clock';
import { daysAgo } from '../calendar';
import { historyOf } from '../prices';
import { type Bar, oldBars } from './bars';
import type { Contract } from './contracts';
import { axisOf, finishedDay, hasClosed, latestDay, minutesTraded } from './tradingClock';

/** Prices change as often as the app asks for them. */
const MOMENT_MS = 3000;
/** How many ticks a price strays within a minute. */
const STRAY = 2;
/** How far a price can fall in a day. */
const LIMIT = 0.08;
/** How far the last price of a day that is still to come lies from the day before. */
const AHEAD = 0.01;

const tidy = (price: number) => Number(price.toFixed(4));
const round = (price: number, { variety: { tick } }: Contract) => tidy(Math.round(price / tick) * tick);

/** One contract is at its limit today, from the first minute on. */
const isAtLimit = ({ variety, isMain }: Contract, date: string) => variety.code === 'lc' && !isMain && date !== finishedDay;
const isTraded = ({ variety }: Contract) => variety.turnover > 0;

type Minute = { clock: string; price: number; volume: number; position: number };
type Day = { date: string; axis: { clock: string; at: number }[]; open: number; settled: number; minutes: Minute[] };

/** From the opening price a random way to the last one, with more trade at the ends of the day. */
function dayOf(contract: Contract, date: string, settled: number): Day {
  const { priced, variety, share } = contract;
  const next = chance(Number(date.replaceAll('-', '')) ^ (priced.id * 7));
  const axis = axisOf(contract.sessions);
  const isStill = isAtLimit(contract, date);
  const limit = round(settled * (1 - LIMIT), contract);
  const open = isStill ? limit : round(settled * (1 + (next() - 0.5) * 0.008), contract);
  const [quote] = historyOf(priced, date, date);
  const last = isStill ? limit : (quote?.price ?? round(settled * (1 + (next() - 0.5) * 2 * AHEAD), contract));

  const steps = axis.map(() => next() - 0.5);
  const sum = steps.reduce((total, step) => total + step, 0);
  const reach = isStill ? 0 : (priced.price * 0.012) / Math.sqrt(axis.length);
  const perMinute = (variety.turnover * share * 1000) / axis.length;
  let way = 0;
  let position = Math.round(variety.turnover * share * 1300);
  const minutes = axis.map(({ clock }, index) => {
    way += steps[index];
    const done = index / (axis.length - 1);
    const price = round(open + (last - open) * done + (way - sum * done) * reach * 3.4, contract);
    const eager = 0.33 + 2 * (done - 0.5) ** 2 + next();
    position += Math.round((next() - 0.48) * perMinute * 0.2);
    return { clock, price, volume: Math.round(perMinute * eager), position };
  });
  return { date, axis, open, settled, minutes };
}

/** A trading day as a bar, as far as it has gone. Its ends are as far off as prices can stray, and so never come closer. */
function barOf(contract: Contract, { date, open, minutes: all }: Day, minutes = all): Bar {
  const room = isAtLimit(contract, date) ? 0 : STRAY * contract.variety.tick;
  const passed = [open, ...all.slice(0, minutes.length).map(({ price }) => price)];
  const volume = minutes.reduce((total, minute) => total + minute.volume, 0);
  const c = minutes[minutes.length - 1].price;
  const [h, l] = [tidy(Math.max(...passed) + room), tidy(Math.min(...passed) - room)];
  return { d: date, o: open, h, l, c, v: volume, j: round((open + h + l + 3 * c) / 6, contract) };
}

/** The latest trading day, and the bars of those before it, the oldest first. */
type Days = { before: Bar[]; latest: Day };

function daysOf(contract: Contract): Days {
  const old = oldBars(contract);
  const finished = dayOf(contract, finishedDay, old.at(-1)!.j);
  if (latestDay() === finishedDay) return { before: old, latest: finished };
  const bar = barOf(contract, finished);
  return { before: [...old, bar], latest: dayOf(contract, latestDay(), bar.j) };
}

const known = new Map<string, Days>();
function daysNow(contract: Contract): Days {
  const key = `${contract.code} ${latestDay()}`;
  const days = known.get(key) ?? daysOf(contract);
  known.set(key, days);
  return days;
}

/** The minutes that have begun; the price of the last one moves until the exchange has closed. */
function minutesNow(contract: Contract): Minute[] {
  const { date, axis, minutes } = daysNow(contract).latest;
  const begun = minutes.slice(0, Math.max(minutesTraded(axis), 1));
  const last = begun[begun.length - 1];
  const moment = Math.floor(present() / MOMENT_MS);
  const isStill = isAtLimit(contract, date) || hasClosed(axis);
  const stray = isStill ? 0 : Math.round((chance(moment ^ contract.priced.id)() - 0.5) * 2 * STRAY);
  return [...begun.slice(0, -1), { ...last, price: tidy(last.price + stray * contract.variety.tick) }];
}

const latestBar = (contract: Contract): Bar | null =>
  isTraded(contract) ? barOf(contract, daysNow(contract).latest, minutesNow(contract)) : null;

export function quoteNow(contract: Contract): FuturesQuote {
  const { date, settled, axis } = daysNow(contract).latest;
  const bar = latestBar(contract);
  const { code, name, variety } = contract;
  const { clock, position } = minutesNow(contract).at(-1)!;
  const shown = { code, name, symbol: code, prevsettlement: settled, XiaoShuWei: variety.digits, tradedate: date, ticktime: `${clock}:${hasClosed(axis) ? '00' : seconds()}` };
  if (!bar) return { ...shown, trade: 0, volume: 0, position: 0 };
  return { ...shown, trade: bar.c, open: bar.o, high: bar.h, low: bar.l, volume: bar.v, position };
}

const seconds = () => String(Math.floor(present() / 1000) % 60).padStart(2, '0');

/** Minute, price, average so far, volume and open interest. */
export function minuteRows(contract: Contract): MinuteRow[] {
  if (!isTraded(contract)) return [];
  let worth = 0;
  let volume = 0;
  return minutesNow(contract).map((minute) => {
    worth += minute.price * minute.volume;
    volume += minute.volume;
    return [minute.clock, minute.price, round(worth / Math.max(volume, 1), contract), minute.volume, minute.position];
  });
}

/** Two years of days, the oldest first. */
export function barsOf(contract: Contract): Bar[] {
  const { before } = daysNow(contract);
  const latest = latestBar(contract);
  return latest ? [...before, latest] : before;
}

/** How the trading day so many days ago ended: the change is, as in all quotes, that against the settlement before. */
export function closeOf(contract: Contract, days: number): { price: number; change: number } {
  const bars = barsOf(contract);
  const day = bars.findIndex(({ d }) => d === daysAgo(days));
  const { c: price } = bars[day];
  return { price, change: tidy(price - bars[day - 1].j) };
}

