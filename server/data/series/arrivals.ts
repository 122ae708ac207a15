import { provinces } from '../places';
import type { Series } from './catalogue';

const FIRST_ID = 986_001;
const USUAL_TONS = 1850;

/** Scrap melts where there is steel; nothing is counted in Tibet. */
const LARGE = ['江苏', '河北', '山东', '广东', '湖北', '辽宁'];

/** The tons of scrap that reach the mills of each area in a day. */
export const arrivals: readonly (Series & { area: string })[] = provinces
  .filter((province) => province !== '西藏')
  .map((area, index) => {
    const id = FIRST_ID + index;
    const price = Math.round((USUAL_TONS * (0.5 + ((index * 7) % 13) / 13) * (LARGE.includes(area) ? 4 : 1)) / 10) * 10;
    return { id, area, group: '废钢到货', region: area, name: `${area}废钢到货`, unit: '吨', daily: { id, price, step: 10, swing: price / 8 } };
  });
