/*
 * Draws a market report as two SVG pages. The first product of the series' variety stands for the
 * market: its quote goes into the opening text on page one, and its price history becomes the
 * chart on page two. The variety needs at least one product. Text, table and chart each ask
 * productsOf anew, so they agree only while it keeps its order. Vertical positions are fixed
 * numbers, so a part that grows needs the ones below it moved by hand.
 */
import { productsBy } from '../data/commodities';
import { historyOf, quoteOf } from '../data/prices';
import type { Report } from '../data/reports';
import { heading, INNER, MARGIN, paragraph, sheet, text, WIDTH } from './sheet';

/**
 * With the header this makes at most 15 rows of 46, so a table that starts at 555 ends by 1245,
 * above the footer rule at 1335.
 */
const ROWS = 14;

const page = ({ series }: Report, number: number, content: string) =>
  sheet({
    sender: '泽沃研究中心',
    subject: series.title,
    note: '本报告仅供订阅用户参考，不构成任何交易建议。',
    number,
    content,
  });

const productsOf = ({ series }: Report) => productsBy({ varietyId: series.varietyId });

function priceTable(report: Report, top: number): string {
  // Shares of the inner width plus a padding of 14: with INNER at 840 the columns start at 94,
  // 262, 556 and 749.2.
  const columns = [0, 0.2, 0.55, 0.78].map((share) => MARGIN + 14 + share * INNER);
  const rows = productsOf(report)
    .slice(0, ROWS)
    .map((product) => {
      const { priceStr, uad } = quoteOf(product, report.day);
      return [product.city, product.grade, priceStr, uad];
    });
  return [['地区', '品名', '价格', '涨跌'], ...rows]
    .map((cells, index) => {
      const y = top + index * 46;
      // The header cell 涨跌 begins with 涨 too; the check of index keeps it from turning red.
      const color = (cell: string) => (cell.startsWith('涨') && index ? '#e02020' : cell.startsWith('跌') ? '#2aab5a' : '#333');
      return `<rect x="${MARGIN}" y="${y}" width="${INNER}" height="46" fill="${index ? (index % 2 ? 'white' : '#f7f9fc') : '#e6eeff'}"/>
        ${cells.map((cell, column) => text(columns[column], y + 31, 22, cell, `fill="${color(cell)}"`)).join('')}`;
    })
    .join('');
}

const CHART = { height: 330, days: 120 };

/** The price of the half year before the report. */
function priceChart(report: Report, top: number): string {
  const [product] = productsOf(report);
  // Takes the first 120 entries of the history and turns them round, so the last one taken is
  // drawn at the left edge.
  const prices = historyOf(product, null, report.updateTime.slice(0, 10)).slice(0, CHART.days).reverse();
  const values = prices.map(({ price }) => price);
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const points = values.map((value, index) => {
    const x = MARGIN + (index / (values.length - 1)) * INNER;
    // SVG counts y downwards, so the height is subtracted: with top 200, min 3000 and max 3100, a
    // price of 3050 lands at 365.0. When all prices are equal, the divisor 1 avoids 0/0 and the
    // line runs along the bottom.
    return `${x.toFixed(1)} ${(top + CHART.height - ((value - min) / (max - min || 1)) * CHART.height).toFixed(1)}`;
  });
  // Share 0 is the top rule and bears the highest price, share 1 the lowest. Number drops a
  // trailing zero, so 3050.0 reads 3050.
  const rules = [0, 0.5, 1].map((share) => {
    const y = top + share * CHART.height;
    const value = Number((max - share * (max - min)).toFixed(1));
    return `<path d="M${MARGIN} ${y}h${INNER}" stroke="#e3e8f2"/>${text(MARGIN, y - 6, 18, String(value), 'fill="#888"')}`;
  });
  return `${rules.join('')}<path d="M${points.join('L')}" fill="none" stroke="#3675FC" stroke-width="3"/>
    ${text(MARGIN, top + CHART.height + 32, 18, prices[0].date, 'fill="#888"')}
    ${text(WIDTH - MARGIN, top + CHART.height + 32, 18, prices.at(-1)!.date, 'fill="#888" text-anchor="end"')}`;
}

const OUTLOOKS = [
  '终端需求恢复偏慢，钢厂以按需采购为主，预计短期价格区间震荡，建议贸易商快进快出、控制库存。',
  '资源供应偏紧，基地出货意愿一般，预计后市稳中偏强运行，用户可适量备货，但不宜追高。',
  '成材利润收窄，电炉开工下降，预计价格仍有小幅下探空间，建议随行就市，回避高价资源。',
];

/** The pages of a report as drawings. */
export function reportPages(report: Report): string[] {
  const { title, date, series } = report;
  // Splits at the full-width colon; a title without one leaves the summary empty.
  const [name, summary = ''] = title.split('：');
  const [product] = productsOf(report);
  const { priceStr, uad } = quoteOf(product, report.day);
  const opening = `报告期内，${product.variety.name}市场${summary}。${product.city}${product.grade}报${priceStr}${product.unit}，较前一日${uad}。各地成交情况见下表。`;
  const cover = `${text(MARGIN, 165, 40, name, 'font-weight="bold" fill="#1b2333"')}
    ${text(MARGIN, 215, 26, `${summary}　${date}`, 'fill="#666"')}
    ${heading(290, '市场综述')}${paragraph(345, opening)}
    ${heading(525, '主流价格')}${priceTable(report, 555)}`;
  // Picked by ids and not by chance, so a report keeps its outlook each time it is drawn: ids 10
  // and 4 give 14 % 3 = 2, the third text.
  const outlook = OUTLOOKS[(report.id + series.id) % OUTLOOKS.length];
  const rest = `${heading(150, `${product.city}${product.grade}价格走势（${product.unit}）`)}${priceChart(report, 200)}
    ${heading(650, '影响因素')}
    ${paragraph(705, '供应：基地到货平稳，加工企业开工率与上期基本持平，社会库存处于中低位。')}
    ${paragraph(805, '需求：下游企业原料库存可用天数小幅下降，补库节奏温和，对高价资源接受度有限。')}
    ${heading(935, '后市展望')}${paragraph(990, outlook)}`;
  return [page(report, 1, cover), page(report, 2, rest)];
}
