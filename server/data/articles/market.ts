import { picture } from '../../pictures';
import { daysOfTrade, endsWeek, monthAndDay, monthOf } from '../calendar';
import { type Product, productIn, productsBy } from '../commodities';
import { mainContract } from '../futures/contracts';
import { closeOf } from '../futures/market';
import { marketChange, movedBy } from '../marketMoves';
import { quoteOf } from '../prices';
import { type ArticleText, onTradingDay, photo, text } from './article';
import { moodOf, priceTable } from './bulletins';
import { closedBy } from './futures';
import { weeklyReview } from './weeklyReview';

const inWords = (product: Product, day: number) => `${product.city}${product.grade}报${quoteOf(product, day).priceStr}${product.unit}`;

/** The difference between two prices, whichever is the higher one. */
const gapOf = (one: Product, other: Product, day: number) => Math.abs(quoteOf(one, day).price - quoteOf(other, day).price);

function shreddedScrap(): ArticleText {
  const appeared = onTradingDay('10:08', 1);
  const [sheared, shredded] = ['剪切料', '破碎料'].map((grade) => productIn('江阴', grade));
  const gap = gapOf(sheared, shredded, appeared.day);
  return {
    ...appeared,
    id: 300_302,
    title: `破碎料与剪切料价差${gap}元/吨，基地加工利润微薄`,
    channel: '废钢',
    summary: `${inWords(sheared, appeared.day)}，破碎料报${quoteOf(shredded, appeared.day).priceStr}元/吨。`,
    body:
      text(
        `记者从多家加工基地了解到，${inWords(sheared, appeared.day)}，破碎料报${quoteOf(shredded, appeared.day).priceStr}元/吨，价差${gap}元/吨，一个月前为${gapOf(sheared, shredded, appeared.day + 30)}元/吨。`,
        '江阴一家基地的负责人表示，扣除电费、锤头损耗和人工后，每吨破碎料的加工利润不足20元，部分生产线已改为单班作业。',
      ) + photo('shredder', 3, '停机检修中的破碎生产线'),
    picture: picture('shredder', 3),
  };
}

const weekendStocks = (): ArticleText => ({
  id: 300_303,
  title: '周末前废钢备货不及预期，贸易商：快进快出，不留库存',
  channel: '废钢',
  day: daysOfTrade(15, '09:35').find(endsWeek)!,
  clock: '09:35',
  summary: '往常周末前的集中备货本周未见踪影，场地库存普遍维持在三天以内。',
  body: text(
    '周末临近，往常此时钢厂会提前备货，本周却显得格外平静。多家场地反映，钢厂到货车数没有明显增加，加价吸货的现象也较少。',
    '“现在就是快进快出，不留库存。”在张家港经营场地的陈先生说，他每天收货约两百吨，当天装车发走，账上始终只留三天的周转资金。',
    '分析人士认为，下周若钢厂库存消化顺利，市场或迎来一轮小幅补库。',
  ),
});

function stainlessScrap(): ArticleText {
  const appeared = onTradingDay('09:42');
  const there = productsBy({ channelId: 486, city: '无锡' });
  const { priceStr, change } = quoteOf(there[0], appeared.day);
  const summary = `无锡市场${there[0].grade}报${priceStr}元/吨，较上一交易日${movedBy(change, '元/吨')}。`;
  return {
    ...appeared,
    id: 300_304,
    title: `无锡不锈钢：304废料${movedBy(change, '元/吨')}，成交以刚需为主`,
    channel: '不锈钢',
    summary,
    body: text(summary) + priceTable(there, appeared.day) + text('商家普遍反映询盘一般，成交以刚需小单为主。'),
  };
}

function stainlessOrders(): ArticleText {
  const appeared = onTradingDay('14:25', 2);
  const month = monthOf(appeared.day, 1);
  return {
    ...appeared,
    id: 300_305,
    title: `佛山不锈钢加工企业订单排至${month}中旬，边料产出稳定`,
    channel: '不锈钢',
    summary: '制品出口订单平稳，佛山地区不锈钢边料日产出约八百吨。',
    body:
      text(`佛山多家不锈钢制品企业表示，目前订单已排至${month}中旬，以厨具和卫浴配件为主。当地边料日产出约八百吨，与上月基本持平。`) +
      photo('stainless', 6, '等待打包的不锈钢边料'),
    picture: picture('stainless', 6),
  };
}

function copperScrap(): ArticleText {
  const appeared = onTradingDay('10:20');
  const [bright, refined] = [productIn('上海', '光亮铜'), productIn('上海', '1#电解铜')];
  const gap = gapOf(bright, refined, appeared.day);
  return {
    ...appeared,
    id: 300_306,
    title: `再生铜原料供应偏紧，光亮铜与电解铜价差${gap}元/吨`,
    channel: '有色',
    summary: `${inWords(bright, appeared.day)}，电解铜报${quoteOf(refined, appeared.day).priceStr}元/吨，精废价差${gap}元/吨。`,
    body:
      text(`${inWords(bright, appeared.day)}，较上一交易日${movedBy(quoteOf(bright, appeared.day).change, '元/吨')}，与电解铜价差${gap}元/吨。再生铜杆企业按需采购。`) +
      priceTable(productsBy({ varietyId: 201, city: '台州' }), appeared.day),
    picture: picture('copper', 21),
  };
}

function aluminiumScrap(): ArticleText {
  const appeared = onTradingDay('15:10', 3);
  const products = productsBy({ varietyId: 202 });
  const [mood, market] = moodOf(marketChange(products, appeared.day));
  return {
    ...appeared,
    id: 300_307,
    title: `废铝市场${mood}，型材厂以消化库存为主`,
    channel: '有色',
    summary: market,
    body:
      text(`${market}建筑型材企业对废铝的采购以消化库存为主；压铸铝合金企业受汽车配件订单支撑，采购相对稳定。`) +
      priceTable(products, appeared.day),
  };
}

function siliconManganese(): ArticleText {
  const appeared = onTradingDay('13:40', 1);
  const month = monthOf(appeared.day);
  return {
    ...appeared,
    id: 300_308,
    title: `${month}硅锰招标价格公布，较上月持平`,
    channel: '铁合金',
    summary: '北方某大型钢厂硅锰招标定价5850元/吨，招标数量一万一千吨。',
    body: text(
      `北方某大型钢厂公布${month}硅锰招标价格：承兑含税到厂5850元/吨，较上月持平；招标数量11000吨，较上月减少700吨。`,
      '南方主产区电价维持高位，复产企业不多；北方产区开工率小幅回升，整体供应仍显宽松。',
    ),
  };
}

function ferrosilicon(): ArticleText {
  const appeared = onTradingDay('09:50', 4);
  const product = productIn('呼和浩特', 'FeSi72');
  const { priceStr, change } = quoteOf(product, appeared.day);
  return {
    ...appeared,
    id: 300_309,
    title: `内蒙古两家硅铁企业恢复生产，七二硅铁自然块${movedBy(change, '元/吨')}`,
    channel: '铁合金',
    summary: `七二硅铁自然块报${priceStr}元/吨，较上一交易日${movedBy(change, '元/吨')}。`,
    body:
      text(`内蒙古两家硅铁企业恢复生产，日产量增加约六百吨。七二硅铁自然块出厂价${priceStr}元/吨，较上一交易日${movedBy(change, '元/吨')}。`) +
      photo('mill', 14, '某硅铁企业厂区'),
    picture: picture('alloy', 14),
  };
}

/** The end of a day at the futures exchanges. */
function futuresClose(): ArticleText {
  const appeared = onTradingDay('15:05');
  const [rebar, coil, ore] = ['rb', 'hc', 'i'].map((variety) => closeOf(mainContract(variety), appeared.day));
  const result = `螺纹钢主力合约收于${rebar.price}元/吨，${closedBy(rebar)}`;
  return {
    ...appeared,
    id: 300_310,
    title: `螺纹钢主力合约${closedBy(rebar)}，夜盘关注库存数据`,
    channel: '期货',
    summary: `${result}。`,
    body: text(
      `${monthAndDay(appeared.day)}${result}；热卷主力合约收于${coil.price}元/吨，${closedBy(coil)}；铁矿石主力合约收于${ore.price}元/吨，${closedBy(ore)}。`,
      '多数机构以区间思路对待，关注成材成交与库存数据。',
      '<span style="color:#808080">期市有风险，投资需谨慎。</span>',
    ),
  };
}

/** Reviews of the markets. */
export const marketArticles: ArticleText[] = [
  weeklyReview,
  shreddedScrap(),
  weekendStocks(),
  stainlessScrap(),
  stainlessOrders(),
  copperScrap(),
  aluminiumScrap(),
  siliconManganese(),
  ferrosilicon(),
  futuresClose(),
];
