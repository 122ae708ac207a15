import { daysOfTrade, endsWeek, hasCome, monthAndDay, monthOf } from '../calendar';
import { adjustmentsOn, millNotices, noticeTable } from '../millNotices';
import { pricesOfMill } from '../millPrices';
import { changeText, quoteOf } from '../prices';
import { latestOf, seriesNamed } from '../series';
import { picture } from '../../pictures';
import { type ArticleText, heading, onTradingDay, photo, table, text } from './article';

const FLASH = '10:26';

/** The latest change that a mill in Jiangsu has told its suppliers. */
function latestChange(): ArticleText {
  const notice = millNotices.find(({ mill, from }) => mill.province === '江苏' && from >= 0 && hasCome(from, FLASH))!;
  const { mill, from, uad } = notice;
  const bodyFor = (isOpen: boolean) =>
    text(`江苏沿江某大型钢厂发布废钢采购调价通知，自${monthAndDay(from)}起执行，已在途车辆按原价结算。`) +
    noticeTable(notice, isOpen) +
    text('该厂表示，后续价格将视到货与厂内库存情况调整。');
  return {
    id: 300_201,
    title: `江苏沿江某钢厂废钢采购价格${uad}`,
    channel: '钢厂',
    day: from,
    clock: FLASH,
    factoryID: mill.id,
    summary: `自${monthAndDay(from)}起，该厂各品种废钢采购价格统一${uad}。`,
    body: bodyFor(true),
    closedBody: bodyFor(false),
    picture: picture('mill', 1),
  };
}

const pausedPurchase = (): ArticleText => ({
  ...onTradingDay('14:08'),
  id: 300_202,
  title: '快讯：山东某特钢企业暂停收购轻薄料',
  channel: '钢厂',
  summary: '因场地检修，山东某特钢企业即日起暂停收购轻薄料，恢复时间另行通知。',
  body: text('因料场检修，山东某特钢企业即日起暂停收购轻薄料，恢复时间另行通知。'),
});

/** What the mills of one province do with their prices on a day. */
function changesInHebei(): ArticleText {
  const appeared = onTradingDay('09:16');
  const adjustments = adjustmentsOn(appeared.day).filter(({ mill, change }) => mill.province === '河北' && change !== null);
  const [rises, falls] = [1, -1].map((sign) => adjustments.filter(({ change }) => Math.sign(change!) === sign).length);
  const moves = [rises && `${rises}家上调`, falls && `${falls}家下调`].filter(Boolean).join('、');
  return {
    ...appeared,
    id: 300_203,
    title: `河北${adjustments.length}家钢厂废钢价格：${moves || '全线持稳'}`,
    channel: '钢厂',
    summary: `${monthAndDay(appeared.day)}河北主要钢厂中${moves || '无一家调价'}，其余持稳。`,
    body:
      text(`${monthAndDay(appeared.day)}河北主要钢厂废钢采购价格如下：`) +
      table(
        ['钢厂', '重废(元/吨)', '调整'],
        adjustments.map(({ mill, change }) => [mill.name, quoteOf(pricesOfMill(mill.id)[0], appeared.day).price, changeText(change!)]),
      ) +
      text('市场人士认为，后续走势取决于到货与成材的成交情况。'),
  };
}

/** The weekly count of the mills that melt scrap alone. */
function furnaceRates(): ArticleText {
  const clock = '16:30';
  const day = daysOfTrade(15, clock).find(endsWeek)!;
  const rates = { 全国: '独立电弧炉开工率', 华东: '华东电弧炉开工率', 华南: '华南电弧炉开工率' };
  const rows = Object.entries(rates).map(([area, name]) => ({ area, ...latestOf(seriesNamed(name), day) }));
  const [{ value: rate, change }] = rows;
  const moved = change ? `环比${change > 0 ? '上升' : '下降'}${Math.abs(change)}个百分点` : '环比持平';
  return {
    id: 300_204,
    title: `本周全国独立电弧炉钢厂开工率${moved}`,
    channel: '钢厂',
    day,
    clock,
    summary: `本周独立电弧炉钢厂平均开工率为${rate}%，${moved}。`,
    body:
      text(`据本网调研，本周全国独立电弧炉钢厂平均开工率为${rate}%，${moved}。`) +
      photo('pour', 4, '华东某电炉钢厂炉前作业') +
      table(['区域', '开工率', '环比'], rows.map((row) => [row.area, `${row.value}%`, row.change > 0 ? `+${row.change}` : row.change])) +
      heading('利润情况') +
      text('多数电炉企业平电生产仍处于亏损状态，以谷电生产为主，对废钢的采购随开工率变化。'),
    picture: picture('pour', 4),
  };
}

const smartGrading = (): ArticleText => ({
  ...onTradingDay('10:05', 3),
  id: 300_205,
  title: '安徽某钢厂废钢基地启用智能验质系统，单车判级缩短至四分钟',
  channel: '钢厂',
  factoryID: 1003,
  summary: '系统对每车废钢分层拍照并自动判级，扣杂争议较上线前减少六成。',
  body:
    text('安徽某钢厂废钢基地日前启用智能验质系统。卡车进入卸料区后，高清相机对每一层废钢拍照，由系统识别料型、厚度和杂质，自动给出等级与扣杂建议。') +
    photo('yard', 2, '卸料区上方的高清相机') +
    text(
      '基地负责人介绍，以往一车料人工判级约需十五分钟，如今平均四分钟即可完成；上线三个月来，扣杂争议减少六成。',
      '对于系统无法确认的密封件、涂层板等，仍由质检员现场复核，送货方可以在手机上查看每一层的照片。',
    ) +
    photo('yard', 3, '质检员正在复核存疑料型'),
  picture: picture('yard', 2),
});

function repairPlans(): ArticleText {
  const appeared = onTradingDay('11:20', 4);
  const month = monthOf(appeared.day, 1);
  return {
    ...appeared,
    id: 300_206,
    title: `广东三家短流程钢厂公布${month}检修计划，影响废钢日耗约六千吨`,
    channel: '钢厂',
    summary: `三家企业计划在${month}中上旬安排轮流检修，合计影响废钢日消耗量约六千吨。`,
    body:
      text(`为错开用电高峰，广东三家短流程钢厂公布${month}检修计划，检修期间照常收购废钢，但将控制每日进厂车数。`) +
      `<ul><li>甲厂：${month}3日至12日，影响日耗约2500吨；</li><li>乙厂：${month}8日至15日，影响日耗约2000吨；</li><li>丙厂：${month}13日至20日，影响日耗约1500吨。</li></ul>` +
      text('建议周边供货商提前与厂方预约，以免车辆长时间排队。'),
  };
}

/** Steel mills: purchase prices, production and deliveries. */
export const millArticles: ArticleText[] = [
  latestChange(),
  pausedPurchase(),
  changesInHebei(),
  furnaceRates(),
  smartGrading(),
  repairPlans(),
];
