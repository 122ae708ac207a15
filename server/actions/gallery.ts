/*
 * Makes news rows from nothing but their index, so that a given index keeps its title, hits and
 * picture, and pages them like a real feed. Yards come from the company data instead.
 */
import type { ScrapBase } from '../../src/services/market/scrapBase';
import { type Actions, Failure } from '../action';
import { published } from '../data/calendar';
import { companiesIn } from '../data/companies';
import { baseRow, companiesWhere } from '../data/scrapBases';
import { pageOf } from '../requests/paging';
import { picture } from '../pictures';

const TITLES = [
  '华东废钢市场窄幅调整，钢厂到货量小幅回升',
  '张家港香山钢铁废钢采购价格下调30元/吨',
  '本周唐山地区电炉开工率环比上升2.1个百分点',
  '废不锈钢行情平稳，商家观望情绪较浓',
  '铁合金招标价格公布，硅锰较上月持平',
  '山东地区重型废钢报价汇总，成交以中小单为主，部分基地反映货源偏紧',
];

const LENGTHS: Record<string, number> = { long: 45, short: 19, empty: 0, huge: 2000 };
const ROWS_A_DAY = 12;

function feedRow(index: number) {
  const minute = String((59 - index * 3) % 60).padStart(2, '0');
  // Titles repeat after six rows, but the number before them goes on. Rows 0 to 11 share day 0,
  // and row 12 begins day 1. Hits stay between 120 and 1019.
  return {
    id: 100001 + index,
    type: 'news',
    text: `${index + 1}. ${TITLES[index % TITLES.length]}`,
    time: published(Math.floor(index / ROWS_A_DAY), `10:${minute}`).time,
    hits: 120 + ((index * 37) % 900),
    defaultPicUrl: picture('news', index % 40),
  };
}

/** What the gallery shows: feeds of fixed lengths, to see lists in all their states, and the rows of the model screen. */
export const galleryActions: Actions = {
  'gallery/feed.do': (body) => {
    const { feed = 'long' } = body;
    // Asking for own keys keeps inherited names such as toString from passing as a feed.
    if (!Object.hasOwn(LENGTHS, feed)) throw new Failure('没有这个列表');
    // Indexes are paged before rows are made, so even the huge feed builds only one page.
    return pageOf([...Array(LENGTHS[feed]).keys()], body).map(feedRow);
  },

  'gallery/yards.do': (body): ScrapBase[] =>
    pageOf(companiesWhere(companiesIn('yard'), { province: body.province }), body).map((yard) => baseRow(yard, null)),
};
