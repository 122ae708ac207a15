import { chance } from '../chance';
import { daysAgo, daysOfTrade } from '../calendar';

type Choice = { id: number; title: string; color: string; votes: number };

const FIRST_ID = 987_001;
const RED = '#F2524B';
const GREY = '#8C9BB5';
const GREEN = '#2FA866';

const TOPICS: Record<string, [title: string, color: string, votes: number][]> = {
  钢厂运行: [['满产', RED, 126], ['减产', GREY, 214], ['停产', GREEN, 38]],
  市场预测: [['上涨', RED, 187], ['持稳', GREY, 246], ['下跌', GREEN, 131]],
};

/** What the users of the app are asked today; each topic is a vote of its own. */
export const votes = Object.entries(TOPICS).map(([topic, choices], vote) => ({
  id: vote + 1,
  topic,
  choices: choices.map(([title, color, count], index): Choice => ({ id: FIRST_ID + vote * 10 + index, title, color, votes: count })),
}));

const DAYS = 10;
const VOTED = '20:00';

/** How the last days' votes on tomorrow's price went, newest first: the shares of a rise, of no change and of a fall. */
export const pastForecasts = daysOfTrade(DAYS, VOTED).map((day, index) => {
  const next = chance(FIRST_ID + index);
  const rise = Math.round(20 + next() * 30);
  const steady = Math.round(30 + next() * 15);
  return { date: daysAgo(day), shares: [rise, steady, 100 - rise - steady] };
});
