/*
 * Shows a table of economic figures under the current date. The heading is worked out at each
 * request, while the rows are fixed and so the same every day.
 */
import { monthAndDay } from '../data/calendar';
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

/**
 * The figures are strings because they carry their own signs and units. `stars` must be a whole
 * number from 0 up, since it sets how often the star is repeated: 3 gives "★★★".
 */
const EVENTS: [clock: string, country: string, event: string, stars: number, before: string, expected: string][] = [
  ['09:30', '中国', '居民消费价格指数(CPI)年率', 3, '0.1%', '0.2%'],
  ['09:30', '中国', '工业生产者出厂价格指数(PPI)年率', 3, '-2.5%', '-2.3%'],
  ['10:00', '中国', '规模以上工业增加值年率', 3, '6.1%', '5.8%'],
  ['15:00', '德国', '工业订单月率', 2, '0.6%', '0.3%'],
  ['17:00', '欧元区', '零售销售月率', 2, '-0.1%', '0.2%'],
  ['20:30', '美国', '初请失业金人数(万人)', 3, '22.7', '23.0'],
  ['22:30', '美国', 'EIA原油库存变动(万桶)', 2, '-279.5', '-100.0'],
];

/**
 * Six values fill four columns: country and event share a cell with the stars beneath them.
 */
const calendar: Page = (query) =>
  layout({
    title: '财经日历',
    query,
    style: 'td, th { padding: 8px 4px; border-bottom: 1px solid #eee; text-align: left; font-size: 13px } table { width: 100% }',
    body: `<div class="card"><h1>${monthAndDay(0)}财经日历</h1><table>
      <tr><th>时间</th><th>指标</th><th>前值</th><th>预期</th></tr>${EVENTS.map(
        ([clock, country, event, stars, before, expected]) =>
          `<tr><td>${clock}</td><td>${escapeHtml(`${country}${event}`)}<br><span class="quiet">${'★'.repeat(stars)}</span></td>
            <td>${before}</td><td>${expected}</td></tr>`,
      ).join('')}</table></div>`,
  });

export const calendarPages: Record<string, Page> = { '/open.php': calendar };
