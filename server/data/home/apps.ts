import type { HomeApp } from '../../../src/pages/home/apps/homeApps';
import { picture } from '../../pictures';

const APPS: [name: string, url: string, logo: number][] = [
  ['废钢现货', '/quan/guarantee.do', 3],
  ['废不锈钢', '/quan/guarantee2.do', 4],
  ['废旧有色', '/quan/guarantee3.do', 5],
  ['废钢基地', 'yard', 2],
  ['期货行情', 'futures', 0],
  ['期货分析', 'futuresAnalysis', 7],
  ['行业圈子', 'quan', 10],
  ['处置竞价', 'disposal', 11],
  ['工程报价', 'project', 6],
  ['设备品牌', 'equipment', 1],
  ['视频', 'ZelvoVideo', 8],
  ['数据终端', 'treasure', 0],
  ['会员中心', 'mobilepay', 9],
];

const FIRST_ID = 701;

/** The apps that users can put on their home screen. */
export const apps: readonly HomeApp[] = [
  // The app knows the map of base prices by this id.
  { quanID: 21, name: '基价地图', url: '@origin/map/zvduvavav_map.jsp?topBar=true', oldPLogo: picture('tile', 2) },
  ...APPS.map(([name, url, logo], index) => ({
    quanID: FIRST_ID + index,
    name,
    url,
    oldPLogo: picture('tile', logo),
  })),
];

/** Those of a new user. */
export const usualApps = apps.slice(0, 8).map(({ quanID }) => quanID);
