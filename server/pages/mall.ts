/*
 * Serves the points mall as a list and as single gifts, both under one path. The list links back
 * to that path with an `id`, and the gift's page has a button that asks the app to call customer
 * service.
 */
import type { Page } from './index';
import { escapeHtml, layout } from './layout';

export const MALL = '/data2/mall/index.do';

/**
 * A gift's position is its id, counted from 1, so reordering the list makes existing links show
 * other gifts.
 */
const GIFTS = [
  { name: '折叠雨伞', points: 300 },
  { name: '保温杯', points: 500 },
  { name: '无线鼠标', points: 800 },
  { name: '充电宝', points: 1200 },
  { name: '行李箱', points: 3600 },
  { name: '废钢年鉴', points: 200 },
];

const STYLE = `
  .gifts { display: grid; grid-template-columns: 1fr 1fr; gap: 12px }
  .gifts a { display: block; overflow: hidden; border-radius: 10px; background: white; color: inherit }
  .picture { display: grid; place-items: center; aspect-ratio: 4 / 3; color: white; font-size: 40px }
  .gifts div { padding: 8px 10px } b { color: #ff6a00; font-weight: 600 }`;

/**
 * Stands in for a photo: the first character of the name on a coloured ground. Gift 2 gets "保" on
 * hue 94. The number must belong to a gift.
 */
const pictureOf = (number: number) =>
  `<div class="picture" style="background: hsl(${number * 47}, 45%, 62%)">${GIFTS[number - 1].name[0]}</div>`;

/** The points mall: its gifts, or with an `id` one of them. */
const mall: Page = (query) => {
  // A missing `id` gives 0 and a word gives NaN; neither finds a gift, so the list is shown.
  const number = Number(query.get('id'));
  const gift = GIFTS[number - 1];
  if (gift) {
    // The JSON sits in a script inside an attribute. Escaping keeps its double quotes from ending
    // the attribute, and the browser restores them before the script runs.
    return layout({
      title: gift.name,
      query,
      style: STYLE,
      body: `<div class="card">${pictureOf(number)}<h1>${gift.name}</h1>
        <p><b>${gift.points} 积分</b></p><p class="quiet">下单后 3 个工作日内发货，由客服与您确认收货地址。</p></div>
        <button onclick="window.postMessage('${escapeHtml(
          JSON.stringify({ type: 'toCall', number: '021-60000000' }),
        )}')">联系客服兑换</button>`,
    });
  }
  return layout({
    title: '积分商城',
    query,
    style: STYLE,
    body: `<div class="gifts">${GIFTS.map(
      ({ name, points }, index) => `<a href="${MALL}?id=${index + 1}">
        ${pictureOf(index + 1)}<div>${name}<br><b>${points} 积分</b></div></a>`,
    ).join('')}</div>`,
  });
};

export const mallPages: Record<string, Page> = { [MALL]: mall };
