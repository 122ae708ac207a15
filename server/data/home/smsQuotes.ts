import type { SmsMessage } from '../../../src/pages/home/sms/smsDays';
import { daysAgo, daysOfTrade, publishedOn } from '../calendar';
import { pricesOfMill } from '../millPrices';
import { type Mill, mills } from '../mills';
import { changeText, quoteClock, quoteOf } from '../prices';

const DAYS = 12;
const WEEKDAYS = '日一二三四五六';
const KINDS = 4;

/** What a mill writes when it changes its prices; nothing on other days. */
function messageOf(mill: Mill, days: number): (SmsMessage & { updateTime: string }) | [] {
  const prices = pricesOfMill(mill.id).slice(0, KINDS);
  const quotes = prices.map((price) => quoteOf(price, days));
  if (!quotes.some(({ change }) => change)) return [];
  const lines = quotes.map(({ priceStr, change }, index) => `${prices[index].name}${priceStr}元/吨，${changeText(change)}`);
  const { updateTime } = publishedOn(days, quoteClock(mill.id));
  return {
    text: `【${mill.name}】废钢采购价格调整：\n${lines.join('；\n')}。\n以上为不含税到厂价，即日起执行。`,
    time: updateTime.slice(11),
    updateTime,
  };
}

/** The mill that has written a message. */
export const writerOf = (message: string) => mills.find(({ name }) => message.startsWith(`【${name}】`));

/** A message with its first price alone. */
export const shortened = (message: string) => message.replace(/；[^]*?。/, '，其余料型同步调整。');

/** A third of the mills write on each day. */
const writersOn = (days: number) => mills.filter(({ id, isClosed }) => !isClosed && (id + days) % 3 === 0);

/** The price messages of a trading day, newest first. */
export const messagesOn = (days: number) =>
  writersOn(days)
    .flatMap((mill) => messageOf(mill, days))
    .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/** The price messages of the latest days, newest first. */
export const smsDays = daysOfTrade(DAYS)
  .map((days) => {
    const date = daysAgo(days);
    const list = messagesOn(days).map(({ text, time }): SmsMessage => ({ text, time }));
    return { date, week: `星期${WEEKDAYS[new Date(date).getUTCDay()]}`, list };
  })
  .filter(({ list }) => list.length > 0);
