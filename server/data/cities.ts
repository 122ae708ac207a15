/*
 * Lists cities with the letter under which a picker files them, sorted by letter and then by
 * pinyin. The names come from the app's own regions, and the area data serves to keep only those
 * of prefecture rank.
 */
import { areaList } from '@vant/area-data';

import { places } from '../../src/services/regions/places';

type City = { province: string; name: string; letter: string };

const MUNICIPALITIES = ['北京', '天津', '上海', '重庆'];

/** Read otherwise than their first character usually is. */
const READINGS: Record<string, string> = { 重庆: 'C', 厦门: 'X' };

/** The first character of each letter, in the order of their sounds. */
const FIRST_OF_LETTER = Object.entries({
  A: '阿', B: '八', C: '嚓', D: '哒', E: '妸', F: '发', G: '旮', H: '哈', J: '讥', K: '咔', L: '垃', M: '妈',
  N: '拏', O: '噢', P: '妑', Q: '七', R: '呥', S: '仨', T: '它', W: '穵', X: '夕', Y: '丫', Z: '帀',
});

const sounds = new Intl.Collator('zh-CN-u-co-pinyin');

/**
 * Takes the last letter whose first character doesn't sort after the name: 杭州 comes after 哈 but
 * before 讥, so H. READINGS goes first, since 重庆 would otherwise land under Z.
 */
const letterOf = (name: string): string =>
  READINGS[name] ?? FIRST_OF_LETTER.findLast(([, first]) => sounds.compare(first, name) <= 0)?.[0] ?? 'A';

const prefectures = Object.values(areaList.city_list);
const isPrefecture = (name: string) => prefectures.some((full) => full.startsWith(name));

const named = Object.entries(places).flatMap(([province, names]) => {
  // A municipality stands for itself as its only city.
  const cities = MUNICIPALITIES.includes(province) ? [province] : names.trim().split(/\s+/).filter(isPrefecture);
  return cities.map((name): City => ({ province, name, letter: letterOf(name) }));
});

/** The cities of the country by their sounds. */
export const cityList: readonly City[] = named.sort(
  (one, other) => one.letter.localeCompare(other.letter) || sounds.compare(one.name, other.name),
);

export const findCity = (name: unknown) => cityList.find((city) => city.name === name);
