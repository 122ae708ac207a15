/*
 * Draws past forecasts as stacked bars, a row for each day, under a key of colours. Titles and
 * colours come from the choices of a vote, and the shares of each day are matched to them by
 * position alone.
 */
import { pastForecasts, votes } from '../data/series/votes';
import type { Page } from './index';
import { layout } from './layout';

/**
 * Read once at loading from the second vote. The shares of a day must follow the order of its
 * choices and not outnumber them, or `COLORS[index].color` fails. A share of 45 becomes a segment
 * 45% wide, so shares that add up to 100 fill the bar.
 */
const COLORS = votes[1].choices.map(({ title, color }) => ({ title, color }));

const forecasts: Page = (query) =>
  layout({
    title: '近期市场情绪',
    query,
    // The days share the height that the app gives the page, which doesn't scroll there.
    style: `body { height: 100vh; display: flex; flex-direction: column; padding: 12px 12px 4px; background: white;
        font-size: 13px; line-height: 18px }
      .day { max-height: 26px; display: flex; flex: 1; min-height: 0 } .day time { width: 46px }
      .bar { display: flex; flex: 1; height: 18px; border-radius: 4px; overflow: hidden; color: white; font-size: 11px; text-align: center }
      .key i { display: inline-block; width: 10px; height: 10px; margin: 0 4px 0 10px }`,
    body: `<p class="key">次日价格预测（%）${COLORS.map(({ title, color }) => `<i style="background: ${color}"></i>${title}`).join('')}</p>
      ${pastForecasts
        .map(({ date, shares }) => {
          const parts = shares.map((share, index) => `<span style="width: ${share}%; background: ${COLORS[index].color}">${share}</span>`);
          return `<div class="day"><time>${date.slice(5)}</time><div class="bar">${parts.join('')}</div></div>`;
        })
        .join('')}`,
  });

export const dataHubPages: Record<string, Page> = { '/data2/treasure/forecasts.html': forecasts };
