import { type Mill, millAt } from './mills';
import type { Priced } from './prices';

const FOUNDRIES: Record<string, string> = {
  武安: '紫山 洺河',
  唐山: '滦河',
  临沂: '蒙山 沭河',
  徐州: '汉王',
  运城: '盐湖 中条山',
  临汾: '霍泉',
  长治: '太行',
  安阳: '漳南',
  本溪: '平顶山',
};

const FIRST_ID = 1501;

const entries = Object.entries(FOUNDRIES).flatMap(([city, names]) => names.split(' ').map((name) => [city, name]));

/** Mills that sell pig iron. */
export const ironMills: readonly Mill[] = entries.map(([city, name], index) =>
  millAt(city, `${name}铸造`, FIRST_ID, index),
);

/** What such a mill asks for one grade. */
type IronPrice = Priced & { name: string; material: string; grade: string };

const GRADES: [material: string, grade: string, price: number][] = [
  ['炼钢生铁', 'L8', 2760],
  ['炼钢生铁', 'L10', 2720],
  ['铸造生铁', 'Z18', 3060],
  ['铸造生铁', 'Z22', 3110],
  ['球墨铸铁', 'Q10', 3010],
];

/** The market of pig iron, with which these prices move. */
const IRON_MARKET = 371;
const SWING = 140;

export const findIronMill = (id: unknown) => ironMills.find((mill) => String(mill.id) === String(id));

export function pricesOfIronMill(id: unknown): IronPrice[] {
  const mill = findIronMill(id);
  if (!mill) return [];
  return GRADES.filter((_, index) => (mill.id + index) % 4).map(([material, grade, price], index) => ({
    id: mill.id * 10 + index,
    // Each changes the prices of all grades together, and by as much.
    movesAs: mill.id,
    swing: SWING,
    market: IRON_MARKET,
    price: price + ((mill.id * 7) % 9) * 10 - 40,
    name: `${material}${grade}`,
    material,
    grade,
  }));
}

export const findIronPrice = (id: unknown, name: unknown) => pricesOfIronMill(id).find((price) => price.name === name);
