import type { Actions } from '../action';

/** Makers of the cars whose converters are traded, under their initials. */
const MAKERS = {
  A: ['奥迪', '阿尔法·罗密欧'],
  B: ['宝马', '奔驰', '本田', '别克', '标致', '比亚迪', '保时捷'],
  C: ['长安', '长城'],
  D: ['大众', '东风', '道奇'],
  F: ['丰田', '福特', '菲亚特'],
  J: ['吉利', '江淮', '捷豹', '吉普'],
  L: ['路虎', '雷克萨斯', '雷诺', '铃木'],
  M: ['马自达', '名爵'],
  Q: ['起亚', '奇瑞'],
  R: ['日产', '荣威'],
  S: ['斯柯达', '斯巴鲁', '三菱'],
  W: ['沃尔沃', '五菱'],
  X: ['现代', '雪佛兰', '雪铁龙'],
};

let id = 0;

/** Brands of catalytic converters by their initial; other actions filter by their ids. */
export const brands = Object.fromEntries(
  Object.entries(MAKERS).map(([initial, names]) => [
    initial,
    names.map((brandName) => ({ id: ++id, brandName })),
  ]),
);

export const catalystActions: Actions = {
  'mia/getBrandList.do': () => brands,
};
