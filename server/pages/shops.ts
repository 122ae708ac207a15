import { companiesIn } from '../data/companies';
import type { Page } from './index';
import { layout } from './layout';

const STYLE = '.shop { display: flex; gap: 12px; align-items: center } .shop img { width: 56px; height: 56px; border-radius: 8px }';

/** The shops of those who trade in alloys and small metals. */
const shops: Page = (query) =>
  layout({
    title: '金铺',
    query,
    style: STYLE,
    body: [...companiesIn('alloy'), ...companiesIn('minorMetals')]
      .slice(0, 20)
      .map(
        ({ name, logo, sells, contacts }) => `<div class="card shop"><img src="${logo}" alt="">
          <div><b>${name}</b><p class="quiet">${sells}</p><a href="tel:${contacts[0].tel}">联系商家</a></div></div>`,
      )
      .join(''),
  });

export const shopPages: Record<string, Page> = { '/jindiao': shops };
