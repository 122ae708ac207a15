import { picture } from '../../pictures';

type Entry = { id?: number; pName: string; pURL: string; logo: number; pid?: number; isHot?: boolean };

const entries: Entry[] = [
  { pName: '钢厂价格', pURL: 'jiagebiaoByDuvavav', logo: 0, pid: 21, isHot: true },
  { pName: '钢厂调价', pURL: 'duvavavtiaojiaByDuvavav', logo: 1, pid: 21 },
  { pName: '期货行情', pURL: 'indexziyuan', logo: 9 },
  { pName: '废钢地图', pURL: '@origin/map/zvduvavav_map.jsp?topBar=true', logo: 2, pid: 21 },
  { pName: '视频看货', pURL: 'shipinkanhuo', logo: 8 },
  { pName: '合金废钢', pURL: 'hejinduvavavByDuvavav', logo: 3, pid: 21 },
  { pName: '行情日报', pURL: 'dailyPaperPage', logo: 6 },
  { pName: '有色行情', pURL: 'factoryYardByFys', logo: 4, pid: 20 },
  { pName: '数据宝', pURL: 'TreasureIndexPage', logo: 7 },
  { pName: '分析研判', pURL: 'analysisPage', logo: 7 },
  { pName: '龙虎榜', pURL: 'longhulist', logo: 5, pid: 20, isHot: true },
  { pName: '基差走势', pURL: 'basisDiff', logo: 0 },
  { id: 191, pName: '铁矿石', pURL: 'qihuoBytiekuangshi', logo: 4, pid: 36 },
  { pName: '煤焦数据', pURL: 'newsAd', logo: 3, pid: 38 },
  { pName: '价格预测', pURL: 'priceModel', logo: 11 },
  { pName: '泽沃号', pURL: 'zelvohao', logo: 10 },
  { pName: '有色快讯', pURL: 'shichangkuaixunByYouSe', logo: 5, pid: 7 },
  { pName: '生铁资讯', pURL: 'tieguQuotation', logo: 1, pid: 37 },
  { pName: '全部应用', pURL: 'HomeAppManagerPage', logo: 11 },
  { pName: '总经理信箱', pURL: 'SendMailPage', logo: 9 },
  { pName: '价格汇总', pURL: 'priceSummary', logo: 6 },
  { pName: '工程报价', pURL: 'EngineeringQuotePage', logo: 2, pid: 11 },
  { pName: '泽沃现货', pURL: 'YsGridDataPage', logo: 4 },
  { pName: '三元催化', pURL: '@origin/mobile/ad/sanyuancuihua/index_20220923.jpg?topBar=true', logo: 8 },
  { pName: '推荐数据', pURL: 'tuijianshuju', logo: 6 },
  { pName: '数据报告', pURL: 'chanyeshujuByDuvavav', logo: 7, pid: 21 },
  { pName: '数据总览', pURL: 'ReferralsDataPage', logo: 6 },
  { pName: '数据模型', pURL: 'DataModelPage', logo: 0 },
];

/** The icons of the recommended channel; each names its screen by a link key. */
export const menu = entries.map(({ logo, isHot, pid = 0, ...entry }, index) => ({
  id: 501 + index,
  pid,
  ...entry,
  pLogo: picture('tile', logo),
  cornerURL: isHot ? picture('corner', 1) : '',
}));
