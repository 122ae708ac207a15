import { picture } from '../../pictures';
import { daysOfTrade, endsWeek, monthAndDay } from '../calendar';
import { productsBy } from '../commodities';
import { marketChange, movedBy } from '../marketMoves';
import { isInRegion, regions } from '../places';
import { averageParts, changeInPercent, madeOf, quoteOf } from '../prices';
import { arrivals, latestOf, seriesNamed } from '../series';
import { type ArticleText, heading, photo, table, text } from './article';

const CLOCK = '17:30';

const heavy = productsBy({ varietyId: 1716 }).filter(({ grade }) => grade === '重废≥6mm');
const average = madeOf(averageParts(heavy), { id: 300_301, step: 1 });
const arrived = madeOf(arrivals.map(({ daily }) => [1 / 10_000, daily!]), { id: 300_302, step: 0.1 });

const days = daysOfTrade(15, CLOCK);
/** The last working days of the latest week that is over, and of the one before it. */
const [end, lastEnd] = days.filter(endsWeek);

/** What had been counted of something by the end of that week, and how it compares with the count before. */
function counted(name: string): string {
  const series = seriesNamed(name);
  const { value, change } = latestOf(series, end);
  const inWords = change ? `${change > 0 ? '增加' : '减少'}${Math.abs(change)}${series.unit.replace('%', '个百分点')}` : '持平';
  return `${name}为${value}${series.unit}，环比${inWords}`;
}

const thisWeek = quoteOf(average, end);
const change = thisWeek.price - quoteOf(average, lastEnd).price;
const moved = movedBy(change, '元/吨');
const percent = changeInPercent({ price: thisWeek.price, change }).replace('-', '');

const OUTLOOKS = {
  up: ['价格回升带动基地出货，到货量有望增加', '下周或冲高回落'],
  down: ['低价之下场地惜售情绪升温，到货量料将减少', '下周或止跌企稳'],
  flat: ['供需双方均无明显变化', '下周或延续平稳'],
};
const [reason, outlook] = OUTLOOKS[change > 0 ? 'up' : change < 0 ? 'down' : 'flat'];

const regional = Object.keys(regions).map((region) => {
  const there = heavy.filter(({ place }) => isInRegion(place, region));
  return `${region}${movedBy(marketChange(there, end, lastEnd - end))}`;
});

/** What the week was like for scrap steel, as its prices and counts tell. */
export const weeklyReview: ArticleText = {
  id: 300_301,
  title: `废钢周评：重废均价${moved}，${outlook}`,
  channel: '废钢',
  day: end,
  clock: CLOCK,
  summary: `截至${monthAndDay(end)}，全国重废均价为${thisWeek.price}元/吨，较上周${moved}。${reason}，${outlook}。`,
  adLink: '@origin/data2/mall/index.do',
  body:
    heading('一、本周行情回顾') +
    text(
      `截至${monthAndDay(end)}，全国重废不含税均价为${thisWeek.price}元/吨，较上周${moved}${change ? `，幅度${percent}%` : ''}。分区域看，重废${regional.join('，')}（元/吨）。`,
    ) +
    table(
      ['日期', '重废均价', '涨跌', '到货(万吨)'],
      days.filter((day) => day >= end && day < lastEnd).reverse().map((day) => [monthAndDay(day), quoteOf(average, day).price, quoteOf(average, day).uad, quoteOf(arrived, day).price]),
    ) +
    photo('bales', 12, '江阴某废钢加工基地，工人正在分拣打包料') +
    heading('二、供应端') +
    text(
      `${counted('废钢加工企业开工率')}。工业边角料等加工废钢的产出相对稳定；社会废钢方面，拆迁项目数量仍处于近年低位，折旧废钢中报废汽车的占比明显提升。`,
      '部分场地反映资金周转压力有所加大，账期拉长使得贸易商更倾向于快进快出，囤货意愿处于低位。',
    ) +
    heading('三、需求端') +
    text(
      `长流程方面，${counted('247家高炉开工率')}。钢厂按铁水成本与废钢的价差调整转炉废钢比，采购以按需为主。`,
      `短流程方面，${counted('独立电弧炉开工率')}。多数企业维持谷电生产，对高价原料的接受度有限。`,
    ) +
    photo('yard', 9, '转炉钢厂的废钢料场') +
    heading('四、库存情况') +
    text(`${counted('样本钢厂废钢库存')}；其中${counted('华东钢厂废钢库存')}，${counted('华北钢厂废钢库存')}。`) +
    heading('五、后市展望') +
    text(
      `${reason}，${outlook}。建议场地保持低库存周转，关注钢厂到货车数与期货盘面变化。`,
      '<span style="color:#808080">以上观点仅供参考，不构成投资建议。</span>',
    ),
  picture: picture('lot', 12),
};
