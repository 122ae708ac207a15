import type { SmsMessage } from '../../../src/pages/home/sms/smsDays';
import { daysAgo, published, tradingDays } from '../calendar';
import { pricesOfMill } from '../millPrices';
import { type Mill, mills } from '../mills';
import { changeText, quoteOf } from '../prices';

const DAYS = 12;
const WEEKDAYS = '日一二三四五六';
const KINDS = 4;

/** How many days ago the latest days were on which mills told their prices, newest first. */
const daysBack = Array.from({ length: 30 }, (_, days) => days)
  .filter((days) => tradingDays.includes(daysAgo(days)))
  .slice(0, DAYS);

/** What a mill writes when it changes its prices; nothing on other days. */
function messageOf(mill: Mill, days: number): (SmsMessage & { clock: number }) | [] {
  const prices = pricesOfMill(mill.id).slice(0, KINDS);
  const quotes = prices.map((price) => quoteOf(price, days));
  if (!quotes.some(({ change }) => change)) return [];
  const lines = quotes.map(({ priceStr, change }, index) => `${prices[index].name}${priceStr}元/吨，${changeText(change)}`);
  const clock = 470 + ((mill.id * 37 + days * 11) % 560);
  return {
    text: `【${mill.name}】废钢采购价格调整：\n${lines.join('；\n')}。\n以上为含税到厂价，即日起执行。`,
    time: published(days, clock).updateTime.slice(11),
    clock,
  };
}

/** A dozen of mills write on each day. */
const writersOn = (days: number) => mills.filter(({ id }) => (id + days) % 6 === 0);

const messagesOn = (days: number): SmsMessage[] =>
  writersOn(days)
    .flatMap((mill) => messageOf(mill, days))
    .sort((one, other) => other.clock - one.clock)
    .map(({ text, time }) => ({ text, time }));

/** The price messages of the latest days, newest first. */
export const smsDays = daysBack
  .map((days) => {
    const date = daysAgo(days);
    return { date, week: `星期${WEEKDAYS[new Date(date).getUTCDay()]}`, list: messagesOn(days) };
  })
  .filter(({ list }) => list.length > 0);
