import { picture } from '../../pictures';
import { monthAndDay } from '../calendar';
import { productsBy } from '../commodities';
import { marketChange } from '../marketMoves';
import { isInRegion } from '../places';
import { quoteOf } from '../prices';
import { type ArticleText, heading, onTradingDay, table, text } from './article';
import { moodOf } from './bulletins';

const SCRAP = 1716;
const FIRST_ID = 300_101;
const REGIONS = ['华东', '华北', '华南', '西南', '东北'];
const GRADES = ['重废≥6mm', '中废≥4mm', '轻薄料'];
const MOST_CITIES = 8;
/** How many regions are reported on each day. */
const REGIONS_A_DAY = 3;

const COLORS: Record<string, string> = { 涨: '#f00', 跌: '#2aab5a' };
const colored = (uad: string) => (COLORS[uad[0]] ? `<span style="color:${COLORS[uad[0]]}">${uad}</span>` : uad);

function priceReport(region: string, index: number): ArticleText {
  const appeared = onTradingDay(`${8 + (index % REGIONS_A_DAY)}:${35 + index * 5}`, Math.floor(index / REGIONS_A_DAY));
  const { day } = appeared;
  const products = productsBy({ varietyId: SCRAP }).filter(({ place }) => isInRegion(place, region));
  const [mood, market, outlook] = moodOf(marketChange(products, day));
  const rows = [...new Set(products.map(({ city }) => city))].slice(0, MOST_CITIES).map((city) => {
    const quotes = GRADES.map((grade) => quoteOf(products.find((one) => one.city === city && one.grade === grade)!, day));
    return [city, ...quotes.map(({ priceStr }) => priceStr), colored(quotes[0].uad)];
  });
  return {
    ...appeared,
    id: FIRST_ID + index,
    title: `${monthAndDay(day)}${region}废钢市场价格行情：${mood}`,
    channel: '废钢',
    summary: `${region}地区废钢市场${mood}。${market}`,
    body:
      text(`今日${region}地区废钢市场${mood}。${market}主要城市不含税价格如下：`) +
      table(['城市', ...GRADES, '重废涨跌'], rows) +
      text('<span style="color:#808080">单位：元/吨，现款现汇，货物送到价。</span>') +
      heading('后市预测') +
      text(outlook),
    picture: index % 2 ? undefined : picture('lot', index + 1),
  };
}

/** The daily price tables of the regions. */
export const priceReports: ArticleText[] = REGIONS.map(priceReport);
