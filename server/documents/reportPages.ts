import { productsBy } from '../data/commodities';
import { historyOf, quoteOf } from '../data/prices';
import type { Report } from '../data/reports';
import { FONT } from '../pictures/shapes';

export const WIDTH = 1000;
export const HEIGHT = 1415;

const MARGIN = 80;
const INNER = WIDTH - 2 * MARGIN;
const ROWS = 14;
const LINE_SIGNS = 35;

const text = (x: number, y: number, size: number, words: string, look = '') =>
  `<text x="${x}" y="${y}" ${FONT} font-size="${size}" ${look}>${words.replaceAll('<', '&lt;')}</text>`;

const heading = (y: number, words: string) =>
  `<rect x="${MARGIN}" y="${y - 24}" width="7" height="28" fill="#3675FC"/>${text(MARGIN + 20, y, 27, words, 'font-weight="bold" fill="#1b2333"')}`;

/** A text in lines, since a drawing does not break them. */
function paragraph(y: number, words: string): string {
  const lines = words.match(new RegExp(`.{1,${LINE_SIGNS}}`, 'gu')) ?? [];
  return lines.map((line, index) => text(MARGIN, y + index * 40, 24, line, 'fill="#333"')).join('');
}

function page(report: Report, number: number, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <rect width="100%" height="100%" fill="white"/>
    ${text(MARGIN, 70, 22, '泽沃研究中心', 'fill="#3675FC" font-weight="bold"')}
    ${text(WIDTH - MARGIN, 70, 20, report.series.title, 'fill="#888" text-anchor="end"')}
    <path d="M${MARGIN} 90h${INNER}" stroke="#3675FC" stroke-width="2"/>${content}
    <path d="M${MARGIN} ${HEIGHT - 80}h${INNER}" stroke="#ddd"/>
    ${text(MARGIN, HEIGHT - 48, 18, '本报告仅供订阅用户参考，不构成任何交易建议。', 'fill="#999"')}
    ${text(WIDTH - MARGIN, HEIGHT - 48, 18, String(number), 'fill="#999" text-anchor="end"')}</svg>`;
}

const productsOf = ({ series }: Report) => productsBy({ varietyId: series.varietyId });

function priceTable(report: Report, top: number): string {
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
  const prices = historyOf(product, null, report.updateTime.slice(0, 10)).slice(0, CHART.days).reverse();
  const values = prices.map(({ price }) => price);
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const points = values.map((value, index) => {
    const x = MARGIN + (index / (values.length - 1)) * INNER;
    return `${x.toFixed(1)} ${(top + CHART.height - ((value - min) / (max - min || 1)) * CHART.height).toFixed(1)}`;
  });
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
  const [name, summary = ''] = title.split('：');
  const [product] = productsOf(report);
  const { priceStr, uad } = quoteOf(product, report.day);
  const opening = `报告期内，${product.variety.name}市场${summary}。${product.city}${product.grade}报${priceStr}${product.unit}，较前一日${uad}。各地成交情况见下表。`;
  const cover = `${text(MARGIN, 165, 40, name, 'font-weight="bold" fill="#1b2333"')}
    ${text(MARGIN, 215, 26, `${summary}　${date}`, 'fill="#666"')}
    ${heading(290, '市场综述')}${paragraph(345, opening)}
    ${heading(525, '主流价格')}${priceTable(report, 555)}`;
  const outlook = OUTLOOKS[(report.id + series.id) % OUTLOOKS.length];
  const rest = `${heading(150, `${product.city}${product.grade}价格走势（${product.unit}）`)}${priceChart(report, 200)}
    ${heading(650, '影响因素')}
    ${paragraph(705, '供应：基地到货平稳，加工企业开工率与上期基本持平，社会库存处于中低位。')}
    ${paragraph(805, '需求：下游企业原料库存可用天数小幅下降，补库节奏温和，对高价资源接受度有限。')}
    ${heading(935, '后市展望')}${paragraph(990, outlook)}`;
  return [page(report, 1, cover), page(report, 2, rest)];
}
