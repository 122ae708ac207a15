import type { HomeApp } from '../../../src/pages/home/apps/homeApps';
import { tileOf } from '../../pictures';

const APPS: [name: string, url: string][] = [
  ['废钢现货', '/quan/guarantee.do'],
  ['废不锈钢', '/quan/guarantee2.do'],
  ['废旧有色', '/quan/guarantee3.do'],
  ['废钢基地', 'yard'],
  ['期货行情', 'futures'],
  ['期货分析', 'futuresAnalysis'],
  ['行业圈子', 'quan'],
  ['处置竞价', 'disposal'],
  ['工程报价', 'project'],
  ['设备品牌', 'equipment'],
  ['视频', 'ZelvoVideo'],
  ['数据终端', 'treasure'],
  ['会员中心', 'mobilepay'],
];

const FIRST_ID = 701;

/** The apps that users can put on their home screen. */
export const apps: readonly HomeApp[] = [
  // The app knows the map of base prices by this id.
  { quanID: 21, name: '基价地图', url: '@origin/map/zvduvavav_map.jsp?topBar=true', oldPLogo: tileOf('基价地图', 2) },
  ...APPS.map(([name, url], index) => ({
    quanID: FIRST_ID + index,
    name,
    url,
    oldPLogo: tileOf(name, index),
  })),
];

/** Those of a new user. */
export const usualApps = apps.slice(0, 8).map(({ quanID }) => quanID);
