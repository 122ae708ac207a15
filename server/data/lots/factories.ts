import { person, type Person } from '../people';
import { cities, type Place } from '../places';
import { endingsOf, industries } from './wares';

/** A company that sells through the disposal board, or an auction house that does it for others. */
export type Factory = Place & {
  id: number;
  name: string;
  /** "无锡盛德". */
  shortName: string;
  industry: string;
  contacts: Person[];
};

const NAMES = ['盛德', '东升', '华昌', '振兴', '新宇', '联创', '正大', '恒力达', '金盾', '通宇', '大禹'];
const FIRST_ID = 43_001;
const COUNT = 72;

function factory(index: number, industry: string, ending: string): Factory {
  const place = cities[(index * 7) % cities.length];
  const shortName = place.city + NAMES[index % NAMES.length];
  const contacts = [person(500 + index * 2), person(501 + index * 2)].slice(0, 1 + (index % 2));
  return { ...place, id: FIRST_ID + index, name: shortName + ending, shortName, industry, contacts };
}

export const factories: readonly Factory[] = Array.from({ length: COUNT }, (_, index) => {
  const industry = industries[index % industries.length];
  const endings = endingsOf(industry);
  return factory(index, industry, endings[Math.floor(index / industries.length) % endings.length]);
});

export const auctionHouses: readonly Factory[] = Array.from({ length: 8 }, (_, index) =>
  factory(COUNT + index, '拍卖招标', index % 2 ? '招标代理有限公司' : '拍卖有限公司'),
);
