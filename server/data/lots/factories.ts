import { person, type Person } from '../people';
import { cities, placeNamed, type Place } from '../places';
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


/** Where most of the trade is. */
const CENTRES = ['上海', '无锡', '北京', '广州', '天津', '武汉', '深圳', '重庆', '杭州', '成都', '南京', '沈阳', '青岛'].map(placeNamed);
const otherCities = cities.filter((place) => !CENTRES.includes(place));
/** A factory in a centre for each one elsewhere. */
const sites = otherCities.flatMap((place, index) => [CENTRES[index % CENTRES.length], place]);

function factory(index: number, place: Place, industry: string, ending: string): Factory {
  const shortName = place.city + NAMES[index % NAMES.length];
  const contacts = [person(500 + index * 2), person(501 + index * 2)].slice(0, 1 + (index % 2));
  return { ...place, id: FIRST_ID + index, name: shortName + ending, shortName, industry, contacts };
}

export const factories: readonly Factory[] = sites.map((place, index) => {
  const pair = Math.floor(index / 2);
  const round = Math.floor(pair / industries.length);
  const industry = industries[(pair + round) % industries.length];
  const endings = endingsOf(industry);
  return factory(index, place, industry, endings[round % endings.length]);
});

export const auctionHouses: readonly Factory[] = Array.from({ length: 8 }, (_, index) =>
  factory(sites.length + index, CENTRES[index], '拍卖招标', index % 2 ? '招标代理有限公司' : '拍卖有限公司'),
);
