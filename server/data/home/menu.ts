/*
 * Turns a short list of names and link keys into the icon rows of the recommended channel. Ids
 * count from 501 in the order of the list, so a new entry in the middle shifts those after it,
 * while one at the end does not.
 */
import { picture, tileOf } from '../../pictures';

/**
 * An id given here wins over the counted one, because the entry is spread after it: 铁矿石 keeps 191,
 * the id that the same link has among the icons of channel 36, and 513 stays unused. Without a pid
 * the icon gets 0, and isHot is turned into the corner picture instead of being passed on.
 */
type Entry = { id?: number; pName: string; pURL: string; pid?: number; isHot?: boolean };

const entries: Entry[] = [
  { pName: '钢厂价格', pURL: 'jiagebiaoByDuvavav', pid: 21, isHot: true },
  { pName: '钢厂调价', pURL: 'duvavavtiaojiaByDuvavav', pid: 21 },
  { pName: '期货行情', pURL: 'indexziyuan' },
  { pName: '废钢地图', pURL: '@origin/map/zvduvavav_map.jsp?topBar=true', pid: 21 },
  { pName: '视频看货', pURL: 'shipinkanhuo' },
  { pName: '合金废钢', pURL: 'hejinduvavavByDuvavav', pid: 21 },
  { pName: '仓单日报', pURL: 'dailyPaperPage' },
  { pName: '有色行情', pURL: 'factoryYardByFys', pid: 20 },
  { pName: '数据宝', pURL: 'TreasureIndexPage' },
  { pName: '持仓分析', pURL: 'analysisPage' },
  { pName: '龙虎榜', pURL: 'longhulist', pid: 20, isHot: true },
  { pName: '基差走势', pURL: 'basisDiff' },
  { id: 191, pName: '铁矿石', pURL: 'qihuoBytiekuangshi', pid: 36 },
  { pName: '煤焦数据', pURL: 'newsAd', pid: 38 },
  { pName: '价格预测', pURL: 'priceModel' },
  { pName: '泽沃号', pURL: 'zelvohao' },
  { pName: '有色快讯', pURL: 'shichangkuaixunByYouSe', pid: 7 },
  { pName: '生铁资讯', pURL: 'tieguQuotation', pid: 37 },
  { pName: '全部应用', pURL: 'HomeAppManagerPage' },
  { pName: '总经理信箱', pURL: 'SendMailPage' },
  { pName: '价格汇总', pURL: 'priceSummary' },
  { pName: '工程报价', pURL: 'EngineeringQuotePage', pid: 11 },
  { pName: '泽沃现货', pURL: 'YsGridDataPage' },
  { pName: '三元催化', pURL: '@origin/mobile/ad/sanyuancuihua/index_20220923.jpg?topBar=true' },
  { pName: '推荐数据', pURL: 'tuijianshuju' },
  { pName: '数据报告', pURL: 'chanyeshujuByDuvavav', pid: 21 },
  { pName: '数据总览', pURL: 'ReferralsDataPage' },
  { pName: '数据模型', pURL: 'DataModelPage' },
];

/** The icons of the recommended channel; each names its screen by a link key. */
export const menu = entries.map(({ isHot, pid = 0, ...entry }, index) => ({
  id: 501 + index,
  pid,
  ...entry,
  pLogo: tileOf(entry.pName, index),
  cornerURL: isHot ? picture('corner', 1) : '',
}));
